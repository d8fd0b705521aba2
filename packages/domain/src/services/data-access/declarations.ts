import { any } from '../../form-kit/conditions.ts';
import { checkbox, type Subform } from '../../form-kit/fields.ts';
import { isOpenAccess, isRestrictedAccess, searchesLegalHeirs, searchesWill } from './conditions.ts';

const demanded = { isNameHidden: true, optional: true, needed: 'You must agree to the declaration.' } as const;

export const declarations = (): Subform => ({
  id: 'declaration',
  name: 'Declaration',
  fields: [
    checkbox(
      'commonIDeclaration',
      'Declaration',
      'I understand that the report generated through the portal is system-generated and may contain inaccuracies due to technical or data processing issues. The issuing authority shall not be held responsible for any discrepancies in the report.',
      { when: any(isOpenAccess, searchesWill, searchesLegalHeirs), ...demanded },
    ),
    checkbox(
      'commonWeDeclaration',
      'Declaration',
      'We hereby declare that the information and documents are not false, forged, or fabricated. We further declare that if We knowingly supply information or documents which are found to be false, forged, or fabricated, We shall be liable for punishment.',
      { when: isRestrictedAccess, ...demanded },
    ),
  ],
});

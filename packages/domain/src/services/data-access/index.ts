import { schemaOf } from '../../form-kit/schema.ts';
import { type Step, serviceForm } from '../../form-kit/service-form.ts';
import { dataFields } from './data-fields.ts';
import { declaration } from './declaration.ts';
import { formats } from './formats.ts';
import { openAccessSubsets, reportRange } from './open-access.ts';
import { defaults, isOpenAccess, isRestrictedAccess, request, searchesLegalHeirs, searchesWill } from './request.ts';
import { man, restrictedAccessSubsets, woman } from './restricted-access.ts';
import { rules } from './rules.ts';
import { declarant, legalHeirApplicant, testator, willApplicant } from './searches.ts';
import { subRegistrar } from './sub-registrar.ts';

const subforms = [
  request,
  subRegistrar,
  openAccessSubsets,
  reportRange,
  dataFields,
  woman,
  man,
  restrictedAccessSubsets,
  testator,
  willApplicant,
  declarant,
  legalHeirApplicant,
  declaration,
];

export const dataAccessSchema = schemaOf(subforms, { formats, rules });

const step = (id: string, name: string, subforms: string[], when?: Step['when']): Step => ({
  id,
  name,
  description: name,
  subforms,
  when,
});

export const dataAccessFormConfig = serviceForm({
  schema: dataAccessSchema,
  subforms,
  steps: [
    step('access-to-data-subform', 'Details for Access type', ['access-type', 'sub-registrar-address']),
    step(
      'subsets-for-open-access-subform',
      'Subsets for Open Access',
      ['subsets-for-open-access', 'report-range', 'selection-data-fields'],
      isOpenAccess,
    ),
    step(
      'restricted-access-details-subform',
      'Restricted Access Details',
      ['woman-general-information', 'man-general-information'],
      isRestrictedAccess,
    ),
    step(
      'subsets-for-restricted-access-subform',
      'Subsets for Restricted Access',
      ['subsets-for-restricted-access'],
      isRestrictedAccess,
    ),
    step(
      'last-testamentary-details-subform',
      'Search Registered last Testamentary Statement/Document',
      ['last-testamentary-details', 'last-testamentary-general-information'],
      searchesWill,
    ),
    step(
      'legal-heir-details-subform',
      'Search Registered Declaration of Legal Heir(s)',
      ['legal-heir-details', 'legal-heir-general-information'],
      searchesLegalHeirs,
    ),
    step('declaration-subform', 'Declaration', ['declaration']),
  ],
  defaults,
});

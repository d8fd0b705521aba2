import { is } from '../../form-kit/conditions.ts';
import { choices, type Subform, select, YES_NO } from '../../form-kit/fields.ts';
import { clears, type Handler, resetsSubforms } from '../../form-kit/handlers.ts';
import { choice, type Scope } from '../../form-kit/scope.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { isAbroad, isForeign } from './conditions.ts';

const OVER = 'Sub-Registrar having jurisdiction over the place of';
const SUB_REGISTRARS = choices({
  'sub-registrar-over-permanent-address-in-vd': `${OVER} Permanent Address within Veldoria.`,
  'sub-registrar-over-present-address-in-vd': `${OVER} Present Address within Veldoria.`,
  'sub-registrar-over-an-estate-in-vd': `${OVER} an Estate within Veldoria.`,
});

function offeredTo(declarant: Scope) {
  if (isAbroad(declarant)) return SUB_REGISTRARS.slice(2);
  return is('typeOfDeclaration', 'indian-citizen-who-is-not-in-india')(declarant)
    ? SUB_REGISTRARS.slice(1)
    : SUB_REGISTRARS;
}

/** Nobody can go to the sub-registrar over an address that is no longer asked for. */
const withdrawSubRegistrar: Handler = (editor) => {
  const chosen = choice(editor.here.declarantSelectSubRegistrar);
  if (!offeredTo(editor).some(({ value }) => value === chosen)) editor.clear('declarantSelectSubRegistrar');
};

/** Who declares is asked anew, and speaks anew. */
const forgetsDeclarant: Handler[] = [resetsSubforms('registration-details'), clears('declarantDeclarationSelfRecord')];

export const jurisdiction = (): Subform => ({
  id: 'jurisdiction-details',
  name: 'Jurisdiction Details',
  fields: [
    select(
      'typeOfDeclaration',
      'Type of Declarant',
      {
        'resident-of-veldoria': 'Resident of Veldoria',
        'indian-citizen-who-is-not-in-india':
          'Indian Citizen who is a not a resident of Veldoria but has estate within the Territory of Veldoria',
        'foreign-national-estate-in-veldoria': 'Foreign National having estate within Veldoria',
      },
      {
        needed: REQUIRED,
        onChange: [
          ...forgetsDeclarant,
          resetsSubforms('permanent-address-declarant', 'present-address-declarant'),
          clears('isForeignNationalResidingVd', 'declarantSelectSubRegistrar'),
        ],
      },
    ),
    select('isForeignNationalResidingVd', 'Whether the Foriegn National is Residing in Veldoria', YES_NO, {
      when: isForeign,
      needed: 'Please specify if the foreign national is residing in Veldoria.',
      onChange: [...forgetsDeclarant, withdrawSubRegistrar],
    }),
    select('declarantSelectSubRegistrar', 'Select Sub-Registrar', offeredTo, {
      needed: REQUIRED,
      onChange: resetsSubforms(
        'estate-details-jurisdiction',
        'present-address-declarant',
        'permanent-address-declarant',
      ),
    }),
  ],
});

import { is } from '../../form-kit/conditions.ts';
import { choices, type Subform, select } from '../../form-kit/fields.ts';
import { cascade } from '../../form-kit/revise.ts';
import { presetsOrigin, presetsPresentAddress } from '../marriage/home-state.ts';
import { PARTIES, spouseIds } from './parties.ts';

const OVER = 'Sub-Registrar having jurisdiction over the place of';

const offices = {
  'sub-registrar-jurisdiction-permanent-address-within-veldoria': `${OVER} Permanent Address within Veldoria.`,
  'sub-registrar-jurisdiction-present-address-within-veldoria': `${OVER} Present Address within Veldoria`,
};
const officesOfRegistered = {
  'sub-registrar-jurisdiction-marriage-within-veldoria': `${OVER} Marriage within Veldoria.`,
  'sub-registrar-marriage-under-halvern': 'Sub-Registrar who registered the Marriage under Halvern, 2024',
  ...offices,
};

/** Whose address leads to the sub-registrar: it lies in the home state. */
const address = (id: string, kind: 'permanent' | 'present', name: string, preset: typeof presetsPresentAddress) => {
  const over = `sub-registrar-jurisdiction-over-${kind}-address-of`;
  return select(
    id,
    'Specify the Jurisdiction within Veldoria',
    {
      [`${over}-wife`]: `${OVER} ${name} address of Wife.`,
      [`${over}-husband`]: `${OVER} ${name} address of Husband.`,
    },
    {
      when: is('divorceSubRegistrarSelection', `sub-registrar-jurisdiction-${kind}-address-within-veldoria`),
      onChange: PARTIES.map((party) => preset(spouseIds[party], is(id, `${over}-${party}`))),
    },
  );
};

export const jurisdiction = (): Subform => ({
  id: 'jurisdiction-details',
  name: 'Jurisdiction Details',
  fields: cascade(
    ['divorceSubRegistrarSelection'],
    [
      select('divorceSubRegistrarSelection', 'Select Sub-Registrar', (scope) =>
        choices(is('isMarriageRegistered', 'yes')(scope) ? officesOfRegistered : offices),
      ),
      address('permanentAddressDivorceJurisdictionSpecify', 'permanent', 'Permanent', presetsOrigin),
      address('presentAddressDivorceJurisdictionSpecify', 'present', 'Present', presetsPresentAddress),
    ],
  ),
});

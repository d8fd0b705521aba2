/*
 * Builds the step in which the applicant picks the sub-registrar for the divorce. The first select
 * offers the two offices reached through an address and, for a registered marriage, two more. An
 * address office opens a second select asking whose address counts, and that answer writes the
 * home state into the chosen spouse's own fields. Choosing another office clears both follow-ups.
 */
import { is } from '../../form-kit/conditions.ts';
import { choices, type Subform, select } from '../../form-kit/fields.ts';
import { clears, type Editor } from '../../form-kit/handlers.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { PARTIES, type Party, presetOrigin, spouseIds } from './parties.ts';

const OVER = 'Sub-Registrar having jurisdiction over the place of';

/**
 * The follow-ups rebuild these keys from `permanent` or `present` to know when to show, so a
 * renamed key would leave its follow-up hidden.
 */
const offices = {
  'sub-registrar-jurisdiction-permanent-address-within-veldoria': `${OVER} Permanent Address within Veldoria.`,
  'sub-registrar-jurisdiction-present-address-within-veldoria': `${OVER} Present Address within Veldoria`,
};
/**
 * Offered only when `isMarriageRegistered` is 'yes'. The first two lead to no follow-up question.
 */
const officesOfRegistered = {
  'sub-registrar-jurisdiction-marriage-within-veldoria': `${OVER} Marriage within Veldoria.`,
  'sub-registrar-marriage-under-halvern': 'Sub-Registrar who registered the Marriage under Halvern, 2024',
  ...offices,
};

/** Whose address leads to the sub-registrar: it lies in the home state. */
const address = (
  id: string,
  kind: 'permanent' | 'present',
  name: string,
  preset: (editor: Editor, party: Party) => void,
) => {
  // With 'present' and the husband this makes
  // 'sub-registrar-jurisdiction-over-present-address-of-husband'; the handler below compares the
  // answer with the same string.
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
      // The new answer matches one party at most, so the other spouse's fields stay untouched, and
      // a cleared answer presets nothing.
      onChange(editor) {
        for (const party of PARTIES) if (is(id, `${over}-${party}`)(editor)) preset(editor, party);
      },
    },
  );
};

export const jurisdiction = (): Subform => ({
  id: 'jurisdiction-details',
  name: 'Jurisdiction Details',
  fields: [
    select(
      'divorceSubRegistrarSelection',
      'Select Sub-Registrar',
      (scope) => choices(is('isMarriageRegistered', 'yes')(scope) ? officesOfRegistered : offices),
      { onChange: clears('permanentAddressDivorceJurisdictionSpecify', 'presentAddressDivorceJurisdictionSpecify') },
    ),
    address('permanentAddressDivorceJurisdictionSpecify', 'permanent', 'Permanent', presetOrigin),
    address('presentAddressDivorceJurisdictionSpecify', 'present', 'Present', ({ set }, party) =>
      set(spouseIds[party].present.state, HOME_STATE_OPTION),
    ),
  ],
});

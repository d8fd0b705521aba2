import { type Condition, has, inForm } from '../../form-kit/conditions.ts';
import { identified } from '../../form-kit/ekyc.ts';
import type { Field, Subform } from '../../form-kit/fields.ts';
import { registeredRecord } from '../../form-kit/registered-record.ts';
import { withAgesOfToday } from '../../form-model/ages.ts';
import { calculateAge } from '../../form-model/dates.ts';
import { man } from './partner/man.ts';
import type { Partner } from './partner/partner.ts';
import { woman } from './partner/woman.ts';
import { childOfPartners } from './statement/children.ts';

/** Holds a value once a statement was fetched. */
const BUTTON = 'actionButton';

/** The registered statement that a form goes on from, by its number, and how old partners and children are today. */
export const registeredStatement = (number: Field, womansAge: string, mansAge: string): Field[] =>
  registeredRecord({
    number,
    button: BUTTON,
    slug: 'application-for-live-in-relationship',
    taken(statement, form) {
      const ageOf = ({ identity }: Partner) => {
        const born = { ...form, ...statement }[identity.birthDate];
        // An e-KYC can know no birth date: nobody could add it here.
        return born === '' ? '' : calculateAge(born).year;
      };
      const children = { id: 'childrenDetailsOfPartners', fields: childOfPartners() };
      return { ...withAgesOfToday(statement, [children]), [womansAge]: ageOf(woman), [mansAge]: ageOf(man) };
    },
  });

/**
 * The same fields as a registered statement has filled them: nobody changes them, but for the `open` ones, and what the
 * statement left empty isn't asked for.
 */
export const readOnly = (fields: Field[], open: string[] = []): Field[] =>
  fields.flatMap(({ onChange, ...field }) => {
    if (open.includes(field.id)) return { ...field, onChange };
    if (field.type === 'action') return [];
    return {
      ...field,
      disabled: true,
      told: inForm(has(BUTTON)),
      ...(field.fields && { fields: readOnly(field.fields) }),
    };
  });

export const closed = (subform: Subform): Subform => ({ ...subform, fields: readOnly(subform.fields) });

/** Up to this age today a registered partner's family is told as well. Without an age it isn't. */
export const isUpTo21 =
  (age: string): Condition =>
  ({ here }) =>
    ((here[age] ?? 22) as number) <= 21;
export const isAbove21 =
  (age: string): Condition =>
  ({ here }) =>
    (here[age] as number) > 21;

/** Who a registered partner is, and how old today. */
export const registeredIdentity = ({ identity, name }: Partner, age: string): Field[] =>
  readOnly(
    identified({ ...identity, age }, name, {
      aadhaarNumber: undefined,
      name: { name: `Name of the ${name}` },
      address: { colSpan: 6 },
    }),
  );

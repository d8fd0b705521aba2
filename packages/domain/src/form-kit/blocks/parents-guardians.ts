/*
 * Builds two form blocks, one for a person's parents and one for a list of legal guardians, each
 * pairing its fields with the rules that demand answers. The caller supplies the ids, and the same
 * differences go both into the address fields and into needsOfAddress, so what is shown and what
 * is demanded stay in step. Both end with the optional residence questions, for which no rule is
 * added. Guardians sit inside one list, so their rules run through eachEntry, and a separate rule
 * refuses an empty list although the list field itself is marked optional.
 */
import { type Address, type AddressIds, address } from '../address.ts';
import { type Needs, needsOfAddress } from '../address-needs.ts';
import { is, isEmptyList } from '../conditions.ts';
import { entries, type Field, heading, select, text, YES_NO } from '../fields.ts';
import { clears } from '../handlers.ts';
import { eachEntry, needs, wrong } from '../rules.ts';
import type { Block } from './block.ts';

/**
 * Six slots are common to both blocks, address being a nested set of ids and the others plain
 * strings; Own adds those of one block. With never nothing is added, which is why residence
 * accepts the ids of parents and of guardians alike.
 */
type Ids<Own extends string> = { address: AddressIds } & Record<
  'mobileNumber' | 'email' | 'heading' | 'isResident' | 'certificate' | Own,
  string
>;

/** What differs from the usual address. */
type Differences = Omit<Address, 'ids'> & Needs;

/**
 * The certificate shows only under "yes", and changing the answer clears it, so a number typed
 * earlier doesn't linger behind a "no". Parents pass 21 as maxLength, guardians leave it
 * undefined.
 */
const residence = (ids: Ids<never>, whom: string, maxLength?: number): Field[] => [
  select(ids.isResident, `Whether either of the ${whom} is a resident of Veldoria?`, YES_NO, {
    optional: true,
    onChange: clears(ids.certificate),
  }),
  text(ids.certificate, 'Marriage Certificate/Acknowledgement Number under HVN 2024', {
    when: is(ids.isResident, 'yes'),
    maxLength,
    optional: true,
  }),
];

/** The parents of a person, whom texts name as "Wife". */
export const parents = (ids: Ids<'mother' | 'father'>, person: string, differences?: Differences): Block => ({
  fields: [
    text(ids.mother, "Mother's Name", { colSpan: 6 }),
    text(ids.father, "Father's Name", { colSpan: 6 }),
    text(ids.mobileNumber, "Mother/Father's Mobile Number", { colSpan: 6, maxLength: 10 }),
    text(ids.email, "Mother/Father's Email-Id", { colSpan: 6, optional: true }),
    heading(ids.heading, `${person}'s Parent's Address`),
    ...address({ ids: ids.address, ...differences }),
    ...residence(ids, `Parents of the ${person.toLowerCase()}`, 21),
  ],
  rules: [
    needs({
      [ids.mother]: "Mother's name is required",
      [ids.father]: "Father's name is required",
      [ids.mobileNumber]: 'Parents mobile number is required',
    }),
    ...needsOfAddress(ids.address, differences),
  ],
});

/** The list of a person's legal guardians. */
export const guardians = (ids: Ids<'list' | 'name'>, person: string, differences?: Differences): Block => ({
  fields: [
    entries(
      ids.list,
      '',
      [
        text(ids.name, "Legal Guardian's Name", { colSpan: 6 }),
        text(ids.mobileNumber, "Legal Guardian's Mobile Number", {
          placeholder: "Legal Guardians's Mobile Number",
          colSpan: 6,
          maxLength: 10,
        }),
        text(ids.email, "Legal Guardians's Email-Id", { colSpan: 6, optional: true }),
        heading(ids.heading, `${person}'s Legal Guardian's Address`),
        ...address({ ids: ids.address, ...differences }),
        ...residence(ids, `Legal Guardians of the ${person.toLowerCase()}`),
      ],
      { optional: true },
    ),
  ],
  rules: [
    wrong(ids.list, 'At least one entry is required', isEmptyList(ids.list)),
    eachEntry(
      ids.list,
      needs({
        [ids.name]: "Legal guardian's name is required",
        [ids.mobileNumber]: "Legal guardian's mobile number is required",
      }),
      ...needsOfAddress(ids.address, differences),
    ),
  ],
});

/*
 * Offers two lists of children and decides which of them must be filled in. The first reuses the
 * fields of the marriage form: they can be corrected while the marriage is unregistered and are
 * closed once it is registered. The second has ids of its own and is shown for registered
 * marriages, for children whom the record can't know yet. Both are built on each call, and
 * asksOfChildren builds them again to demand one or the other.
 */
import { type ChildIds, child, childrenOfMarriage } from '../../form-kit/blocks/children.ts';
import { all, always, is } from '../../form-kit/conditions.ts';
import { choices, entries, type Field, type Subform, select, YES_NO } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { alike, amend, type Differences, disabledWhen } from '../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../form-kit/rules.ts';
import type { Option } from '../../form-model/types.ts';
import { childrenIds } from '../marriage/children.ts';
import { isRegistered, isUnregistered } from './conditions.ts';

/**
 * Shared by both lists, so that the certificate number looks the same in each.
 */
const hint = { placeholder: 'Birth Certificate Number' };

/** Another source of the adoption clears all that is told of the adopted child. */
const forgetsAdopted = ({ adoptionNumber, name, gender, birthDate, age, adoptionCertificate }: ChildIds) => ({
  onChange: clears(adoptionNumber, name, gender, birthDate, age, adoptionCertificate),
});

/** Whoever enters a marriage that isn't registered can correct what the register of births tells. */
function correctable(ids: ChildIds): Differences {
  // The found fields hold what the lookup brings; age belongs to the child whose details are
  // typed, and is opened along with them.
  const { foundName, foundMother, foundFather, foundGender, foundBirthDate, foundAge, foundPlace, age } = ids;
  // These are the fields whose fixed lock is lifted below. closedIfRegistered, which runs
  // afterwards, locks them again for registered marriages.
  const told = [foundName, foundMother, foundFather, foundGender, foundBirthDate, foundAge, foundPlace, age];
  // The keys are computed from the ids handed in, so the results for children from before and from
  // within the marriage can be spread into one amend call without overwriting each other.
  return {
    ...alike(told, { disabled: undefined }),
    [ids.certificateNumber]: hint,
    // A difference can be a function of the field as it stands. The button keeps its own condition
    // and gains another, so this can hide it but never show it earlier; a button without a
    // condition counts as shown always.
    [ids.button]: ({ when = always }) => ({ when: all(when, isUnregistered) }),
    [ids.source]: forgetsAdopted(ids),
  };
}

/** A registered marriage tells of its children, and nobody changes that here. */
const closedIfRegistered = (fields: Field[]): Field[] =>
  fields.flatMap((each) => {
    // Buttons pass through unlocked; those of the birth lookup are hidden for a registered
    // marriage by correctable instead.
    if (each.type === 'action') return each;
    // Nested fields are closed first, then the list that holds them, so neither entries nor their
    // contents can be changed. disabledWhen takes and returns a list, hence the array around one
    // field and the flatMap.
    return disabledWhen(isRegistered, [each.fields ? { ...each, fields: closedIfRegistered(each.fields) } : each]);
  });

/** The children that the marriage's own form asks for. */
export const children = (): Subform => ({
  id: 'children-details',
  name: 'Details of Children',
  fields: closedIfRegistered(
    amend(childrenOfMarriage(childrenIds), {
      ...correctable(childrenIds.before),
      ...correctable(childrenIds.between),
      couplechildrenDetails: { name: 'Provide the Details of Children', neededUntouched: true },
      // Appends 'no' to the options of the marriage form instead of replacing them, so options
      // added there appear here as well. An entry can then read { doesPartyHaveAnyChild: 'no' }.
      doesPartyHaveAnyChild: ({ options }) => ({
        name: 'Does both or either of the parties to marriages have child/children?',
        options: [...(options as Option[]), ...choices({ no: 'No' })],
      }),
    }),
  ),
});

/**
 * Maps the roles of a child's fields to the ids of the second list. The map is used twice in
 * newChildren: child builds the fields from it, and amend looks up its differences by role, not by
 * id as in children().
 */
const ids: ChildIds = {
  adoptedOrBorn: 'divorceCoupleChilAdoptOrBorn',
  mode: 'divorceSelectModeForBornChildDetails',
  certificateNumber: 'divorceCoupleChildBornBirthCertificateNo',
  button: 'divorceCoupleChildBornBirthActionButton',
  foundName: 'divorceCoupleChildBornName',
  foundMother: 'divorceCoupleChildBornMotherName',
  foundFather: 'divorceCoupleChildBornFatherName',
  foundGender: 'divorceCoupleChildBornGender',
  foundBirthDate: 'divorceCoupleChildBornBirthDate',
  foundAge: 'divorceCoupleChildBornAge',
  foundPlace: 'divorceCoupleChildBornPlaceOfBirth',
  source: 'divorceCoupleChildSourceOfAdoption',
  adoptionNumber: 'divorceCoupleChilAdoptCertificateNo',
  name: 'divorceCoupleChildName',
  gender: 'divorceCoupleChildGender',
  birthDate: 'divorceCoupleChildBirthDate',
  age: 'divorceCoupleChildAge',
  birthPlace: 'divorceCoupleChildBirthPlace',
  birthCertificate: 'divorceCoupleChildUploadBirthCertificate',
  adoptionCertificate: 'divorceCoupleChildAdoptCertificate',
};

/** The children who came after the marriage was registered. */
export const newChildren = (): Subform => ({
  id: 'divorce-children-details',
  name: 'Details of Children (if not registered on this portal yet)',
  when: isRegistered,
  fields: [
    select(
      'divorceCoupleHaveAnyChild',
      'Is there any child born of this marriage (if not registered on this portal yet)?',
      YES_NO,
      {
        optional: true,
        needed: 'Is there any child born of this marriage (if not registered on this portal yet) is required',
        onChange: clears('divorceCoupleChildrenDetails'),
      },
    ),
    entries(
      'divorceCoupleChildrenDetails',
      'Provide the Details of Children',
      amend(child(ids, 'divorceCoupleChildrenDetails', true), ids, {
        adoptedOrBorn: { options: choices({ born: 'Born', adopted: 'Adopted' }) },
        certificateNumber: hint,
        source: forgetsAdopted(ids),
      }),
      {
        when: is('divorceCoupleHaveAnyChild', 'yes'),
        needed: 'At least one entry is required',
        neededUntouched: true,
      },
    ),
  ],
});

/**
 * A registered marriage still shows the first list, but closed, so demanding it would ask for what
 * nobody can enter. With the date 2026-03-02 the second list is demanded; with 2020-03-02 and a
 * marriage that is registered nowhere, the first.
 */
export const asksOfChildren = (): Rule[] => [
  given(isUnregistered, demands(children().fields)),
  given(isRegistered, demands(newChildren().fields)),
];

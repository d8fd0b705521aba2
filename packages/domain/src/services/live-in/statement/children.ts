/*
 * Makes the part of the statement about children: one question whether there are any, then a list
 * with an entry for each child. In an entry the first select says where the child stands to the
 * relationship, and the other fields depend on it. The fields about birth and adoption come from
 * the shared `child`, which gets its ids from here. `childOfPartners` also serves the registered
 * statement, where the ages of the listed children are brought up to today.
 */
import { has, inForm, is } from '../../../form-kit/conditions.ts';
import { choices, entries, heading, type Subform, select, YES_NO } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { amend, neededWhen } from '../../../form-kit/revise.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { type ChildIds, child } from '../child.ts';
import { isIntending } from '../conditions.ts';
import { PARTNERS } from '../household/ownership.ts';

/** Who only intends to live together has no child of the relationship yet. */
export const kindsOfChild = (scope: Scope) => ({
  'born-before-live-in-relationship': 'Yes - Before the current live-in relationship',
  ...(!inForm(isIntending)(scope) && {
    'born-in-live-in-relationship': 'Yes - Child of the current live-in relationship',
  }),
});

/**
 * Decides the first heading and the question whose child it is. A child of the current
 * relationship gets the second heading and isn't asked about in that way.
 */
const isFromBefore = is('partnerAnyChildC3', 'born-before-live-in-relationship');

/**
 * The spellings are part of the data: `formats` in the statement lists ids such as
 * `partnersChilderMotherName` in the same form. A correction here alone would part the field from
 * its format.
 */
const childIds: ChildIds = {
  adoptedOrBorn: 'partnerChildBeforeAdoptOrBorn',
  mode: 'selectModeBornChildDetails',
  source: 'partnerChildBeforeSourceOfAdoption',
  certificateNumber: 'partnerBeforeChildBornCertificateNo',
  caraNumber: 'partnerChildBeforeAdoptCertificateNoByCara',
  otherNumber: 'partnerChildBeforeAdoptCertificateNoByOther',
  button: 'partnerBeforeChildBornActionButton',
  foundName: 'partnerBeforeChildName',
  foundMother: 'partnersChilderMotherName',
  foundFather: 'partnersChildrenFatherName',
  foundGender: 'partnerBeforeChildGender',
  foundBirthDate: 'partnerBeforeChildBirthDate',
  foundAge: 'partnerBeforeChildAge',
  foundPlace: 'partnerBirthCertificatePlaceOfBirth',
  bornName: 'partnerBornAllDetailsChildName',
  bornGender: 'partnerBornAllDetailsGender',
  bornBirthDate: 'partnerBornAllDetailsDateOfBirth',
  bornAge: 'partnerBornAllDetailsChildAge',
  bornPlace: 'partnerBornAllDetailsPlaceOfBirth',
  caraName: 'partnerCaraAdoptionChildName',
  caraGender: 'partnerCaraAdoptionGender',
  caraBirthDate: 'partnerCaraAdoptionDateOfBirth',
  caraAge: 'partnerCaraAdoptionChildAge',
  otherName: 'partnerAdoptionAllDetailsChildName',
  otherGender: 'partnerAdoptionAllDetailsGender',
  otherBirthDate: 'partnerAdoptionAllDetailsDateOfBirth',
  otherAge: 'partnerAdoptionAllDetailsAge',
  birthCertificate: 'partnerBeforeChildUploadBornCertificate',
  adoptionCertificate: 'partnerBeforeChildUploadAdoptCertificate',
};

/**
 * Holds for both kinds of child and makes the shared fields needed. It is narrower than the `has`
 * below, which shows `adoptedOrBorn` on any answer at all.
 */
const isRelated = is('partnerAnyChildC3', 'born-before-live-in-relationship', 'born-in-live-in-relationship');

/** A child of the partners, from before their relationship or of it. */
export const childOfPartners = (more?: Parameters<typeof child>[1]) => [
  select('partnerAnyChildC3', 'Select an option', (scope) => choices(kindsOfChild(scope)), {
    needed: 'Please select the which partner have children',
    onChange({ here, set }) {
      // Another kind of child starts the entry afresh: every other answer in it is set to null,
      // the select itself excepted. So an answer to `partnerBeforeChildBelong` doesn't stay behind
      // when the child turns out to be of the current relationship.
      for (const id of Object.keys(here)) if (id !== 'partnerAnyChildC3') set(id, null);
    },
  }),
  heading(
    'partnerAnyChildHeading1',
    'Here the term child means a biological child and includes an adopted child, an illegitimate child, or a child born through surrogacy or assisted reproductive technology.',
    { when: isFromBefore },
  ),
  heading(
    'partnerAnyChildHeading2',
    'Here the term child means a biological child and includes an adopted child, or a child born through surrogacy or assisted reproductive technology.',
    { when: is('partnerAnyChildC3', 'born-in-live-in-relationship') },
  ),
  select(
    'partnerBeforeChildBelong',
    'To whom does the child belong?',
    { ...PARTNERS, both: 'Both' },
    { when: isFromBefore, needed: 'Please select the child belong to which partner' },
  ),
  ...neededWhen(
    isRelated,
    amend(child(childIds, more), childIds, { adoptedOrBorn: { when: has('partnerAnyChildC3') } }),
  ),
];

/**
 * A change of the first answer clears the whole list, so children entered under 'yes' don't remain
 * after a change to 'no'.
 */
export const children = (): Subform => ({
  id: 'details-of-children',
  name: 'Details of children (if Any)',
  fields: [
    select('isAnyChildrenOfPartner', 'Does either or both partners have any children?', YES_NO, {
      onChange: clears('childrenDetailsOfPartners'),
    }),
    entries('childrenDetailsOfPartners', 'Provide children details', childOfPartners(), {
      when: is('isAnyChildrenOfPartner', 'yes'),
      optional: true,
      needed: 'Please provide children details',
    }),
  ],
});

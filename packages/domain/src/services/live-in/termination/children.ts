/*
 * Builds two subforms of the termination form: one for the end of the relationship and the
 * children not registered yet, one for the children that the registration already holds. Both
 * start from shared child field builders and reshape the result with amend: unregisteredChild
 * gives the fields ids and messages of its own, while registeredChildren first closes the fields
 * and then adjusts a few. The answer to notRegisteredChildDetails decides whether the new list is
 * shown, and changing it clears that list. The two lists keep separate answers, under
 * notRegisteredChild and childrenDetailsOfPartners.
 */
import { all, has, is, not } from '../../../form-kit/conditions.ts';
import {
  choices,
  date,
  entries,
  type Field,
  heading,
  type Subform,
  select,
  text,
  YES_NO,
} from '../../../form-kit/fields.ts';
import { clears, countsAge } from '../../../form-kit/handlers.ts';
import { amend, onlyWhen } from '../../../form-kit/revise.ts';
import { type ChildIds, child } from '../child.ts';
import { childOfPartners, kindsOfChild } from '../statement/children.ts';

/**
 * Pairs each role that the shared child builder works with to this list's own field id.
 * unregisteredChild passes the map to both child and amend, so its changes are keyed by role
 * (foundName) and not by id (terminationChildName). Conditions compare ids, as in is(ids.source,
 * 'other'), so take them from here rather than typing the uneven spellings again.
 */
const ids: ChildIds = {
  adoptedOrBorn: 'notRegisterdChildAdoptedOrBorn',
  mode: 'selectModeBornChildDetails',
  source: 'selectTerminationModeOfAdoptionChildDetails',
  certificateNumber: 'childrenTermiationBirthCertificateNo',
  caraNumber: 'childrenTermiationAdoptionCertificateNoByCara',
  otherNumber: 'partnerChildBeforeAdoptCertificateNoByOther',
  button: 'partnerBeforeChildBornActionButton',
  foundName: 'terminationChildName',
  foundMother: 'terminationChildMotherName',
  foundFather: 'terminationChildFatherName',
  foundGender: 'terminationChildGender',
  foundBirthDate: 'terminationChildBirthDate',
  foundAge: 'terminationChildAge',
  foundPlace: 'terminationChildPlaceOfBirth',
  bornName: 'terminationAllDetailsChildName',
  bornGender: 'terminationAllDetailsGender',
  bornBirthDate: 'terminationAllDetailsDateOfBirth',
  bornAge: 'terminationAllDetailsChildAge',
  bornPlace: 'terminationAllDetailsChildPlaceOfBirth',
  caraName: 'terminaionCaraAdoptionChildName',
  caraGender: 'terminaionCaraAdoptionChidGender',
  caraBirthDate: 'terminaionCaraAdoptionChildDateOfBirth',
  caraAge: 'terminaionCaraAdoptionChildAge',
  otherName: 'terminaionAllDetailsAdoptionChildName',
  otherGender: 'terminaionAllDetailsAdoptionChildGender',
  otherBirthDate: 'terminaionAllDetailsAdoptionChildDateOfBirth',
  otherAge: 'terminaionAllDetailsAdoptionChildAge',
  birthCertificate: 'terminaionBornCertificate',
  adoptionCertificate: 'terminaionAdoptionCertificate',
};

/**
 * Shared by foundName, bornName, caraName and otherName, so a new wording here reaches all four.
 */
const name = { needed: 'Please provide the child name' };
const gender = { needed: 'Please provide child gender' };
const birthDate = { needed: 'Please provide the child date of birth' };
/**
 * Spread after gender in otherGender: one brings the message, the other the options, so neither
 * overwrites the other. registeredChildren uses it too, for partnerAdoptionAllDetailsGender.
 */
const otherGenders = { options: choices({ male: 'male', female: 'female', other: 'Other' }) };
const birthPlace = { needed: 'Please provide the child place of birth' };

/** A child that the registration didn't tell of. */
const unregisteredChild = (): Field[] =>
  amend(child(ids, { list: 'notRegisteredChild' }), ids, {
    adoptedOrBorn: { needed: 'Please select the wether child is born and adopted' },
    mode: { optional: true, needed: 'Please select the mode of born child details' },
    source: { needed: 'Please select the mode of adoption child details' },
    certificateNumber: { needed: 'Please provide the birth registration number' },
    caraNumber: { needed: 'Please provide the adoption registration number' },
    foundName: name,
    foundMother: { needed: 'Please provide the child mother name' },
    foundFather: { needed: 'Please provide the child father name' },
    foundGender: { needed: 'Please provide the child gender' },
    foundBirthDate: {
      needed: 'Please provide the child birth date',
      ...countsAge(ids.foundBirthDate, ids.foundAge, ({ month }) => month()),
    },
    foundPlace: birthPlace,
    bornName: name,
    bornGender: gender,
    bornBirthDate: birthDate,
    bornPlace: birthPlace,
    caraName: name,
    caraGender: gender,
    caraBirthDate: birthDate,
    otherName: name,
    otherGender: { ...gender, ...otherGenders },
    otherBirthDate: { needed: 'Please provide child date of birth' },
    birthCertificate: { needed: 'Please upload the birth certificate' },
    adoptionCertificate: { neededWhen: all(is(ids.adoptedOrBorn, 'adopted'), is(ids.source, 'other')) },
  });

/**
 * A yes to notRegisteredChildDetails brings up the headings and the list. If someone answers yes,
 * adds a child and then switches to no, onChange clears notRegisteredChild, so no hidden child
 * lingers in the answers. The form calls this twice, for its step and for its demands, so a change
 * here reaches both.
 */
export const endAndChildren = (): Subform => ({
  id: 'termination-and-children-details',
  name: 'Termination and Children Details',
  fields: [
    date('terminationDate', 'Date of Termination'),
    text('timeOfTermination', 'Time of Termination', { colSpan: 6 }),
    text('placeOfTermination', 'Place of Termination', { colSpan: 6 }),
    select(
      'notRegisteredChildDetails',
      'Is there any child born of this live-in relationship (if not registered on this protal yet)?',
      YES_NO,
      { optional: true, onChange: clears('notRegisteredChild') },
    ),
    ...onlyWhen(is('notRegisteredChildDetails', 'yes'), [
      heading(
        'notRegisteredChildHeading',
        'Here the term child means a biological child and includes an adopted child, or a child born through surrogacy or assisted reproductive technology.',
      ),
      heading('provideChildrenDetailsHeading', 'Provide the details of the child'),
      entries('notRegisteredChild', 'add child details', unregisteredChild(), {
        optional: true,
        needed: 'Please provide children details',
      }),
    ]),
  ],
});

/** The children that the registration told of; their birth records can still be fetched. */
export function registeredChildren(): Subform {
  // One constant serves both as the list that childOfPartners builds for and as the id of the
  // entries below, since the two have to agree.
  const list = 'childrenDetailsOfPartners';
  // Fields other than actions are disabled; an action gets undefined, which also overwrites any
  // disabled that the builder set, so its button stays usable. Handlers survive on date fields
  // alone: an onChange on a select, say, is dropped.
  const fields = childOfPartners({ list, writesAge: ({ year }) => year }).map((field) => ({
    ...field,
    disabled: field.type !== 'action' || undefined,
    onChange: field.type === 'date' ? field.onChange : undefined,
  }));
  // The amendments come after the closing and none of them sets disabled, so the amended fields
  // keep what the map above gave them.
  return {
    id: 'details-of-children',
    name: 'Details of children (if Any)',
    fields: [
      entries(
        list,
        'Children Details',
        amend(fields, {
          partnerAnyChildC3: {
            name: 'Does either or both partners have any children?',
            // A function, because kindsOfChild needs the scope; no is added after the kinds. On
            // no, as on a blank answer, partnerChildBeforeAdoptOrBorn stays hidden: has covers the
            // blank, which the test for no alone would let through.
            options: (scope) => choices({ ...kindsOfChild(scope), no: 'No' }),
          },
          partnerChildBeforeAdoptOrBorn: { when: all(has('partnerAnyChildC3'), not(is('partnerAnyChildC3', 'no'))) },
          selectModeBornChildDetails: { optional: true },
          partnerAdoptionAllDetailsGender: otherGenders,
        }),
        { optional: true },
      ),
    ],
  };
}

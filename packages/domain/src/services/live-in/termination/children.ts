import { type Condition, is } from '../../../form-kit/conditions.ts';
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
import { clears } from '../../../form-kit/handlers.ts';
import { amend, onlyWhen } from '../../../form-kit/revise.ts';
import { REQUIRED } from '../../../records/plain-errors.ts';
import { type ChildIds, child } from '../child.ts';
import { readOnly } from '../registered-statement.ts';
import { childOfPartners } from '../statement/children.ts';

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

const name = { needed: 'Please provide the child name' };
const gender = { needed: 'Please provide child gender' };
const birthDate = { needed: 'Please provide the child date of birth' };
const birthPlace = { needed: 'Please provide the child place of birth' };

/** A child that the registration didn't tell of. */
export const unregisteredChild = (): Field[] =>
  amend(child(ids), ids, {
    adoptedOrBorn: { needed: 'Please select the wether child is born and adopted' },
    mode: { optional: true, needed: 'Please select the mode of born child details' },
    source: { needed: 'Please select the mode of adoption child details' },
    certificateNumber: { needed: 'Please provide the birth registration number' },
    caraNumber: { needed: 'Please provide the adoption registration number' },
    foundName: name,
    foundMother: { needed: 'Please provide the child mother name' },
    foundFather: { needed: 'Please provide the child father name' },
    foundGender: { needed: 'Please provide the child gender' },
    foundBirthDate: { needed: 'Please provide the child birth date' },
    foundPlace: birthPlace,
    bornName: name,
    bornGender: gender,
    bornBirthDate: birthDate,
    bornPlace: birthPlace,
    caraName: name,
    caraGender: gender,
    caraBirthDate: birthDate,
    otherName: name,
    otherGender: { ...gender, options: choices({ male: 'male', female: 'female', other: 'Other' }) },
    otherBirthDate: { needed: 'Please provide child date of birth' },
    birthCertificate: { needed: 'Please upload the birth certificate' },
    adoptionCertificate: { neededWhen: is(ids.source, 'other') },
  });

export const endAndChildren = (): Subform => ({
  id: 'termination-and-children-details',
  name: 'Termination and Children Details',
  fields: [
    date('terminationDate', 'Date of Termination', { needed: REQUIRED }),
    text('timeOfTermination', 'Time of Termination', { colSpan: 6, needed: REQUIRED }),
    text('placeOfTermination', 'Place of Termination', { colSpan: 6, needed: REQUIRED }),
    select(
      'notRegisteredChildDetails',
      'Is there any child born of this live-in relationship (if not registered on this protal yet)?',
      YES_NO,
      { optional: true, needed: REQUIRED, onChange: clears('notRegisteredChild') },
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

export const hasRegisteredChildren: Condition = ({ form }) =>
  ((form.childrenDetailsOfPartners ?? []) as unknown[]).length > 0;

/** The children that the registration told of; a birth record can still be fetched. */
export const registeredChildren = (): Subform => ({
  id: 'details-of-children',
  name: 'Details of children (if Any)',
  fields: [
    entries(
      'childrenDetailsOfPartners',
      'Children Details',
      amend(readOnly(childOfPartners(), ['partnerBeforeChildBornActionButton']), {
        partnerAnyChildC3: { name: 'Does either or both partners have any children?' },
      }),
      { optional: true, disableMultipleAppendAndDelete: true },
    ),
  ],
});

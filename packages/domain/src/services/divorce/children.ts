import { type ChildIds, child, childrenOfMarriage, countsAges } from '../../form-kit/blocks/children.ts';
import { branches } from '../../form-kit/branches.ts';
import { all, always } from '../../form-kit/conditions.ts';
import { choices, entries, type Field, type Subform } from '../../form-kit/fields.ts';
import { alike, amend, type Differences, disabledWhen, neededWhen } from '../../form-kit/revise.ts';
import type { Option } from '../../form-model/types.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { childrenIds } from '../marriage/children.ts';
import { isRegistered, isUnregistered } from './conditions.ts';

const hint = { placeholder: 'Birth Certificate Number' };

/** Whoever enters a marriage that isn't registered can correct what the register of births tells. */
function correctable(ids: ChildIds): Differences {
  const { foundName, foundMother, foundFather, foundGender, foundBirthDate, foundAge, foundPlace, age } = ids;
  const told = [foundName, foundMother, foundFather, foundGender, foundBirthDate, foundAge, foundPlace, age];
  return {
    ...alike(told, { disabled: undefined }),
    [ids.certificateNumber]: hint,
    [ids.birthDate]: { onChange: countsAges(childrenIds.list, ids) },
    [ids.button]: ({ when = always }) => ({ when: all(when, isUnregistered) }),
  };
}

/** A registered marriage tells of its children, and nobody changes that here. */
const lockedIfRegistered = (fields: Field[]): Field[] =>
  disabledWhen(
    isRegistered,
    fields.map((each) => (each.fields ? { ...each, fields: lockedIfRegistered(each.fields) } : each)),
  );

/** The children that the marriage's own form asks for. */
export function children(): Subform {
  const fields = amend(childrenOfMarriage(childrenIds), {
    ...correctable(childrenIds.before),
    ...correctable(childrenIds.between),
    couplechildrenDetails: { name: 'Provide the Details of Children', neededUntouched: true },
    doesPartyHaveAnyChild: ({ options }) => ({
      name: 'Does both or either of the parties to marriages have child/children?',
      options: [...(options as Option[]), ...choices({ no: 'No' })],
      needed: REQUIRED,
    }),
    coupleChildAdoptBeforeBirthRegistrationNo: { needed: 'Adoption certificate number is required' },
  });
  return {
    id: 'children-details',
    name: 'Details of Children',
    fields: neededWhen(isUnregistered, lockedIfRegistered(fields)),
  };
}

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
  fields: branches(
    'divorceCoupleHaveAnyChild',
    'Is there any child born of this marriage (if not registered on this portal yet)?',
    {
      yes: [
        'Yes',
        entries(
          'divorceCoupleChildrenDetails',
          'Provide the Details of Children',
          amend(child(ids), ids, {
            adoptedOrBorn: { options: choices({ born: 'Born', adopted: 'Adopted' }) },
            certificateNumber: hint,
            birthDate: { onChange: countsAges('divorceCoupleChildrenDetails', ids) },
          }),
          { needed: 'At least one entry is required', neededUntouched: true },
        ),
      ],
      no: ['No'],
    },
    {
      optional: true,
      needed: 'Is there any child born of this marriage (if not registered on this portal yet) is required',
    },
  ),
});

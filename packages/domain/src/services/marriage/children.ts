import { childIds, childrenOfMarriage } from '../../form-kit/blocks/children.ts';
import type { Subform } from '../../form-kit/compile.ts';
import { amend } from '../../form-kit/fields.ts';
import type { Handler } from '../../form-kit/handlers.ts';
import { given, reworded } from '../../form-kit/rules.ts';
import { calculateAge } from '../../form-model/dates.ts';
import type { FormValues } from '../../form-model/types.ts';
import { hasOneWife } from './applicant.ts';

const children = childrenOfMarriage({
  haveAny: 'coupleHaveAnyChild',
  list: 'couplechildrenDetails',
  kind: 'doesPartyHaveAnyChild',
  owner: 'beforeMarriageChildBelongToWhom',
  before: childIds`
    coupleChildBeforeAdoptOrBorn selectModeBornChildDetails coupleChildBornBeforeBirthRegistrationNo
    coupleChildBornBeforeBirthActionButton coupleChildBornBeforeChildName coupleChildBornBeforeMotherName
    coupleChildBornBeforeFatherName coupleChildBornBeforeChildGender coupleChildBornBeforeChildBirthDate
    coupleChildBornBeforeChildAge coupleChildBornBeforeChildBirthPlace coupleChildBeforeSourceOfAdoption
    coupleChildAdoptBeforeBirthRegistrationNo coupleChildBeforeChildName coupleChildBeforeChildGender
    coupleChildBeforeChildBirthDate coupleChildBeforeChildAge coupleChildBeforeChildBirthPlace
    coupleChildBeforeChildCertificate coupleChildBeforeChildAdoptCertificate`,
  between: childIds`
    coupleChildBetweenAdoptOrBorn selectModeBetweenBornChildDetails coupleChildBetweenBirthCertificateNo
    coupleChildBornBetweenBirthActionButton coupleChildBornBetweenChildName coupleChildBornBetweenMotherName
    coupleChildBornBetweenFatherName coupleChildBornBetweenChildGender coupleChildBornBetweenChildBirthDate
    coupleChildBornBetweenChildAge coupleChildBornBetweenChildBirthPlace coupleChildBetweenSourceOfAdoption
    coupleChildBetweenAdoptCertificateNo coupleChildBetweenChildName coupleChildBetweenChildGender
    coupleChildBetweenChildBirthDate coupleChildBetweenChildAge coupleChildBetweenChildBirthPlace
    coupleChildBetweenChildCertificate coupleChildBetweenChildAdoptCertificate`,
});

/** Counts the ages of all children anew, each from its own date. */
const countAges =
  (birthDate: string, age: string): Handler =>
  ({ form, operations }) => {
    const list = form.couplechildrenDetails as FormValues[];
    for (const [index, child] of list.entries()) {
      operations.setField(`couplechildrenDetails.${index}.${age}`, calculateAge(child[birthDate]).month());
    }
  };

export const childrenDetails: Subform = {
  id: 'children-details',
  name: 'Details of Children',
  fields: amend(children.fields, {
    coupleChildBeforeChildBirthDate: {
      onChange: countAges('coupleChildBeforeChildBirthDate', 'coupleChildBeforeChildAge'),
    },
    coupleChildBeforeChildAge: { placeholder: undefined },
    coupleChildBeforeChildBirthPlace: { colSpan: 6 },
    coupleChildBetweenChildBirthDate: {
      onChange: countAges('coupleChildBetweenChildBirthDate', 'coupleChildBetweenChildAge'),
    },
  }),
};

export const refineChildDetailsSubform = given(
  hasOneWife,
  reworded({ coupleChildBetweenAdoptCertificateNo: 'Adoption Certificate Number is required' }, ...children.rules),
);

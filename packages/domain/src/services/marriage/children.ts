import { childIds, childrenOfMarriage } from '../../form-kit/blocks/children.ts';
import type { Subform } from '../../form-kit/compile.ts';
import type { Handler } from '../../form-kit/handlers.ts';
import { amend } from '../../form-kit/revise.ts';
import { calculateAge } from '../../form-model/dates.ts';
import type { FormValues } from '../../form-model/types.ts';

/** A registered marriage holds its children under these ids. */
export const childrenIds = {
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
};

/** Counts the ages of all children anew, each from its own date. */
const countAges =
  (birthDate: string, age: string): Handler =>
  ({ form, operations }) => {
    const list = form.couplechildrenDetails as FormValues[];
    for (const [index, child] of list.entries()) {
      operations.setField(`couplechildrenDetails.${index}.${age}`, calculateAge(child[birthDate]).month());
    }
  };

const withoutHint = { placeholder: undefined };

export const childrenDetails = (): Subform => ({
  id: 'children-details',
  name: 'Details of Children',
  fields: amend(childrenOfMarriage(childrenIds), {
    coupleChildBornBeforeChildBirthDate: withoutHint,
    coupleChildBornBeforeChildAge: withoutHint,
    coupleChildAdoptBeforeBirthRegistrationNo: { needed: 'Adoption certificate number is required' },
    coupleChildBeforeChildBirthDate: {
      onChange: countAges('coupleChildBeforeChildBirthDate', 'coupleChildBeforeChildAge'),
    },
    coupleChildBeforeChildAge: withoutHint,
    coupleChildBeforeChildBirthPlace: { colSpan: 6 },
    coupleChildBornBetweenChildBirthDate: withoutHint,
    coupleChildBornBetweenChildAge: withoutHint,
    coupleChildBetweenChildBirthDate: {
      onChange: countAges('coupleChildBetweenChildBirthDate', 'coupleChildBetweenChildAge'),
    },
  }),
});

import { childIds, childrenOfMarriage, countsAges } from '../../form-kit/blocks/children.ts';
import type { Subform } from '../../form-kit/compile.ts';
import { amend } from '../../form-kit/revise.ts';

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

const withoutHint = { placeholder: undefined };

export const childrenDetails = (): Subform => ({
  id: 'children-details',
  name: 'Details of Children',
  fields: amend(childrenOfMarriage(childrenIds), {
    coupleChildBornBeforeChildBirthDate: withoutHint,
    coupleChildBornBeforeChildAge: withoutHint,
    coupleChildAdoptBeforeBirthRegistrationNo: { needed: 'Adoption certificate number is required' },
    coupleChildBeforeChildBirthDate: { onChange: countsAges(childrenIds.list, childrenIds.before) },
    coupleChildBeforeChildAge: withoutHint,
    coupleChildBeforeChildBirthPlace: { colSpan: 6 },
    coupleChildBornBetweenChildBirthDate: withoutHint,
    coupleChildBornBetweenChildAge: withoutHint,
    coupleChildBetweenChildBirthDate: { onChange: countsAges(childrenIds.list, childrenIds.between) },
  }),
});

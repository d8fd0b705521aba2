import { addressIds } from '../../../form-kit/address.ts';
import { childIds } from '../../../form-kit/blocks/children.ts';
import { ids } from '../../../form-kit/ids.ts';

export const ceremonyIds = {
  date: 'polyandryDateOfMarriage',
  type: 'polyandryTypeOfMarriageCeremony',
  otherName: 'polyandryOtherNameCeremonyDetail',
  proof: 'polyandryBeforeCodeMarriageProofSelection',
  declarations: {
    others: ids`polyandryOtherNameSelfDeclarationDocument polyandryOtherNameSinglyWidowSelfDeclaration polyandryOtherNameSinglyDivorceeAnnulledSelfDeclaration`,
    saptapadi: ids`polyandryBeforeCodeSelfDeclarationSaptapadi beforeCodeSelfDeclarationSaptapadiWidow polyandryBeforeCodeSelfDeclarationSaptapadiDivorceeAnnulled`,
    ashirvad: ids`polyandryAshirvadCeremonySelfDeclare polyandryAshirvadCeremonySelfDeclareWidow polyandryAshirvadCeremonySelfDeclareDivorceeAnnulled`,
    nikah: ids`polyandryNikahSelfDeclare polyandryNikahSelfDeclareWidow polyandryNikahSelfDeclareDivorceeAnnulled`,
    'holy-union': ids`polyandryHolyUnionSelfDeclare polyandryHolyUnionSelfDeclareWidow polyandryHolyUnionSelfDeclareDivorceeAnnulled`,
    'anand-karaj': ids`polyandryAnandKarajSelfDeclare polyandryAnandKarajSelfDeclareWidow polyandryAnandKarajSelfDeclareDivorceeAnnulled`,
    'arya-samaji': ids`polyandryAryaSamajSelfDeclare polyandryAryaSamajSelfDeclareWidow polyandryAryaSamajSelfDeclareDivorceeAnnulled`,
    nissuin: ids`polyandryNissuinSelfDeclare polyandryNissuinSelfDeclareWidow polyandryNissuinSelfDeclareDivorceeAnnulled`,
    'mangal-pheras': ids`polyandryMangalPherasSelfDeclare polyandryMangalPherasSelfDeclareWidow polyandryMangalPherasSelfDeclareDivorceeAnnulled`,
    patkon: ids`polyandryPatkonSelfDeclare polyandryPatkonSelfDeclareWidow polyandryPatkonSelfDeclareDivorceeAnnulled`,
  },
  certificate: 'polyandryBeforeCodeMarriageDocumentUpload',
  declarationUnderCode: 'polyandryAfterCodeMariageDocumentUpload',
};

export const placeIds = {
  place: 'polyandryPlaceOfMarriage',
  heading: 'polyandryMarriagePlaceVDHeading',
  address: addressIds`
    polyandryMarriagePlaceVD polyandryMarriagePlaceVDDistrict polyandryMarriagePlaceVDTehsil
    polyandryMarriagePlaceVDArea polyandryMarriagePlaceVDBlock polyandryMarriagePlaceVDGramPanchayat
    polyandryMarriagePlaceVDVillage polyandryMarriagePlaceVDMunicipalArea polyandryMarriagePlaceVdNagarPalika
    polyandryMarriagePlaceVdNagarPanchayat polyandryMarriagePlaceVdNagarNigam polyandryMarriagePlaceVdWardNumber
    polyandryMarriagePlaceVDCantonment polyandryMarriagePlaceVDPincode polyandryMarriagePlaceVDAddress
    polyandryMarriagePlaceVDLandmark`,
};

export const relationIds = {
  isRelated: 'polyandryAnyPriorRelationBeforeMarriage',
  relationship: 'polyandrySpecifyTheRelationship',
  isProhibited: 'polyandryAssociatedWithAnyProvidedRelation',
  custom: 'polyandryCustomsGoverningCheckbox',
  customProof: 'polyandryCustomProof',
  leaderName: 'polyandryCustomReligiousLeaderName',
  leaderNumber: 'polyandryCustomReligiousLeaderNumber',
  leaderEmail: 'polyandryCustomReligiousLeaderEmail',
  leaderAddress: 'polyandryCustomReligiousLeaderAddress',
};

export const officiantIds = {
  name: 'polyandryCustomOfficiantName',
  number: 'polyandryCustomOfficiantNumber',
  email: 'polyandryCustomOfficiantEmail',
  address: 'polyandryCustomOfficiantAddress',
};

export const childrenIds = {
  haveAny: 'polyandryCoupleHaveAnyChild',
  list: 'multipleSpouseCouplechildrenDetails',
  kind: 'polyandryDoesPartyHaveAnyChild',
  owner: 'polyandryBeforeMarriageChildBelongToWhom',
  before: childIds`
    polyandryCoupleChildBeforeAdoptOrBorn polyandrySelectModeBornChildDetails
    polyandryCoupleChildBeforeBirthCertificateNo polyandryCoupleChildBornBeforeBirthActionButton
    polyandryCoupleChildBornBeforeChildName polyandryCoupleChildBornBeforeMotherName
    polyandryCoupleChildBornBeforeFatherName polyandryCoupleChildBornBeforeChildGender
    polyandryCoupleChildBornBeforeChildBirthDate polyandryCoupleChildBornBeforeChildAge
    polyandryCoupleChildBornBeforeChildBirthPlace polyandryCoupleChildBeforeSourceOfAdoption
    polyandryCoupleChildAdoptBeforeBirthRegistrationNo polyandryCoupleChildBeforeChildName
    polyandryCoupleChildBeforeChildGender polyandryCoupleChildBeforeChildBirthDate
    polyandryCoupleChildBeforeChildAge polyandryCoupleChildBeforeChildBirthPlace
    polyandryCoupleChildBeforeChildCertificate polyandryCoupleChildBeforeChildAdoptCertificate`,
  between: childIds`
    polyandryCoupleChildBetweenAdoptOrBorn polyandrySelectModeBetweenBornChildDetails
    polyandryCoupleChildBetweenBirthCertificateNo polyandryCoupleChildBornBetweenBirthActionButton
    polyandryCoupleChildBornBetweenChildName polyandryCoupleChildBornBetweenMotherName
    polyandryCoupleChildBornBetweenFatherName polyandryCoupleChildBornBetweenChildGender
    polyandryCoupleChildBornBetweenChildBirthDate polyandryCoupleChildBornBetweenChildAge
    polyandryCoupleChildBornBetweenChildBirthPlace polyandryCoupleChildBetweenSourceOfAdoption
    polyandryCoupleChildBetweenAdoptCertificateNo polyandryCoupleChildBetweenChildName
    polyandryCoupleChildBetweenChildGender polyandryCoupleChildBetweenChildBirthDate
    polyandryCoupleChildBetweenChildAge polyandryCoupleChildBetweenChildBirthPlace
    polyandryCoupleChildBetweenChildCertificate polyandryCoupleChildBetweenChildAdoptCertificate`,
};

export const photoIds = {
  couple: 'polyandryCouplePhoto',
  wedding: 'polyandryWeddingPhoto',
  weddingUnderCode: 'polyandryWeddingCouplePhoto',
};

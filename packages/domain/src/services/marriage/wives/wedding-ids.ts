/*
 * Holds the ids under which the wedding answers of one wife among several are stored, grouped by
 * the form block that takes them. The wedding builder passes each group to a shared block, which
 * finds an id by its role key, and then adjusts single fields by the same id strings. A key is
 * therefore an agreement with the block, while a string is an agreement with stored answers and
 * with the adjustments. Only the children group is checked against its block's type here; the
 * others have to fit where they are passed on.
 */
import type { ChildrenOfMarriage } from '../../../form-kit/blocks/children.ts';
import { ids } from '../../../form-kit/ids.ts';

/**
 * Each entry of `declarations` names three papers in the same order: the plain one, the widow's,
 * and the one for a divorced or annulled wife. Keep that order when adding a ceremony. The
 * prefixes are not uniform, so an id cannot be composed from the ceremony's key. The wedding
 * builder flattens all the lists, so a new entry gets the common message for a missing declaration
 * without further work.
 */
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

/**
 * The keys under `address` are the level names that the address code uses, such as `tehsil` or
 * `ward`. The ids differ in case: the three nagar levels and the ward are spelled with `Vd`, the
 * others with `VD`. Lookups are case-sensitive, so copy an id instead of deriving it from its
 * neighbour.
 */
export const wivesPlaceIds = {
  place: 'polyandryPlaceOfMarriage',
  heading: 'polyandryMarriagePlaceVDHeading',
  address: {
    state: 'polyandryMarriagePlaceVD',
    district: 'polyandryMarriagePlaceVDDistrict',
    tehsil: 'polyandryMarriagePlaceVDTehsil',
    area: 'polyandryMarriagePlaceVDArea',
    block: 'polyandryMarriagePlaceVDBlock',
    gramPanchayat: 'polyandryMarriagePlaceVDGramPanchayat',
    village: 'polyandryMarriagePlaceVDVillage',
    municipalArea: 'polyandryMarriagePlaceVDMunicipalArea',
    nagarPalika: 'polyandryMarriagePlaceVdNagarPalika',
    nagarPanchayat: 'polyandryMarriagePlaceVdNagarPanchayat',
    nagarNigam: 'polyandryMarriagePlaceVdNagarNigam',
    ward: 'polyandryMarriagePlaceVdWardNumber',
    cantonmentBoard: 'polyandryMarriagePlaceVDCantonment',
    pinCode: 'polyandryMarriagePlaceVDPincode',
    fullAddress: 'polyandryMarriagePlaceVDAddress',
    landmark: 'polyandryMarriagePlaceVDLandmark',
  },
};

/**
 * Answering `isRelated` with 'no' leaves nothing else in this group to be demanded, as the
 * complete wife in the tests shows. Several of these ids appear again as literal keys among the
 * wedding's differences, so a renamed id has to change there too.
 */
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

/**
 * These four share the `polyandryCustom` beginning with the religious leader's ids but name
 * another person. Both groups lie in the same wife's entry, so an id used twice would make two
 * questions share one answer.
 */
export const officiantIds = {
  name: 'polyandryCustomOfficiantName',
  number: 'polyandryCustomOfficiantNumber',
  email: 'polyandryCustomOfficiantEmail',
  address: 'polyandryCustomOfficiantAddress',
};

/**
 * `before` and `between` have the same twenty keys, which lets one age handler serve both. The
 * `found` ids are separate from the typed ones: `foundName` ends in BornBeforeChildName, `name` in
 * BeforeChildName. Apart from three keys taken out by name, whatever stands in `before` is cleared
 * when its `mode` changes, so a key added there joins the clearing by itself.
 */
export const childrenIds: ChildrenOfMarriage = {
  haveAny: 'polyandryCoupleHaveAnyChild',
  list: 'multipleSpouseCouplechildrenDetails',
  kind: 'polyandryDoesPartyHaveAnyChild',
  owner: 'polyandryBeforeMarriageChildBelongToWhom',
  before: {
    adoptedOrBorn: 'polyandryCoupleChildBeforeAdoptOrBorn',
    mode: 'polyandrySelectModeBornChildDetails',
    certificateNumber: 'polyandryCoupleChildBeforeBirthCertificateNo',
    button: 'polyandryCoupleChildBornBeforeBirthActionButton',
    foundName: 'polyandryCoupleChildBornBeforeChildName',
    foundMother: 'polyandryCoupleChildBornBeforeMotherName',
    foundFather: 'polyandryCoupleChildBornBeforeFatherName',
    foundGender: 'polyandryCoupleChildBornBeforeChildGender',
    foundBirthDate: 'polyandryCoupleChildBornBeforeChildBirthDate',
    foundAge: 'polyandryCoupleChildBornBeforeChildAge',
    foundPlace: 'polyandryCoupleChildBornBeforeChildBirthPlace',
    source: 'polyandryCoupleChildBeforeSourceOfAdoption',
    adoptionNumber: 'polyandryCoupleChildAdoptBeforeBirthRegistrationNo',
    name: 'polyandryCoupleChildBeforeChildName',
    gender: 'polyandryCoupleChildBeforeChildGender',
    birthDate: 'polyandryCoupleChildBeforeChildBirthDate',
    age: 'polyandryCoupleChildBeforeChildAge',
    birthPlace: 'polyandryCoupleChildBeforeChildBirthPlace',
    birthCertificate: 'polyandryCoupleChildBeforeChildCertificate',
    adoptionCertificate: 'polyandryCoupleChildBeforeChildAdoptCertificate',
  },
  between: {
    adoptedOrBorn: 'polyandryCoupleChildBetweenAdoptOrBorn',
    mode: 'polyandrySelectModeBetweenBornChildDetails',
    certificateNumber: 'polyandryCoupleChildBetweenBirthCertificateNo',
    button: 'polyandryCoupleChildBornBetweenBirthActionButton',
    foundName: 'polyandryCoupleChildBornBetweenChildName',
    foundMother: 'polyandryCoupleChildBornBetweenMotherName',
    foundFather: 'polyandryCoupleChildBornBetweenFatherName',
    foundGender: 'polyandryCoupleChildBornBetweenChildGender',
    foundBirthDate: 'polyandryCoupleChildBornBetweenChildBirthDate',
    foundAge: 'polyandryCoupleChildBornBetweenChildAge',
    foundPlace: 'polyandryCoupleChildBornBetweenChildBirthPlace',
    source: 'polyandryCoupleChildBetweenSourceOfAdoption',
    adoptionNumber: 'polyandryCoupleChildBetweenAdoptCertificateNo',
    name: 'polyandryCoupleChildBetweenChildName',
    gender: 'polyandryCoupleChildBetweenChildGender',
    birthDate: 'polyandryCoupleChildBetweenChildBirthDate',
    age: 'polyandryCoupleChildBetweenChildAge',
    birthPlace: 'polyandryCoupleChildBetweenChildBirthPlace',
    birthCertificate: 'polyandryCoupleChildBetweenChildCertificate',
    adoptionCertificate: 'polyandryCoupleChildBetweenChildAdoptCertificate',
  },
};

/**
 * The date of marriage decides which of these is demanded: a wedding on 2024-06-01 needs `couple`,
 * and one without a date needs `weddingUnderCode`. The wife's own photo and the marriage card are
 * not in this group because the wedding builder makes those two fields itself.
 */
export const photoIds = {
  couple: 'polyandryCouplePhoto',
  wedding: 'polyandryWeddingPhoto',
  weddingUnderCode: 'polyandryWeddingCouplePhoto',
};

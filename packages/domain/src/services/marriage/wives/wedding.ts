/*
 * Builds the ordered list of fields for one wife's wedding by joining shared blocks for ceremony,
 * place, prior relation, officiant, children and photos with a few fields of its own. The blocks
 * get their ids from the wives' id groups, so that they write into this wife's entry. Wording,
 * need and handlers that deviate from the blocks are kept in maps keyed by field id and laid over
 * the finished list in one last pass. Fields have to be in the list before that pass, and their
 * order in the array is the order in which they are returned.
 */
import type { Address } from '../../../form-kit/address.ts';
import { type ChildIds, childrenOfMarriage } from '../../../form-kit/blocks/children.ts';
import { all, inPeriod, is, never } from '../../../form-kit/conditions.ts';
import { choices, type Field, file, heading, image } from '../../../form-kit/fields.ts';
import { clears, countsAge } from '../../../form-kit/handlers.ts';
import { download } from '../../../form-kit/notes.ts';
import { alike, amend, type Differences } from '../../../form-kit/revise.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { parties } from '../parties.ts';
import type { Variant } from '../variant.ts';
import { ceremony } from '../wedding/ceremony.ts';
import { officiant } from '../wedding/officiant.ts';
import { couplePhotos } from '../wedding/photos.ts';
import { placeOfMarriage } from '../wedding/place.ts';
import { priorRelation } from '../wedding/relation.ts';
import { ceremonyIds, childrenIds, officiantIds, photoIds, relationIds, wivesPlaceIds } from './wedding-ids.ts';

/**
 * Ten ceremonies with three declarations each give one flat list of thirty ids, so that a single
 * message can be applied to them all.
 */
const declarationIds = Object.values(ceremonyIds.declarations).flat();
/**
 * Serves as both the name and the label of the checkbox, which keeps the two texts identical.
 */
const custom = 'The customs or usage governing the party(ies) permits marriage between such relationship';
/**
 * The key is present with the value undefined, which is not the same as leaving it out: it is
 * there to take away the placeholder that the block supplied.
 */
const withoutHint = { placeholder: undefined };

/** Every wife is offered as a parent, by her number. */
const parents = (scope: Scope) => choices({ ...Object.fromEntries(parties(scope)), both: 'Both' });

/** These children stand in a list of each wife: an age is counted where its date was typed. */
const countsAgeOf = ({ birthDate, age }: ChildIds) => countsAge(birthDate, age, ({ month }) => month());

/**
 * Derives the children's differences from the id group instead of literal ids, because the
 * clearing lists have to follow that group when it changes. Most entries concern children born
 * before the marriage; for those born during it only the age count is added.
 */
const differencesOfChildren = (): Differences => {
  const { before, between, kind } = childrenIds;
  // Takes three of the twenty ids out and leaves seventeen to clear. `mode` must not be among
  // them, or choosing a mode would wipe the choice just made.
  const { adoptedOrBorn, mode, button, ...belowMode } = before;
  // The typed details of a child, which lose their meaning when another source of adoption is
  // chosen.
  const ofAdopted = [
    before.adoptionNumber,
    before.name,
    before.gender,
    before.birthDate,
    before.age,
    before.birthPlace,
  ];
  // Both answers must hold: the child was born before the marriage, and the details are typed in
  // instead of being looked up. Only then are the birth place and the birth certificate demanded.
  const isDescribed = all(is(kind, 'yes-born-before-marriage'), is(mode, 'by-providing-all-details'));
  // Computed keys turn the id strings into the keys by which the differences are matched to
  // fields.
  return {
    [mode]: { onChange: clears(...Object.values(belowMode)) },
    [before.source]: { onChange: clears(...ofAdopted, before.birthCertificate) },
    [before.birthDate]: countsAgeOf(before),
    [before.birthPlace]: { neededWhen: isDescribed },
    [before.birthCertificate]: { neededWhen: isDescribed, needed: 'Birth certificate is required' },
    [between.birthDate]: countsAgeOf(between),
  };
};

/**
 * The keys are literal ids and must match the id groups letter for letter, including spellings
 * such as `Mariage`. `options: parents` hands over the function itself, so the choices are worked
 * out from the current scope and follow the number of wives; a list made here would be fixed.
 */
const differences = (): Differences => ({
  polyandryOtherNameCeremonyDetail: { needed: 'Name of the marriage ceremony is required' },
  polyandryOtherNameSelfDeclarationDocument: { name: 'Self Declaration (As per Annexure 2) for Marriage Ceremony' },
  polyandryBeforeCodeSelfDeclarationSaptapadi: { optional: true },
  polyandryAryaSamajSelfDeclare: { name: 'Self-Declaration (As per Annexure 2) for Arya Samaji Ceremony' },
  polyandryBeforeCodeMarriageDocumentUpload: { needed: 'Marrige ceremony certificate is required' },
  polyandryAfterCodeMariageDocumentUpload: { needed: 'Self Declaration for the Marrige ceremony is required' },

  polyandryPlaceOfMarriage: { needed: 'Place of marriage is required' },
  polyandryMarriagePlaceVDAddress: { needed: 'Full Address is required' },
  polyandryMarriagePlaceVDCantonment: { needed: 'Cantonment board is required' },
  polyandryMarriagePlaceVdWardNumber: { needed: 'Ward Number is required' },

  polyandryAnyPriorRelationBeforeMarriage: {
    name: 'Were the spouses related to each other prior to the solemnization/contract of their marriage?',
  },
  polyandryAssociatedWithAnyProvidedRelation: {
    name: 'Was the relationship between the spouses prior to their marriage specifically provided in the list attached herewith?',
  },
  polyandryCustomsGoverningCheckbox: { name: custom, label: custom },
  polyandryCustomProof: {
    notes: [download('Format for certificate of Customs and Usages', 'prohibited-degrees-for-marriage.pdf', '')],
  },
  polyandryCustomReligiousLeaderNumber: {
    placeholder: 'Contact No of the Religious Leader/Community Head',
    needed: 'Contact number of the religious leader is required',
  },
  polyandryCustomReligiousLeaderAddress: { needed: 'Address of the religious leader is required' },

  polyandryDoesPartyHaveAnyChild: { optional: true },
  polyandryBeforeMarriageChildBelongToWhom: { optional: true, options: parents },
  polyandryCoupleChildBeforeAdoptOrBorn: { optional: true },
  polyandryCoupleChildBeforeChildName: { name: 'Name of the Child' },
  polyandryCoupleChildBeforeChildAdoptCertificate: { needed: 'Adoption certificate is required' },
  polyandryCoupleChildBetweenBirthCertificateNo: { needed: 'Birth certificate number is required' },
  polyandryCoupleChildBornBetweenChildBirthDate: withoutHint,
  polyandryCoupleChildBornBetweenChildAge: withoutHint,
  polyandryCoupleChildBetweenSourceOfAdoption: { needed: 'Source of adoption is required' },
  polyandryCoupleChildBetweenAdoptCertificateNo: { needed: 'Adopt certificate number is required' },
  polyandryCoupleChildBetweenChildCertificate: { needed: 'Birth certificate is required' },
  polyandryCoupleChildBetweenChildAdoptCertificate: { needed: 'Adoption certificate is required' },

  polyandryCouplePhoto: { needed: 'Couple photo is required' },
  polyandryWeddingCouplePhoto: { needed: 'Wedding Photo of the couple is required' },
});

/** The wedding of one of several wives, with her children and the photos. */
export function wedding({ earlierPerWife }: Variant, levels: Address['levels']): Field[] {
  const required = { optional: false };
  // Goes to all thirty declarations first; the final pass then adds what is special to single
  // ones, such as the name of the Arya Samaji paper.
  const declared = { needed: 'Self declaration for marriage ceremony is required' };
  // The photo conditions split on the same date field: the two earlier periods ask for the photo
  // from before the code, the period after 2024 for the one under it. A new period has to be added
  // to one of them, or neither condition would cover it.
  const fields = [
    heading('multipleSpouseMarriageRegistrationDetails', 'Marriage Registration Details', required),
    ...earlierPerWife.details,
    ...amend(ceremony(ceremonyIds, ceremonyIds.declarationUnderCode), alike(declarationIds, declared)),
    ...placeOfMarriage({
      ids: wivesPlaceIds,
      values: { within: 'within-veldoria', outside: 'outside-veldoria' },
      levels,
    }),
    ...priorRelation(relationIds),
    heading('multipleSpouseReligiousLeaderDetails', 'Details of Officiant who performed the Marriage Ceremony'),
    ...officiant(officiantIds, never),
    ...childrenOfMarriage(childrenIds),
    heading('polyandryDocuments', 'Documents', required),
    image('polyandryWifePhoto', "Wife's Passport Size Photo", { needed: "Wife's photo is required" }),
    ...couplePhotos({
      ids: photoIds,
      isBeforeCode: inPeriod('polyandryDateOfMarriage', 'BEFORE_2010', 'BETWEEN_2010_2024'),
      isUnderCode: inPeriod('polyandryDateOfMarriage', 'AFTER_2024'),
    }),
    file('polyandryMarriageCardPhoto', 'Marriage Card Photo', { optional: true }),
  ];
  // The second map is spread over the first, so an id present in both would keep only its entry
  // from the children's map. At present they share none; put a further change to a child's field
  // into the entry that already exists.
  return amend(fields, { ...differences(), ...differencesOfChildren() });
}

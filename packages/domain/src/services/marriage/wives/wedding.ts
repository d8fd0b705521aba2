import type { Address } from '../../../form-kit/address.ts';
import type { Block } from '../../../form-kit/blocks/block.ts';
import { childrenOfMarriage } from '../../../form-kit/blocks/children.ts';
import { inBand } from '../../../form-kit/conditions.ts';
import { amend, choices, file, heading, image, type More } from '../../../form-kit/fields.ts';
import { download } from '../../../form-kit/notes.ts';
import { needs, reworded } from '../../../form-kit/rules.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { parties } from '../applicant.ts';
import type { Variant } from '../variant.ts';
import { ceremony } from '../wedding/ceremony.ts';
import { officiant } from '../wedding/officiant.ts';
import { couplePhotos } from '../wedding/photos.ts';
import { placeOfMarriage } from '../wedding/place.ts';
import { priorRelation } from '../wedding/relation.ts';
import { ceremonyIds, childrenIds, officiantIds, photoIds, placeIds, relationIds } from './wedding-ids.ts';

const declarationIds = Object.values(ceremonyIds.declarations).flat();
const custom = 'The customs or usage governing the party(ies) permits marriage between such relationship';

/** Every wife is offered as a parent, by her number. */
const parents = (scope: Scope) => choices({ ...Object.fromEntries(parties(scope)), both: 'Both' });

const FIELDS: Record<string, More> = {
  polyandryOtherNameSelfDeclarationDocument: { name: 'Self Declaration (As per Annexure 2) for Marriage Ceremony' },
  polyandryBeforeCodeSelfDeclarationSaptapadi: { optional: true },
  polyandryAryaSamajSelfDeclare: { name: 'Self-Declaration (As per Annexure 2) for Arya Samaji Ceremony' },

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
  polyandryCustomReligiousLeaderNumber: { placeholder: 'Contact No of the Religious Leader/Community Head' },

  polyandryDoesPartyHaveAnyChild: { optional: true },
  polyandryBeforeMarriageChildBelongToWhom: { optional: true, options: parents },
  polyandryCoupleChildBeforeAdoptOrBorn: { optional: true },
  polyandryCoupleChildBornBeforeChildBirthDate: { placeholder: 'Date of Birth' },
  polyandryCoupleChildBornBeforeChildAge: { placeholder: 'Age' },
  polyandryCoupleChildBeforeChildName: { name: 'Name of the Child', placeholder: 'Name of the Child' },
};

const MESSAGES: Record<string, string> = {
  ...Object.fromEntries(declarationIds.map((id) => [id, 'Self declaration for marriage ceremony is required'])),
  polyandryOtherNameCeremonyDetail: 'Name of the marriage ceremony is required',
  polyandryBeforeCodeMarriageDocumentUpload: 'Marrige ceremony certificate is required',
  polyandryAfterCodeMariageDocumentUpload: 'Self Declaration for the Marrige ceremony is required',

  polyandryPlaceOfMarriage: 'Place of marriage is required',
  polyandryMarriagePlaceVDAddress: 'Full Address is required',
  polyandryMarriagePlaceVDCantonment: 'Cantonment board is required',

  polyandryCustomReligiousLeaderNumber: 'Contact number of the religious leader is required',
  polyandryCustomReligiousLeaderAddress: 'Address of the religious leader is required',

  polyandryCoupleChildBeforeChildCertificate: 'Birth certificate is required',
  polyandryCoupleChildBeforeChildAdoptCertificate: 'Adoption certificate is required',
  polyandryCoupleChildBetweenBirthCertificateNo: 'Birth certificate number is required',
  polyandryCoupleChildBetweenChildCertificate: 'Birth certificate is required',
  polyandryCoupleChildBetweenSourceOfAdoption: 'Source of adoption is required',
  polyandryCoupleChildBetweenAdoptCertificateNo: 'Adopt certificate number is required',
  polyandryCoupleChildBetweenChildAdoptCertificate: 'Adoption certificate is required',

  polyandryCouplePhoto: 'Couple photo is required',
  polyandryWeddingCouplePhoto: 'Wedding Photo of the couple is required',
};

/** The wedding of one of several wives, with her children and the photos. */
export function wedding({ earlierPerWife: { details }, wards }: Variant, levels: Address['levels']): Block {
  const solemnisation = ceremony(ceremonyIds);
  const place = placeOfMarriage({
    ...placeIds,
    values: { within: 'within-veldoria', outside: 'outside-veldoria' },
    levels,
    messages: { ward: 'Ward Number is required' },
    ...wards.wives,
  });
  const relation = priorRelation(relationIds);
  const children = childrenOfMarriage(childrenIds);
  const photos = couplePhotos({
    ids: photoIds,
    isBeforeCode: inBand('polyandryDateOfMarriage', 'BEFORE_2010', 'BETWEEN_2010_2024'),
    isUnderCode: inBand('polyandryDateOfMarriage', 'AFTER_2024'),
  });
  const required = { optional: false };
  return {
    fields: amend(
      [
        heading('multipleSpouseMarriageRegistrationDetails', 'Marriage Registration Details', required),
        ...details.fields,
        ...solemnisation.fields,
        ...place.fields,
        ...relation.fields,
        heading('multipleSpouseReligiousLeaderDetails', 'Details of Officiant who performed the Marriage Ceremony'),
        ...officiant(officiantIds, true),
        ...children.fields,
        heading('polyandryDocuments', 'Documents', required),
        image('polyandryWifePhoto', "Wife's Passport Size Photo"),
        ...photos.fields,
        file('polyandryMarriageCardPhoto', 'Marriage Card Photo', { optional: true }),
      ],
      FIELDS,
    ),
    rules: [
      reworded(
        MESSAGES,
        ...details.rules,
        ...solemnisation.rules,
        ...place.rules,
        ...relation.rules,
        ...children.rules,
        needs({ polyandryWifePhoto: "Wife's photo is required" }),
        ...photos.rules,
      ),
    ],
  };
}

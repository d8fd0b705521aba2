/*
 * Two parallel sets of field ids, one for each spouse, covering the answers about an earlier
 * marriage or relationship. Both sets have the same keys, so code written for one spouse can take
 * the ids of the other. Single ids are plain strings, while the ids of a decree or a death record
 * form a group made by a tagged template. The flat list at the end takes the wife's values first
 * and then the husband's, keeps strings and opens groups. It opens them one level deep only, so a
 * group nested inside a group would put an object among the ids.
 */
import { deathIds } from '../../../form-kit/blocks/death-record.ts';
import { decreeIds } from '../../../form-kit/blocks/decree.ts';

/**
 * The tags are handed bare text without keys, so an id should keep its place in the list: each
 * decree template names 29 ids and each death template 9, in matching order for wife and husband.
 * Line breaks fall differently in the two sets and only separate the ids. Of the two status ids,
 * the wife's form demands `status` while the date of marriage is not in the period AFTER_2024, and
 * `statusUnderCode` while it is. Her form also adjusts many of these fields by their literal id,
 * such as wifeCnrDivorceCaseStatus, so a renamed id has to change there as well.
 */
export const wifeStatusIds = {
  status: 'wifeMaritalStatusAtMarriage',
  statusUnderCode: 'wifeMaritalRelationStatusAtMarriage',
  divorced: decreeIds`
    wifeDivorceDate wifeMarriageDissolvedThrough wifeDivorceSelection wifeSpecifyCourtWhereDecreePassed
    wifeDivorceeModeSelection wifeCnrApiNumberDivorcee wifeCnrDivorceActionButton wifeCnrDivorceCourtAddress
    wifeCnrDivorceFilingDate wifeCnrDivorceCaseType wifeCnrDivorceCaseStatus wifeCnrDivorceObjection
    wifeCnrDivorceFinalOrderFile wifeDivorceeStateSelection wifeDivorceeDistrictSelection
    wifeDivorceeComplexName wifeDivorceeEstablishmentName wifeDivorceeDistrictCourtNameSelection
    wifeDivorceeHighCourtNameSelection wifeDivorceeSupremeCourtNameSelection wifeDivorceCaseNumber
    wifeDivorceCaseYear wifeDiaryNumber wifeDivorceCNRNumber wifeDivorceeDocument
    wifeDivorceAcknowledgementNumber wifeCustomaryLawDissolvedOrganizationName
    wifeCustomaryLawDissolvedOrganizationAddress wifeCustomaryLawProofOfDissolution`,
  annulled: decreeIds`
    wifeMarriageNullityDate wifeMarriageNullifiedThrough wifeAnnulledSelection
    wifeSpecifyCourtWhereNullityPassed wifeNullityModeSelection wifeCnrApiNumberNullity
    wifeCnrNullityActionButton wifeCnrNullityCourtAddress wifeCnrNullityFilingDate wifeCnrNullityCaseType
    wifeCnrNullityCaseStatus wifeCnrNullityObjection wifeCnrNullityFinalOrderFile wifeNullityStateSelection
    wifeNullityDistrictSelection wifeNullityComplexName wifeNullityEstablishmentName
    wifeNullityDistrictCourtNameSelection wifeNullityHighCourtNameSelection wifeNullitySupremeCourtNameSelection
    wifeAnnulledCaseNumber wifeAnnulledCaseYear wifeNullityDiaryNumber wifeAnnulledCNRNumber
    wifeAnnulledDocument wifeAnnulledAcknowledgementNumber wifeCustomaryLawNullifiedOrganizationName
    wifeCustomaryLawNullifiedOrganizationAddress wifeCustomaryLawProofOfNullity`,
  deathProof: 'wifeWidowModeSelection',
  widowed: deathIds`
    wifeWidowDeceasedRegistrationNo wifeWidowDeceasedRegistrationNoActionButton
    wifeWidowDeceasedName wifeWidowDeceasedSpouseName wifeWidowDeceasedDateOfDeath wifeWidowDeceasedAge
    wifeWidowDeceasedGender wifeWidowDeceasedRegistrationDate wifeWidowDocument`,
  terminationNumber: 'wifeTerminationNumber',
  bereavementProof: 'wifeLiveInDeceasedSelectMode',
  bereaved: deathIds`
    wifeLiveInDeceasedRegistrationNo wifeLiveInDeceasedRegistrationNoActionButton
    wifeLiveInDeceasedName wifeLiveInDeceasedSpouseName wifeLiveInDeceasedDateOfDeath wifeLiveInDeceasedAge
    wifeLiveInDeceasedGender wifeLiveInDeceasedRegistrationDate wifeLiveInDeceasedDeathCertificate`,
  liveInNumber: 'wifeLiveInDeceasedLiveInRegistrationNumber',
};

/**
 * Derived from the wife's set, so a key added there must be given to the husband too before the
 * code compiles. Without `as const`, the plain ids are typed as string, which lets the husband's
 * texts differ. For the same reason the compiler checks that a key is present but not how its id
 * is spelled.
 */
export type StatusIds = typeof wifeStatusIds;

/**
 * These ids cannot be produced by swapping the prefix of the wife's, which is why they are written
 * out. The decree document is wifeDivorceeDocument for her but husbandDivorceDocument for him, and
 * the choice of a death proof is wifeWidowModeSelection against husbandWidowerModeSelection.
 * Answers are looked up by these exact texts, so copy an id as it stands and do not even out the
 * differences.
 */
export const husbandStatusIds: StatusIds = {
  status: 'husbandMaritalStatusAtMarriage',
  statusUnderCode: 'husbandMaritalRelationStatusAtMarriage',
  divorced: decreeIds`
    husbandDivorceDate husbandMarriageDissolvedThrough husbandDivorceSelection
    husbandSpecifyCourtWhereDecreePassed husbandDivorceeModeSelection husbandCnrApiNumberDivorcee
    husbandCnrDivorceActionButton husbandCnrDivorceCourtAddress husbandCnrDivorceFilingDate
    husbandCnrDivorceCaseType husbandCnrDivorceCaseStatus husbandCnrDivorceObjection
    husbandCnrDivorceFinalOrderFile husbandDivorceeStateSelection husbandDivorceeDistrictSelection
    husbandDivorceeComplexName husbandDivorceeEstablishmentName husbandDivorceeDistrictCourtNameSelection
    husbandDivorceeHighCourtNameSelection husbandDivorceeSupremeCourtNameSelection husbandDivorceCaseNumber
    husbandDivorceCaseYear husbandDiaryNumber husbandDivorceCNRNumber husbandDivorceDocument
    husbandDivorceAcknowledgementNumber husbandCustomaryLawDissolvedOrganizationName
    husbandCustomaryLawDissolvedOrganizationAddress husbandCustomaryLawProofOfDissolution`,
  annulled: decreeIds`
    husbandMarriageNullityDate husbandMarriageNullifiedThrough husbandAnnulledSelection
    husbandSpecifyCourtWhereNullityPassed husbandNullityModeSelection husbandCnrApiNumberNullity
    husbandCnrNullityActionButton husbandCnrNullityCourtAddress husbandCnrNullityFilingDate
    husbandCnrNullityCaseType husbandCnrNullityCaseStatus husbandCnrNullityObjection
    husbandCnrNullityFinalOrderFile husbandNullityStateSelection husbandNullityDistrictSelection
    husbandNullityComplexName husbandNullityEstablishmentName husbandNullityDistrictCourtNameSelection
    husbandNullityHighCourtNameSelection husbandNullitySupremeCourtNameSelection husbandAnnulledCaseNumber
    husbandAnnulledCaseYear husbandNullityDiaryNumber husbandAnnulledCNRNumber husbandAnnulledDocument
    husbandAnnulledAcknowledgementNumber husbandCustomaryLawNullifiedOrganizationName
    husbandCustomaryLawNullifiedOrganizationAddress husbandCustomaryLawProofOfNullity`,
  deathProof: 'husbandWidowerModeSelection',
  widowed: deathIds`
    husbandWidowDeceasedRegistrationNo
    husbandWidowDeceasedRegistrationNoActionButton husbandWidowDeceasedName husbandWidowDeceasedSpouseName
    husbandWidowDeceasedDateOfDate husbandWidowDeceasedAge husbandWidowDeceasedGender
    husbandWidowDeceasedRegistrationDate husbandWidowerDocument`,
  terminationNumber: 'husbandTerminationNumber',
  bereavementProof: 'husbandLiveInDeceasedSelectMode',
  bereaved: deathIds`
    husbandLiveInDeceasedRegistrationNo
    husbandLiveInDeceasedRegistrationNoActionButton husbandLiveInDeceasedName husbandLiveInDeceasedSpouseName
    husbandLiveInDeceasedDateOfDeath husbandLiveInDeceasedAge husbandLiveInDeceasedGender
    husbandLiveInDeceasedRegistrationDate husbandLiveInDeceasedDeathCertificate`,
  liveInNumber: 'husbandLiveInDeceasedLiveInRegistrationNumber',
};

/** Everything about the status before this marriage. */
export const previousStatusIds = [wifeStatusIds, husbandStatusIds]
  .flatMap((ids) => Object.values(ids))
  .flatMap((ids) => (typeof ids === 'string' ? ids : Object.values(ids)));

/*
 * Pairs each schema with the ids of the answers it governs. The schemas and the groups of ids are
 * built once, on import; formats() then spreads the groups into lists and puts the variant's own
 * pairs first. As the wife, the husband and the wives have ids of the same shape, a rule is
 * written once and mapped over all three. A dotted id names a field inside a list such as
 * polyandryWivesDetails. Most typed texts go through typed(), which passes an emptied answer, so
 * these schemas do not make an answer mandatory.
 */
import { z } from 'zod';
import {
  beforeCode,
  DIGITS,
  LETTERS_AND_DIGITS,
  type Pattern,
  photo,
  tick,
  WITHOUT_SPACE,
} from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { calculateAge } from '../../form-model/dates.ts';
import * as values from '../../records/values.ts';
import { reasonIds, reasonIdsPerWife, residencyIdsOf } from './registration/ids.ts';
import { husbandIds, wifeIds } from './spouse/ids.ts';
import { husbandStatusIds, wifeStatusIds } from './spouse/status-ids.ts';
import type { Variant } from './variant.ts';
import { placeIds } from './wedding/subforms.ts';
import { wivesIds, statusIds as wivesStatusIds } from './wives/ids.ts';
import { wivesPlaceIds } from './wives/wedding-ids.ts';

/** A typed text; an emptied one passes all its rules. */
const typed = (...patterns: Pattern[]) =>
  patterns.reduce<z.ZodType<string>>(
    (schema, [pattern, message]) => schema.refine((text) => text === '' || pattern.test(text), message),
    z.string(),
  );
/**
 * Matches exactly `length` characters of any kind; [^] also takes line breaks, which a dot would
 * not. ofLength(16, …) gives ^[^]{16}$, so 15 or 17 characters fail. It says nothing about which
 * characters are allowed: that is left to the pattern it is combined with.
 */
const ofLength = (length: number, message: string): Pattern => [new RegExp(`^[^]{${length}}$`), message];

const startsWithoutSpace = typed(WITHOUT_SPACE);
const lettersAndDigits = typed(LETTERS_AND_DIGITS);
/**
 * Both rules have to pass, each with its own message. Only the two surnames meant for the
 * certificate use this.
 */
const surname = typed(WITHOUT_SPACE, [values.CAPITALISED_WORDS_REGEX, 'The first letter should be in capital']);
/**
 * Applied to both cnrNumber and cnrOnDecree of each decree.
 */
const cnrNumber = typed(WITHOUT_SPACE, ofLength(16, 'CNR Number should be of 16 characters'));
const registrationNumber = typed(WITHOUT_SPACE, ofLength(21, 'Registration Number should be of 21 characters'));
/**
 * Accepts the same texts as registrationNumber; only the message differs, so that it names the
 * number the applicant was asked for.
 */
const acknowledgementNumber = typed(WITHOUT_SPACE, ofLength(21, 'Acknowledgement Number should be of 21 characters'));
/**
 * One character longer than the two numbers above, so neither of them can stand in for it.
 */
const terminationNumber = typed(WITHOUT_SPACE, ofLength(22, 'This should be of 22 characters'));
/**
 * DIGITS governs the characters and ofLength their count: '98765' fails for its 5 characters,
 * while an empty text passes because typed() skips it.
 */
const mobileNumber = typed(DIGITS, ofLength(10, 'Mobile Number must be of 10 digits'));
const pinCode = typed(DIGITS, ofLength(6, 'PIN Code must be of 6 digits'));
/**
 * Takes only the pattern from zod: z.email() itself would refuse the empty text that an emptied
 * field leaves.
 */
const email = typed([z.regexes.email, 'Please enter a valid email']);

/**
 * An age of exactly 18 passes, 17 does not. Unlike typed(), this makes no exception for an empty
 * text, which goes to calculateAge like any other.
 */
const adult = z.string().refine((date) => calculateAge(date).year >= 18, 'Age should be 18 years or older');
/**
 * For boxes without which the form cannot go on: the variant's two consents and
 * polyandryCustomsGoverningCheckbox.
 */
const mustBeTicked = tick('Checkbox is required');

/**
 * The base of most lists below. Whatever is added here must have the same groups of ids, from
 * identity to guardians, as the lists read them without a check.
 */
const spouses = [wifeIds, husbandIds, wivesIds];
/**
 * Parents and guardians of each, so 3 spouses give 6 families.
 */
const families = spouses.flatMap(({ parents, guardians }) => [parents, guardians]);
/**
 * Present and permanent addresses of the 3 spouses make 6, those of the 6 families another 6: 12
 * in all. The list for pinCode adds the two wedding places and comes to 14.
 */
const addresses = [
  ...spouses.flatMap(({ present, permanent }) => [present, permanent]),
  ...families.map(({ address }) => address),
];
const statuses = [wifeStatusIds, husbandStatusIds, wivesStatusIds];
/**
 * The 3 statuses and the 2 groups of reasons. All 5 need `widowed`, `divorced` and `annulled`,
 * which the lists below take from each.
 */
const ends = [...statuses, reasonIds, reasonIdsPerWife];
/**
 * A divorce and an annulment are asked about with the same ids, so 5 ends give 10 decrees, and
 * cnrNumber with cnrOnDecree makes 20 ids.
 */
const decrees = ends.flatMap(({ divorced, annulled }) => [divorced, annulled]);
/**
 * Only the values count here: whatever the keys of residencyIdsOf are, each proof gets the same
 * rules.
 */
const residencies = Object.values(residencyIdsOf);

/** What the answers of these forms may hold beyond their field's type. */
export const formats = ({ consents, formats = [] }: Variant): Formats => [
  ...formats,
  [
    startsWithoutSpace,
    [
      ...spouses.flatMap(({ identity, ageProof }) => [identity.name, ageProof.number]),
      ...spouses.flatMap(({ parents, guardians }) => [parents.mother, parents.father, guardians.name]),
      ...addresses.flatMap(({ fullAddress, landmark }) => [fullAddress, landmark]),
      ...decrees.flatMap((decree) => [decree.caseNumber, decree.diaryNumber, decree.organizationAddress]),
      ...ends.map(({ widowed }) => widowed.number),
      ...residencies.flatMap((proof) => [proof.tenantNumber, proof.registrationNumber, proof.connectionNumber]),
      ...ids`
        wifeLiveInDeceasedRegistrationNo husbandLiveInDeceasedRegistrationNo polyandryCustomOfficiantAddress
        polyandryCoupleChildBetweenChildName`,
    ],
  ],
  [
    lettersAndDigits,
    [
      ...spouses.flatMap(({ nationality }) => [nationality.countryOfOrigin, nationality.otherReligion]),
      ...decrees.map(({ organization }) => organization),
      ...residencies.map(({ otherScheme }) => otherScheme),
      'polyandryCoupleChildBetweenChildBirthPlace',
    ],
  ],
  [surname, ids`wifeSurnameForMarriageCertificate polyandryWifeSurnameForMarriageCertificate`],
  [cnrNumber, decrees.flatMap(({ cnrNumber, cnrOnDecree }) => [cnrNumber, cnrOnDecree])],
  [acknowledgementNumber, decrees.map(({ certificateNumber }) => certificateNumber)],
  [
    registrationNumber,
    [
      ...[reasonIds, reasonIdsPerWife].flatMap(({ divorced, annulled }) => [
        divorced.certificateNumber,
        annulled.certificateNumber,
      ]),
      ...spouses.map(({ parents }) => parents.certificate),
      wivesIds.guardians.certificate,
      ...ids`wifeLiveInDeceasedLiveInRegistrationNumber husbandLiveInDeceasedLiveInRegistrationNumber`,
    ],
  ],
  [
    terminationNumber,
    ids`wifeTerminationNumber husbandTerminationNumber polyandryWivesDetails.polyandryWifeTerminationNumber`,
  ],
  [
    mobileNumber,
    [
      ...spouses.flatMap(({ mobileNumber, otherNumber }) => [mobileNumber, otherNumber]),
      ...families.map(({ mobileNumber }) => mobileNumber),
      ...ids`
        customReligiousLeaderNumber polyandryCustomReligiousLeaderNumber customOfficiantNumber
        polyandryCustomOfficiantNumber witnessOneMobileNumber witnessTwoMobileNumber`,
    ],
  ],
  [pinCode, [...addresses, placeIds.address, wivesPlaceIds.address].map(({ pinCode }) => pinCode)],
  [
    email,
    [
      ...[...spouses, ...families].map(({ email }) => email),
      ...ids`
        customReligiousLeaderEmail polyandryCustomReligiousLeaderEmail customOfficiantEmail
        polyandryCustomOfficiantEmail`,
    ],
  ],

  [adult, ids`wifeBirthDate polyandryWifeBirthDate`],
  [beforeCode, [reasonIdsPerWife.divorced.date, reasonIdsPerWife.annulled.date]],
  // E-KYC leaves an empty text here, or the date as it came.
  [z.string(), ids`husbandBirthDate witnessOneBirthDate witnessTwoBirthDate`],
  [
    photo,
    ids`
      wifePhoto husbandPhoto polyandryHusbandPhoto polyandryWifePhoto weddingCouplePhoto polyandryWeddingCouplePhoto`,
  ],
  [z.number(), [wivesStatusIds.divorced.caseType, wivesStatusIds.annulled.caseType]],
  [mustBeTicked, [consents.wife, consents.wives, 'polyandryCustomsGoverningCheckbox']],
  [
    z.any(),
    ids`
      marriageResidentWifeCategory polyandryMarriageResidentCategory polyandryWifePermanentAddressSameAsPresent`,
  ],

  // Answers that stored applications may still hold although no field asks for them.
  [
    values.option,
    ids`
      wifeWhetherResidingWithinVd husbandWhetherResidingWithinVd areThereMultipleSpouse statusOfMultipleMarriage
      marriageSelectPermanentResidencyHusbandProofOfScheme wifeNullitySelection
      polyandryWivesDetails.polyandryWifeWhetherResidingWithinVd
      polyandryWivesDetails.polyandryWifeMaritalRelationStatusAtMarriage
      polyandryWivesDetails.polyandryWifeDivorceeSupremeCourtNameSelection
      polyandryWivesDetails.polyandryHolyUnionCeremonySelection`,
  ],
  [
    values.file,
    ids`
      marriageUploadPermanentEmployeeStateWifeProof marriageUploadPermanentEmployeeCentralWifeProof
      marriageUploadPermanentResidencyWifeProofOfScheme husbandResidencyBeneficiaryCard
      polyandryWivesDetails.polyandryWifeUploadValidVisa
      polyandryWivesDetails.polyandrySaptapadiSelfDeclarationDocument
      polyandryWivesDetails.polyandryHolyUnionCeremonyCertificate`,
  ],
  [z.string(), ids`multipleMarriageActName marriageRegistrationType`],
  [z.number(), ids`husbandResidencyBeneficiaryNumber`],
  [values.dateTimeText, ids`marriageSolemnizedDate`],
  [mustBeTicked, ids`marriageResidentCheckBoxHusband`],
  [z.any(), ids`polyandryWivesDetails.polyandryCustomOfficiantSubheading`],
];

/** What can be wrong with a registration, by the value that travels. */

/** What can be wrong with the parties to a marriage, whenever it was made. */
const PARTIES = {
  manUnderTwentyOne: 'The man has not completed the age of twenty-one years.',
  womanUnderEighteen: 'The woman has not completed the age of eighteen years.',
  prohibitedRelationshipCustom:
    'The parties are within the degrees of prohibited relationship, and no custom or usage governing the parties to the marriage permits marriage between them.',
  prohibitedRelationshipPublicPolicy:
    'The parties are within the degrees of prohibited relationship, even if permitted, such a marriage is against public policy and morality.',
};
/**
 * Used by both marriage lists under the key `liveInRelationship`, so a change of wording reaches
 * both, as number 12 in one and number 7 in the other.
 */
const LIVE_IN =
  'Either party is in a live-in relationship with a third party or with each other and has not terminated the said relationship.';
/**
 * Shared by `MEMORANDUM` and `DECREE`, which keeps the text for `forgedDocument` the same in each
 * list that spreads either of them.
 */
const FORGED = 'A forged or fabricated document has been delivered.';
/**
 * Closes three of the lists below. It carries no numbers because its place differs:
 * `forgedDocument` comes out as 14, 9 and 3 in the marriage, earlier marriage and acknowledgement
 * lists.
 */
const MEMORANDUM = {
  falseStatementInMemorandum: 'A person has made a false statement in the memorandum.',
  forgedDocument: FORGED,
};
/**
 * Does not spread `MEMORANDUM`, because `falseStatementInMemorandum` has its own wording here even
 * though the key is the same.
 */
const DECREE = {
  noDivorceDecreeByCourt: 'A decree of divorce or nullity of marriage has not been passed by any competent Court.',
  divorceDecreePendingAppeal:
    'The decree of divorce or nullity of marriage passed by a competent Court has not become final as an appeal against the decree is pending before an appellate Court.',
  divorceDecreeReversedByAppellateCourt:
    'The decree of divorce or nullity of marriage passed by a competent Court has been reversed by an order of an appellate Court which has become final.',
  appealTimeNotExpired:
    'The time limit prescribed for filing an appeal against the decree of divorce or nullity of marriage passed by a competent Court, or against an order passed by an appellate Court has not yet expired.',
  falseStatementInMemorandum: 'A statement has been made in the memorandum which is false.',
  forgedDocument: FORGED,
};

/**
 * Puts a running number before each text and leaves the keys alone, so `{ a: 'X', b: 'Y' }`
 * becomes `{ a: '1 - X', b: '2 - Y' }`. The number follows insertion order, which JavaScript keeps
 * for keys like these but not for integer-like ones, which it lists first. Adding a ground in the
 * middle shifts the later labels, while the values that travel stay valid. If two spreads shared a
 * key, the later text would take the earlier position.
 */
const numbered = (grounds: Record<string, string>) =>
  Object.fromEntries(Object.entries(grounds).map(([value, ground], index) => [value, `${index + 1} - ${ground}`]));

/**
 * The position of each spread sets the numbers: `PARTIES` takes 6 to 9 after the five grounds
 * above it, and `MEMORANDUM` ends the list with 13 and 14.
 */
export const marriageGrounds = numbered({
  nonRegistration: 'Non-Registration',
  spouseLiving: 'Either party has a spouse living at the time of the marriage.',
  incapableConsent:
    'At the time of the marriage, either party is incapable of giving valid consent in consequence of unsoundness of mind.',
  mentalDisorderUnfitForMarriage:
    'At the time of the marriage, either party though capable of giving valid consent, has been suffering from a mental disorder of such a kind or to such an extent so as to be unfit for marriage.',
  recurrentInsanityAttacks:
    'At the time of the marriage, either party has been subject to recurrent attacks of insanity.',
  ...PARTIES,
  marriageProhibitedByLaw: 'The marriage is prohibited under any law in force.',
  noMarriageCeremony: 'No ceremony for marriage has been performed.',
  liveInRelationship: LIVE_IN,
  ...MEMORANDUM,
});

/**
 * Two grounds of its own come first, so the shared `PARTIES` start at 3 here instead of 6. The
 * same key thus shows a different number in each marriage list; only the key identifies the
 * ground.
 */
export const earlierMarriageGrounds = numbered({
  noCeremonyOrNotLivingTogether:
    'No ceremony of marriage has been performed or a ceremony of marriage was performed but the registrants have not been living together as spouses ever since.',
  polygamyNotPermitted:
    'Either party has at the time of registration more than one spouse living and, under the custom or usage of any of the parties, polygamy was not permitted at the time of the marriage.',
  ...PARTIES,
  liveInRelationship: LIVE_IN,
  ...MEMORANDUM,
});

export const acknowledgementGrounds = numbered({
  marriageNotRegistered:
    'The marriage is not registered under any statute of the Government of Bharat or of any State Government.',
  ...MEMORANDUM,
});

/**
 * The two leading grounds push the shared `DECREE` entries to 3 through 8.
 */
export const decreeGrounds = numbered({
  nonRegistration: 'Non-Registration',
  registrationOnDivorceUnderCustomaryLaw:
    'Registration is being sought on the basis of divorce/nullity of marriage sanctioned after commencement of the Code under the customary law of the parties concerned.',
  ...DECREE,
});

/**
 * Has no grounds beyond the shared ones, so `noDivorceDecreeByCourt` is number 1 here and number 3
 * in `decreeGrounds`.
 */
export const earlierDecreeGrounds = numbered(DECREE);

/**
 * Stands on its own, sharing no text with the marriage lists although some grounds are close. Its
 * keys differ too, for example `prohibitedRelationshipCustomNotPermitted` against
 * `prohibitedRelationshipCustom`, so a value from one list does not fit the other.
 */
export const liveInGrounds = numbered({
  nonRegistration: 'Non-Registration',
  prohibitedRelationshipCustomNotPermitted:
    'The partners fall within the degrees of prohibited relationship, and such relationship is not permitted under the customs and usage followed by either of the partners, if it were a marriage.',
  prohibitedRelationshipAgainstPublicPolicy:
    'The partners fall within the degrees of prohibited relationship, even if permitted, it is against public policy and morality.',
  oneOrBothPartnersAlreadyMarried: 'One or both of the partners are already married.',
  oneOrBothPartnersInLiveInWithThirdPerson:
    'One or both of the partners are already in a live-in relationship with a third person.',
  oneOrBothPartnersAreMinors: 'One or both of the partners are minor(s).',
  consentObtainedByFraudOrCoercion:
    'The consent of one of the partners was obtained by force, coercion, undue influence, misrepresentation, or fraud as to any material fact or circumstance concerning the other partner, including their identity.',
  falseStatementInLiveInRelationship:
    'The partners have made an averment in the statement of live-in relationship which is false.',
  withholdingMaterialFact:
    'The partners have withheld any material fact in the statement of live-in relationship affecting the decision of the Registrar whether to register such live-in relationship or to refuse to do so.',
});

/**
 * The numbers are typed into these texts, so a new or moved entry must be renumbered by hand.
 * Passing the record through `numbered` as it stands would give labels such as '1 - 1 - False and
 * forged document is being submitted.'
 */
export const willGrounds = {
  falseForgedDocumentSubmitted: '1 - False and forged document is being submitted.',
  registrantNotAuthorized: '2 - The Registrants other than the testator is not the authorized person to register.',
  testatorNotCapable: '3 - The testator is not capable to register a testamentary statement/document.',
  testamentaryStatementCreatedUnderDuress:
    '4  - The testamentary statement/document is being created/registered by the testator under force, coercion or misrepresentation.',
};

export const legalHeirGrounds = numbered({
  declarantUnderEighteen: 'The declarant has not completed the age of eighteen years.',
  declarantNotOfSoundMind: 'The declarant is not of sound mind.',
  falseForgedInformationProvided: 'An information provided in the application is false, forged or fabricated.',
  declarationUnderDuress: 'The declaration is done by the declarant under force, coercion, or misrepresentation.',
});

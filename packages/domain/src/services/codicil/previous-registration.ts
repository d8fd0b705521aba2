/*
 * Asks who registers the codicil and which registered will it changes, and copies that will's
 * answers into the form. The choice of party comes first: the registration number shows only once
 * there is one, and changing it clears the number and the answers that hang on it. The record
 * found by that number passes through taken, which brings ages up to date and drops what a codicil
 * doesn't ask. The mode of registration is then shown read-only, and it decides with the party
 * whether the codicil's format is asked for.
 */
import { all, has } from '../../form-kit/conditions.ts';
import { file, radio, type Subform, select, text } from '../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { registeredRecord } from '../../form-kit/registered-record.ts';
import { choice } from '../../form-kit/scope.ts';
import { withAgesOfToday } from '../../form-model/ages.ts';
import type { FormValues } from '../../form-model/types.ts';
import { isFilledIn, isUploaded } from '../will/conditions.ts';
import * as addresses from '../will/party/address-ids.ts';
import { registeringParty } from '../will/registration.ts';
import { authorisedPerson } from './authorised-person.ts';
import { isCodicilBy } from './conditions.ts';
import { photosExchanged } from './estate/index.ts';
import { executor } from './executor.ts';
import { legatees, NOT_ASKED_OF_HEADS, registeringLegatee } from './legatees.ts';

/**
 * The id is also the key under which the answer is stored: taken reads form[PARTY], and the number
 * and the mode wait for it. Its spelling has to stay the same wherever it is used.
 */
const PARTY = 'codocilDesigntatedPartyToRegister';
const NUMBER = 'codocilApplicationNumberOfPreviouslyRegisteredWill';
/** In a codicil wards are typed: it has no list of them. */
const levelsOfAddresses = Object.values(addresses).flatMap(({ ward, ...levels }) => Object.values(levels));
/**
 * Covers each choice of party but 'testator'. It opens the death certificate and, for an uploaded
 * will, the question of the codicil's format.
 */
const isCodicilByAnother = isCodicilBy('executor', 'legatee', 'other');

/** The will has both addresses of a party, who may have moved since they were the same. */
const boxes = ids`
  testatorSameAsPresentAddress executorSameAsPresentAddress authorisedPersonPermanentSamePresent
  legateeAsAPartyIndividualPermanentSamePresent`;

/** What a will asks for and a codicil doesn't. It would stay beside another person's name, or another place. */
const NOT_ASKED = [
  ...Object.values(addresses).map(({ ward }) => ward),
  ...ids`
    residentialPropertyWard commercialEstatePersonalWard commercialEstatePropritorshipWard agricultureEstateWard
    immovableOtherEstateWard`,
  ...NOT_ASKED_OF_HEADS,
  ...ids`
    testatorAadharAddress executorAadharAddress individualAadharAddress authorisedPersonAadharAddress
    legateeAsAPartyIndividualAddress legateeAsAPartyTrustAadharAddress legateeAsAPartyNgoAadharAddress
    legateeAsANonProfitAbleAadharAddress legateeAsAnInstituionAadharAddress`,
];

/** What a codicil takes over of the registered will. */
function taken(will: FormValues, form: FormValues): FormValues {
  // These fields tell withAgesOfToday where the parties' birth dates and ages are. The testator's
  // pair is added only if the testator registers: with 'executor' chosen the list has no entry for
  // testatorAge, since counting to today could give an age the testator never reached.
  const parties = [executor(), registeringLegatee(), legatees(), authorisedPerson()].flatMap(({ fields }) => fields);
  // Whoever registers it for the testator may do so after the testator's death.
  const testator = choice(form[PARTY]) === 'testator' ? [{ id: 'testatorBirthDate', age: 'testatorAge' }] : [];
  // The order matters, as later keys win over the copied will. The reviver sees every key at every
  // depth, and returning undefined deletes it: a residentialPropertyWard inside a row of a list
  // goes just as one at the top does. Going through JSON also makes a copy, so the deletions leave
  // the will itself untouched. The boxes and the recordings are different: they are written after
  // the copy as keys holding undefined, which override the will's answers. The movable estate
  // likewise replaces the copied one.
  return {
    // Lists have some of them, too.
    ...JSON.parse(JSON.stringify(withAgesOfToday(will, [...parties, ...testator])), (id, answer) =>
      NOT_ASKED.includes(id) ? undefined : answer,
    ),
    ...Object.fromEntries(boxes.map((id) => [id, undefined])),
    // The codicil has its own.
    recordVideo: undefined,
    uploadWrittenWillDocument: undefined,
    movableEstate: photosExchanged(will.movableEstate),
  };
}

/** The will that the codicil changes. */
export const previousRegistration = (): Subform => ({
  id: 'previous-registration-details',
  name: 'Previous Registration Details',
  fields: [
    select(
      PARTY,
      'Who is the designated party responsible for the registration of Codocil?',
      {
        testator: 'Testator',
        executor: 'Executor',
        legatee: 'Legatee',
        other: 'Any Other Authorized Person mentioned in the will',
      },
      {
        onChange: inTurn(
          clears(
            NUMBER,
            ...ids`
              codocilUploadDeathCertificateOfTestator registrationType codocilDetails whoIsRegisteringTheWill
              formatToRegisterCodocil`,
          ),
          resetsSubforms('details-of-decleration-for-codocil', 'details-of-witness'),
        ),
      },
    ),
    file('codocilUploadDeathCertificateOfTestator', 'Upload Death Certificate of Testator', {
      when: isCodicilByAnother,
      optional: true,
    }),
    ...registeredRecord({
      number: text(NUMBER, 'Registration Number of Previously Registered Will', {
        when: has(PARTY),
      }),
      button: 'actionButton',
      slug: 'application-for-will',
      // What was typed or copied for another address isn't part of the will's.
      replaced: () => [...boxes, ...levelsOfAddresses],
      taken,
    }),
    radio(
      'registrationType',
      'Mode of Previously Registered Will',
      {
        'filling-out-a-detailed-form': 'By filling out a detailed form',
        'uploading-a-signed-copy-of-handwritten': 'By uploading a signed copy of handwritten document of your will',
        'recording-a-self-video-stating': 'By recording a self-video stating the contents of the will',
      },
      {
        when: has(PARTY),
        disabled: true,
        onChange: clears('formatToRegisterCodocil', 'whoIsRegisteringTheWill'),
      },
    ),
    text('codocilDetails', 'Details (if any)', {
      placeholder: 'If any',
      when: isFilledIn,
      colSpan: 6,
      optional: true,
    }),
    registeringParty({ disabled: true, onChange: clears('formatToRegisterCodocil') }),
    select(
      'formatToRegisterCodocil',
      'In which format would you prefer to register the Codocil?',
      {
        'hand-written': 'By uploading a handwritten Codocil',
        'all-details': 'By entering the Codocil details online',
      },
      {
        when: all(isCodicilByAnother, isUploaded),
        onChange: clears('uploadWrittenCodocilDocument', 'provideDetailedCodocil'),
      },
    ),
  ],
});

/*
 * Builds the two opening questions: how the will is registered, and who registers it. Each answer
 * governs subforms further on, so a change resets those that depended on it. The way of
 * registering reaches further than the party does.
 */
import { type More, radio, type Subform, select } from '../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { isUploaded } from './conditions.ts';

/**
 * The subforms of every possible party, listed once because both questions reset them.
 */
const PARTIES = ids`
  testator-details present-address-of-testator permanent-address-testator designatedPartyOtherTestatorDetails
  executor-details present-address-of-executor permanent-address-executor
  legateeDetails details-of-legatees-for-filling-form
  authorized-person-details authorisedPersonPresentAddress authorisedPersonPermanentAddress`;

/**
 * The caller's settings are spread last, so a when among them would replace isUploaded.
 */
export const registeringParty = (more: More) =>
  select(
    'whoIsRegisteringTheWill',
    'Who is the designated party responsible for the registration of the will?',
    {
      testator: 'Testator',
      executor: 'Executor',
      legatee: 'Legatee',
      other: 'Any Other Authorized Person mentioned in the Will',
    },
    { when: isUploaded, ...more },
  );

/**
 * A change of the way clears the party and then resets the party subforms along with jurisdiction,
 * estates, witnesses and the video. A change of the party resets the party subforms alone.
 */
export const registration = (): Subform => ({
  id: 'registration-details',
  name: 'Registration Details',
  fields: [
    radio(
      'registrationType',
      'How would you prefer to register your will?',
      {
        'filling-out-a-detailed-form': 'By filling out a detailed form',
        'uploading-a-signed-copy-of-handwritten':
          'By Uploading a handwritten or typed will signed by the testator and witnessed by two witnesses',
        'recording-a-self-video-stating': 'By recording a self-video stating the contents of the will',
      },
      {
        onChange: inTurn(
          clears('whoIsRegisteringTheWill'),
          resetsSubforms(
            'jurisdiction-details',
            ...PARTIES,
            ...ids`
              details-of-immovable-estate details-of-movable-estate details-of-others-estate
              other-details recordWillVideo witnesses-details`,
          ),
        ),
      },
    ),
    registeringParty({
      needed: 'Who is the designated party responsible for the registration of the will is required',
      onChange: resetsSubforms(...PARTIES),
    }),
  ],
});

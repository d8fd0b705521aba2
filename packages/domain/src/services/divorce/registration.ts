import { all, any, has, is, not } from '../../form-kit/conditions.ts';
import { date, type Subform, select, text, YES_NO } from '../../form-kit/fields.ts';
import { clears, resetsSubforms } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { registeredRecord } from '../../form-kit/registered-record.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { marriageRegistrationFormConfig } from '../marriage/index.ts';
import { endedBeforeCode, isEndDated, isRegistered, isSingle } from './conditions.ts';

/** What is asked only about a marriage that isn't registered, or otherwise about one that is. */
const forgetsDependents = resetsSubforms('divorce-resident-of-veldoria', 'jurisdiction-details');

export const registration = (): Subform => ({
  id: 'registration-details',
  name: 'Marriage Registration Details',
  fields: [
    date('finalDateOfDecreePassed', 'Date of Dissolution or Annulment of Marriage/Date of passing of Decree', {
      needed: REQUIRED,
      onChange: [
        clears('isMarriageRegistered', 'marriageRegistrationNumberForDivorce'),
        forgetsDependents,
        resetsSubforms('decree-details', 'declaration-details'),
      ],
    }),
    select(
      'applicationSubmittedJointlyOrSingly',
      'Whether the application has been submitted jointly or singly?',
      { singly: 'Singly', jointly: 'Jointly' },
      { needed: REQUIRED, onChange: [resetsSubforms('declaration-details'), clears('whoIsApplying')] },
    ),
    select(
      'whoIsApplying',
      'Who is applying for the service',
      { wife: 'Wife Alone', husband: 'Husband Alone' },
      { when: isSingle, needed: 'Who is applying for the service is required' },
    ),
    select(
      'selectPurpose',
      'Nature of registration',
      { divorce: 'Divorce', 'nullity-of-marriage': 'Nullity of Marriage' },
      { when: has('applicationSubmittedJointlyOrSingly'), needed: 'Nature of registration is required' },
    ),
    select('isMarriageRegistered', 'Whether the Marriage is registered/Acknowledged under HVN,2024', YES_NO, {
      when: endedBeforeCode,
      needed: 'Whether the marriage is registered or acknowledged is required',
      onChange: [clears('marriageRegistrationNumberForDivorce'), forgetsDependents],
    }),
    ...registeredRecord({
      number: text(
        'marriageRegistrationNumberForDivorce',
        'Marriage Registration/Acknowledgement Number (issued under HVN,2024)',
        {
          when: all(isEndDated, any(not(endedBeforeCode), is('isMarriageRegistered', 'yes'))),
          needed: 'Marriage registration number is required',
          neededWhen: isRegistered,
          // The office was chosen for another marriage.
          onChange: resetsSubforms('jurisdiction-details'),
        },
      ),
      button: 'actionButton',
      slug: 'application-for-registration-of-marriage',
      form: marriageRegistrationFormConfig,
      // They belong to the present decree; the record's are those of an earlier one.
      except: ids`specifyCourtWhereDecreePassed divorceeModeSelection`,
    }),
  ],
});

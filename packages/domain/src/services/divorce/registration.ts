import { childrenOfMarriage } from '../../form-kit/blocks/children.ts';
import { all, any, has, is, not } from '../../form-kit/conditions.ts';
import { date, type Subform, select, text, YES_NO } from '../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../form-kit/handlers.ts';
import { registeredRecord } from '../../form-kit/registered-record.ts';
import { answersIn } from '../../form-kit/revise.ts';
import { choice } from '../../form-kit/scope.ts';
import { withAgesOfToday } from '../../form-model/ages.ts';
import type { FormValues } from '../../form-model/types.ts';
import { childrenIds } from '../marriage/children.ts';
import { endedBeforeCode, isEndDated, isRegistered, isSingle } from './conditions.ts';
import { DECREE_MODES, decreeOfCourt } from './decree.ts';
import { PARTIES, type Party, spouseIds } from './parties.ts';

/** What the record tells of a spouse, or nobody does. Of several wives it names none: who she is can be typed. */
function toldOf(party: Party, marriage: FormValues): string[] {
  const { identity, guardianType, parents, guardians, mobileNumber, present, permanent } = spouseIds[party];
  const family = [parents.mother, parents.father, parents.mobileNumber, parents.email, guardians.list];
  const isNamed = marriage[identity.name] !== undefined;
  // What was typed or copied for another place would stand beside the record's.
  const addresses = [present, permanent].flatMap((levels) => Object.values(levels));
  return [
    ...[mobileNumber, guardianType, ...family, ...addresses],
    ...(isNamed ? [identity.birthDate, identity.age] : []),
  ];
}

/** The record has both addresses of a spouse, who may have moved since they were the same. */
const boxes = PARTIES.map((party) => spouseIds[party].sameAsPresent);

/** What a divorce takes over of the registered marriage, with everybody as old as they are today. */
function taken(marriage: FormValues): FormValues {
  const spouses = PARTIES.map((party) => {
    const { birthDate, age } = spouseIds[party].identity;
    return { id: birthDate, age };
  });
  const record = withAgesOfToday(marriage, [...spouses, ...childrenOfMarriage(childrenIds)]);
  for (const id of boxes) record[id] = undefined;
  // By this id it tells, in other words, how its own papers were proven.
  if (!(choice(record.divorceeModeSelection)! in DECREE_MODES)) record.divorceeModeSelection = undefined;
  return record;
}

export function registration(): Subform {
  const [number, button] = registeredRecord({
    number: text(
      'marriageRegistrationNumberForDivorce',
      'Marriage Registration/Acknowledgement Number (issued under HVN,2024)',
      {
        when: all(isEndDated, any(not(endedBeforeCode), is('isMarriageRegistered', 'yes'))),
        needed: 'Marriage registration number is required',
        neededWhen: isRegistered,
      },
    ),
    button: 'actionButton',
    slug: 'application-for-registration-of-marriage',
    replaced: (marriage) => [
      ...PARTIES.flatMap((party) => toldOf(party, marriage)),
      ...[childrenIds.haveAny, childrenIds.list, ...boxes],
    ],
    taken,
  });
  return {
    id: 'registration-details',
    name: 'Marriage Registration Details',
    fields: [
      date('finalDateOfDecreePassed', 'Date of Dissolution or Annulment of Marriage/Date of passing of Decree', {
        onChange: inTurn(
          resetsSubforms('declaration-details'),
          clears(
            'isMarriageRegistered',
            'marriageRegistrationNumberForDivorce',
            'residentOfVeldoria',
            'formOfDivorce',
            ...answersIn(decreeOfCourt()),
          ),
        ),
      }),
      select(
        'applicationSubmittedJointlyOrSingly',
        'Whether the application has been submitted jointly or singly?',
        { singly: 'Singly', jointly: 'Jointly' },
        { onChange: inTurn(resetsSubforms('declaration-details'), clears('whoIsApplying')) },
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
        // What was fetched goes with the number.
        onChange: inTurn(clears(number!.id), number!.onChange),
      }),
      number!,
      button!,
    ],
  };
}

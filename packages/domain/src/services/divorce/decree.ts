/*
 * Asks how the marriage ended, by a decree or by customary law, and demands the details of the way
 * that was chosen. decreeOfCourt builds the court and its case with caseOfAnyCourt, decree() joins
 * these with the appeal and the customary fields, and asksOfDecree picks from the finished subform
 * by id what must be answered. The date on which the marriage ended steers all of it: before the
 * Code the form of divorce is asked, under the Code a decree is taken for granted.
 */
import { COURTS } from '../../form-kit/blocks/court.ts';
import { all, always, any, is, not } from '../../form-kit/conditions.ts';
import { date, type Field, file, heading, type Subform, select, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { alike, amend, answersIn, clearsDownTo } from '../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../form-kit/rules.ts';
import { appeal, asksOfAppeal } from './appeal.ts';
import { endedBeforeCode, endedUnderCode, hasDatedDecree, hasDecree, isEndDated } from './conditions.ts';
import { caseOfAnyCourt } from './court-case.ts';

/**
 * Looks at the answer alone. An answer can outlive a change of the date, so the fields that use it
 * add the period themselves.
 */
const isCustomary = is('formOfDivorce', 'marriage-has-been-dissolved');
/**
 * What is demanded of a case told by hand and of a case of the Supreme Court alike.
 */
const CASE = ids`caseNo caseYear uploadDecree`;

/**
 * The order matters: caseOfAnyCourt takes the first option for a case found by number and the
 * second for one told by hand.
 */
export const DECREE_MODES = {
  'providing-cnr-diary-number': 'By providing CNR/Diary Number ',
  'providing-decree-details': 'By providing all details of Decree of Divorce or Nullity of Marriage',
};

/** The court that passed the decree, and its case. */
export function decreeOfCourt(): Field[] {
  // As with the appeal, the mode gets its condition from caseOfAnyCourt. The court question is
  // shown with hasDecree but needed with hasDatedDecree, so a decree chosen before the date was
  // removed doesn't demand a court.
  const fields = caseOfAnyCourt(
    select('specifyCourtWhereDecreePassed', 'Specify the court where the Decree has been passed', COURTS, {
      when: hasDecree,
      needed: 'Specify the court where the decree has been passed is required',
      neededWhen: hasDatedDecree,
    }),
    select('divorceeModeSelection', 'Select the mode to provide Decree details', DECREE_MODES, {
      needed: 'Select the mode to provide decree details is required',
    }),
    {
      cnrNumber: 'cnrNumberApi',
      highCourtButton: 'divorceCnrHighCourtNumberActionButton',
      districtCourtButton: 'divorceCnrDistrictCourtNumberActionButton',
      courtAddress: 'cnrDiaryDivorceCourtAddress',
      filingDate: 'cnrDiaryDivorceFilingDate',
      caseType: 'cnrDiaryDivorceCaseType',
      caseStatus: 'cnrDiaryDivorceCaseStatus',
      objection: 'cnrDiaryDivorceObjection',
      finalOrder: 'cnrDiaryDivorceFinalOrderFile',
      state: 'divorceNullityStateSelection',
      district: 'divorceNullityDistrictSelection',
      complex: 'divorceNullityDistrictComplexName',
      establishment: 'divorceNullityDistrictEstablishmentName',
      districtCourt: 'divorceNullityDistrictCourtNameSelection',
      highCourt: 'divorceNullityHighCourtNameSelection',
      supremeCourt: 'divorceNullitySupremeCourtName',
      caseNumber: 'caseNo',
      caseYear: 'caseYear',
      diaryNumber: 'diaryNumber',
      cnrOnDecree: 'cnrNumber',
      upload: 'uploadDecree',
    },
  );
  // Laid over the six fields that describe a case found by its number, which may all stay empty.
  const found = { optional: true };
  // The entry for uploadDecree replaces the one that alike(CASE) has just made, because a later
  // key wins as a whole; that is why it repeats neededWhen. Its condition shows the upload with
  // any decree, even one told by its CNR number. There it may stay empty, since asksOfDecree
  // demands it only for a case told by hand or one of the Supreme Court.
  const revised = amend(fields, {
    cnrDiaryDivorceCourtAddress: found,
    cnrDiaryDivorceFilingDate: found,
    cnrDiaryDivorceCaseType: { ...found, placeholder: 'Case type-id' },
    cnrDiaryDivorceCaseStatus: found,
    cnrDiaryDivorceObjection: found,
    cnrDiaryDivorceFinalOrderFile: found,
    divorceNullityStateSelection: { name: 'State where the Decree passed' },
    divorceNullityDistrictSelection: { name: 'District where the Decree passed' },
    ...alike(CASE, { neededWhen: always }),
    uploadDecree: { when: hasDecree, neededWhen: always },
  });
  // Another court or another mode takes the answers about the case along, so that nothing of the
  // former case is left under the new one.
  return clearsDownTo(revised, {
    specifyCourtWhereDecreePassed: 'uploadDecree',
    divorceeModeSelection: 'uploadDecree',
  });
}

/** How the marriage ended. */
export function decree(): Subform {
  // Kept in a variable because it is needed twice: for the fields, and for the ids that a change
  // of the form of divorce clears.
  const ofCourt = decreeOfCourt();
  // Under the Code these fields are hidden even if 'marriage-has-been-dissolved' is still stored.
  // Without a date they remain visible, because not(endedUnderCode) holds there, too.
  const ofCustomaryLaw = {
    when: all(not(endedUnderCode), isCustomary),
    neededWhen: isCustomary,
  };
  const customaryLaw = [
    heading('nullifiedThroughCustomaryLaws', 'Details of Marriage Dissolved or Nullified through Customary Laws', {
      ...ofCustomaryLaw,
      optional: false,
    }),
    text('marriageDissolvedOrganizationName', 'Name of the organization that Dissolved or Nullified the Marriage', {
      ...ofCustomaryLaw,
      inputType: 'text',
      needed: 'Name of the organization is required',
    }),
    text(
      'marriageDissolvedOrganizationAddress',
      'Address of the organization that Dissolved or Nullified the Marriage',
      { ...ofCustomaryLaw, needed: 'Address of the organization is required' },
    ),
    file('marriageDissolvedUploadProof', 'Proof of Dissolution of Marriage or Nullification of Marriage', {
      ...ofCustomaryLaw,
      needed: 'Proof of dissolution of marriage is required',
    }),
  ];
  // The final date needs the day on which the marriage ended, and then a decree or a day not
  // before the Code. An end on 2020-03-02 by customary law hides it, the same day with a decree
  // shows it, and 2026-03-02 shows it without asking for the form of divorce.
  return {
    id: 'decree-details',
    name: 'Information related to the Decree',
    fields: [
      select(
        'formOfDivorce',
        'Form of Divorce or Nullity of Marriage',
        {
          'decree-has-been-passed': 'Decree of Divorce or Nullity of Marriage has been passed',
          'marriage-has-been-dissolved': 'Marriage has been dissolved or annulled through customary Laws',
        },
        {
          when: endedBeforeCode,
          needed: 'Form of divorce or nullity of marriage is required',
          onChange: clears(...answersIn([...ofCourt, ...customaryLaw])),
        },
      ),
      heading('detailsOfNullityOfMarriage', 'Details of Decree of Divorce or Nullity of Marriage', {
        when: hasDecree,
        optional: false,
      }),
      ...ofCourt,
      ...appeal(),
      ...customaryLaw,
      date('dateOnWhichDecreeBecameFinal', 'Date on which the Decree became final', {
        when: all(isEndDated, any(not(endedBeforeCode), hasDecree)),
        needed: 'Date on which the decree became final',
        neededWhen: hasDecree,
      }),
    ],
  };
}

/** A case that is told by hand is demanded whatever the court, and one of the Supreme Court however it is told. */
export function asksOfDecree(): Rule[] {
  // Taken from the whole subform, so the fields of the appeal can be picked by id as well.
  const { fields } = decree();
  // appealAgainstDecree is demanded here because asksOfAppeal starts only after it was answered
  // with yes. The Supreme Court needs a rule of its own: it has no mode question, so the rule for
  // cases told by hand would never reach it.
  return [
    demands(fields, ids`formOfDivorce specifyCourtWhereDecreePassed appealAgainstDecree`),
    demands(fields, ids`divorceeModeSelection cnrNumberApi`),
    given(
      is('divorceeModeSelection', 'providing-decree-details'),
      demands(fields, [
        ...ids`
          divorceNullityStateSelection divorceNullityDistrictSelection divorceNullityDistrictComplexName
          divorceNullityDistrictEstablishmentName divorceNullityDistrictCourtNameSelection
          divorceNullityHighCourtNameSelection`,
        ...CASE,
      ]),
    ),
    given(
      is('specifyCourtWhereDecreePassed', 'supreme-court'),
      demands(fields, ['divorceNullitySupremeCourtName', ...CASE]),
    ),
    ...asksOfAppeal(),
    demands(
      fields,
      ids`
        marriageDissolvedOrganizationName marriageDissolvedOrganizationAddress marriageDissolvedUploadProof
        dateOnWhichDecreeBecameFinal`,
    ),
  ];
}

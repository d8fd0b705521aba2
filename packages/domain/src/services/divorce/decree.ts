import { COURTS } from '../../form-kit/blocks/court.ts';
import { all, any, chosenIn, not } from '../../form-kit/conditions.ts';
import { date, type Field, file, heading, type Subform, select, text } from '../../form-kit/fields.ts';
import { amend, cascade, onlyWhen } from '../../form-kit/revise.ts';
import { appeal } from './appeal.ts';
import { endedBeforeCode, hasDecree, isEndDated } from './conditions.ts';
import { caseOfAnyCourt } from './court-case.ts';

/** The court that passed the decree, and its case. */
function decreeOfCourt(): Field[] {
  const fields = caseOfAnyCourt(
    select('specifyCourtWhereDecreePassed', 'Specify the court where the Decree has been passed', COURTS, {
      when: hasDecree,
      needed: 'Specify the court where the decree has been passed is required',
    }),
    select(
      'divorceeModeSelection',
      'Select the mode to provide Decree details',
      {
        'providing-cnr-diary-number': 'By providing CNR/Diary Number ',
        'providing-decree-details': 'By providing all details of Decree of Divorce or Nullity of Marriage',
      },
      { needed: 'Select the mode to provide decree details is required' },
    ),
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
  const found = { optional: true };
  const revised = amend(fields, {
    cnrDiaryDivorceCourtAddress: found,
    cnrDiaryDivorceFilingDate: found,
    cnrDiaryDivorceCaseType: { ...found, placeholder: 'Case type-id' },
    cnrDiaryDivorceCaseStatus: found,
    cnrDiaryDivorceObjection: found,
    cnrDiaryDivorceFinalOrderFile: found,
    divorceNullityStateSelection: { name: 'State where the Decree passed' },
    divorceNullityDistrictSelection: { name: 'District where the Decree passed' },
    // Asked for in any case, but the register of the court has the decree of a case that is found there.
    uploadDecree: ({ when }) => ({ when: hasDecree, neededWhen: when }),
  });
  return cascade(['specifyCourtWhereDecreePassed', 'divorceeModeSelection'], revised);
}

/** How the marriage ended. */
export function decree(): Subform {
  const way = select(
    'formOfDivorce',
    'Form of Divorce or Nullity of Marriage',
    {
      'decree-has-been-passed': 'Decree of Divorce or Nullity of Marriage has been passed',
      'marriage-has-been-dissolved': 'Marriage has been dissolved or annulled through customary Laws',
    },
    { when: endedBeforeCode, needed: 'Form of divorce or nullity of marriage is required' },
  );
  const [, isCustomary] = chosenIn(way);
  const customaryLaw = [
    heading('nullifiedThroughCustomaryLaws', 'Details of Marriage Dissolved or Nullified through Customary Laws', {
      optional: false,
    }),
    text('marriageDissolvedOrganizationName', 'Name of the organization that Dissolved or Nullified the Marriage', {
      inputType: 'text',
      needed: 'Name of the organization is required',
    }),
    text(
      'marriageDissolvedOrganizationAddress',
      'Address of the organization that Dissolved or Nullified the Marriage',
      { needed: 'Address of the organization is required' },
    ),
    file('marriageDissolvedUploadProof', 'Proof of Dissolution of Marriage or Nullification of Marriage', {
      needed: 'Proof of dissolution of marriage is required',
    }),
  ];
  return {
    id: 'decree-details',
    name: 'Information related to the Decree',
    fields: cascade(
      [way.id],
      [
        way,
        heading('detailsOfNullityOfMarriage', 'Details of Decree of Divorce or Nullity of Marriage', {
          when: hasDecree,
          optional: false,
        }),
        ...decreeOfCourt(),
        ...appeal(),
        ...onlyWhen(isCustomary, customaryLaw),
        date('dateOnWhichDecreeBecameFinal', 'Date on which the Decree became final', {
          when: all(isEndDated, any(not(endedBeforeCode), hasDecree)),
          needed: 'Date on which the decree became final',
          neededWhen: hasDecree,
        }),
      ],
    ),
  };
}

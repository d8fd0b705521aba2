import { COURTS } from '../../form-kit/blocks/court.ts';
import { branches } from '../../form-kit/branches.ts';
import { any, chosenIn } from '../../form-kit/conditions.ts';
import { type Field, heading, select, text } from '../../form-kit/fields.ts';
import { amend, cascade } from '../../form-kit/revise.ts';
import { hasDecree } from './conditions.ts';
import { caseOfAnyCourt, courtCase } from './court-case.ts';

/** The case that the decree decided. */
function originalPetition(): Field[] {
  const fields = caseOfAnyCourt(
    select(
      'specifyCourtWhereAppealDecreePassed',
      'Specify the court where the Original Petition has been passed',
      COURTS,
      { needed: 'Specify the court where the original petition has been passed is required' },
    ),
    select(
      'divorceeAppealModeSelection',
      'Select the mode to provide Appeal Details',
      {
        'providing-cnr-diary-number': 'By providing CNR/Diary Number ',
        'providing-appeal-details': 'By providing all details of Appeal',
      },
      { needed: 'Select the mode to provide appeal details is required' },
    ),
    {
      cnrNumber: 'cnrAppealNumberDivorcee',
      highCourtButton: 'divorceAppealHighCourtNumberActionButton',
      districtCourtButton: 'divorceAppealDistrictCourtNumberActionButton',
      courtAddress: 'cnrAppealDivorceCourtAddress',
      filingDate: 'cnrAppealDivorceFilingDate',
      caseType: 'cnrAppealDivorceCaseType',
      caseStatus: 'cnrAppealDivorceCaseStatus',
      objection: 'cnrAppealDivorceObjection',
      finalOrder: 'cnrAppealDivorceFinalOrderFile',
      state: 'appealFiledStateSelection',
      district: 'appealFiledDistrictSelection',
      complex: 'appealFiledDistrictComplexName',
      establishment: 'appealFiledDistrictEstablishmentName',
      districtCourt: 'appealFiledDistrictCourtNameSelection',
      highCourt: 'appealFiledHighCourtNameSelection',
      supremeCourt: 'appealFiledSupremeCourtName',
      caseNumber: 'appealCaseNumberOfPetition',
      caseYear: 'appealFiledCaseYear',
      diaryNumber: 'appealFiledDiaryNumber',
      cnrOnDecree: 'appealFiledCnrNumber',
      upload: 'appealFiledUploadFinalOrder',
    },
  );
  const revised = amend(fields, {
    cnrAppealNumberDivorcee: { needed: 'CNR number is required' },
    cnrAppealDivorceCaseType: { placeholder: 'Case type-id' },
    cnrAppealDivorceObjection: { placeholder: 'Onjection Stauts' },
    appealFiledDistrictComplexName: { name: 'Complex' },
    appealFiledDistrictEstablishmentName: { name: 'Establishment' },
    appealFiledDistrictCourtNameSelection: { name: 'District Court' },
    appealFiledHighCourtNameSelection: { name: 'High Court' },
    appealCaseNumberOfPetition: {
      name: 'Original Case Number of Petition filed in any court',
      placeholder: 'Original Case No of Petition filed in any court',
    },
    appealFiledDiaryNumber: { placeholder: 'Diary number' },
    appealFiledUploadFinalOrder: { name: 'Upload Final Order', needed: 'Final order file is required' },
  });
  const withCaseNumber = revised.flatMap((each) =>
    each.id === 'appealFiledCaseYear'
      ? [each, text('appealFiledCaseNo', 'Case Number', { colSpan: 6, when: each.when })]
      : each,
  );
  return cascade(['divorceeAppealModeSelection'], withCaseNumber);
}

/** The appeal itself. */
function petitionForAppeal(): Field[] {
  const whichCourt = select(
    'whereHasPetitionForAppealFiled',
    'Where has the petition for appeal been filed?',
    { highCourt: 'High Court', supremeCourt: 'Supreme Court' },
    { needed: 'Where has the petition for appeal been filed is required' },
  );
  const [isHighCourt, isSupremeCourt] = chosenIn(whichCourt);
  const mode = select(
    'selectModeForPetitionDetails',
    'Select the mode to provide Petition Details',
    { 'cnr-number': 'By Providing CNR Number', 'all-details': 'By Providing all details of Petition' },
    { when: isHighCourt, needed: 'Select mode for petition details is required' },
  );
  const [byNumber, byHand] = chosenIn(mode);
  const ofHighCourt = courtCase({
    ids: {
      cnrNumber: 'cnrPetetionCourtNumberDivorcee',
      highCourtButton: 'divorcePetetionlHighCourtNumberActionButton',
      courtAddress: 'cnrPetetionCourtDivorceCourtAddress',
      filingDate: 'cnrPetetionCourtDivorceFilingDate',
      caseType: 'cnrPetetionCourtDivorceCaseType',
      caseStatus: 'cnrPetetionCourtDivorceCaseStatus',
      objection: 'cnrPetetionCourtDivorceObjection',
      finalOrder: 'cnrPetetionCourtDivorceFinalOrderFile',
      state: 'petetionHighCourtStateSelection',
      highCourt: 'petetionHighCourtNameSelection',
      caseNumber: 'highCourtCaseNumber',
      cnrOnDecree: 'highCourtCnrNumber',
    },
    isHighCourt,
    byNumber,
    byHand,
  });
  const ofSupremeCourt = courtCase({
    ids: {
      supremeCourt: 'petetionSupremeCourtNameSelection',
      caseNumber: 'supremeCourtCaseNumber',
      diaryNumber: 'supremeCourtDiaryNumber',
      upload: 'supremeCourtUploadFinalOrder',
    },
    isSupremeCourt,
  });
  const placeholder = 'Case Number of the appeal or petition';
  const fields = amend([...ofHighCourt, ...ofSupremeCourt], {
    petetionHighCourtNameSelection: { name: 'High Court' },
    highCourtCaseNumber: { name: 'Case Number of the appeal or petition filed in the High Court', placeholder },
    petetionSupremeCourtNameSelection: { optional: true },
    supremeCourtCaseNumber: { name: 'Case Number of the appeal or petition filed in the Supreme Court', placeholder },
    // Serves both courts.
    supremeCourtUploadFinalOrder: {
      name: 'Upload the final order',
      when: any(isSupremeCourt, byHand),
      needed: 'Final order file is required',
      neededWhen: isSupremeCourt,
    },
  });
  return cascade(
    [whichCourt.id, mode.id],
    [
      whichCourt,
      mode,
      heading('highCourtPetitionHeading', 'Details of Petition filed at High Court', {
        when: isHighCourt,
        optional: false,
      }),
      heading('supremeCourtPetitionHeading', 'Details of Petition filed at Supreme Court', {
        when: isSupremeCourt,
        optional: false,
      }),
      ...fields,
    ],
  );
}

/** Whether the decree was appealed against, and how. */
export const appeal = (): Field[] =>
  branches(
    'appealAgainstDecree',
    'Whether an appeal against the decree was filed?',
    {
      yes: [
        'Yes',
        heading('originalPetitionDetailsHeading', 'Original Petition Details', { optional: false }),
        ...cascade(['specifyCourtWhereAppealDecreePassed'], [...originalPetition(), ...petitionForAppeal()]),
      ],
      no: ['No'],
    },
    { when: hasDecree, needed: 'Whether an appeal against the decree was filed is required' },
  );

/*
 * Builds the questions about an appeal against the decree, and the rules that say which of them
 * must be answered. The yes/no question opens two blocks: the case that led to the decree, made
 * with caseOfAnyCourt, and the petition for appeal, made with courtCase once for each of its two
 * courts. The form and the rules each build the fields anew, so they share no state, but both
 * split off the first field of originalPetition and so rely on the court question standing there.
 * The handlers on the questions clear answers further down by id, so a renamed or added field has
 * to be followed up in those lists.
 */
import { COURTS } from '../../form-kit/blocks/court.ts';
import { all, any, chosenIn, is, not } from '../../form-kit/conditions.ts';
import { type Field, heading, select, text, YES_NO } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { amend, answersIn, clearsDownTo } from '../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../form-kit/rules.ts';
import { hasDatedDecree, hasDecree } from './conditions.ts';
import { caseOfAnyCourt, courtCase } from './court-case.ts';

/**
 * Gates both questions about a court, the heading of the original petition and the whole rule of
 * asksOfAppeal.
 */
const isAppealed = is('appealAgainstDecree', 'yes');

/** What is told of the appeal itself. Stored applications may hold answers that no field asks for any more. */
const PETITION = ids`
  cnrPetetionCourtNumberDivorcee diaryPetetionCourtNumberDivorcee
  cnrPetetionCourtDivorceCourtAddress cnrPetetionCourtDivorceFilingDate cnrPetetionCourtDivorceCaseType
  cnrPetetionCourtDivorceCaseStatus cnrPetetionCourtDivorceObjection cnrPetetionCourtDivorceFinalOrderFile
  petetionHighCourtStateSelection petetionHighCourtNameSelection highCourtCaseNumber highCourtCnrNumber
  highCourtUploadFinalOrder supremeCourtCaseNumber supremeCourtDiaryNumber supremeCourtUploadFinalOrder`;

/** The case that the decree decided. */
function originalPetition(): Field[] {
  // The result begins with the court question, then the mode, then the fields of the case. The
  // mode has no condition here because caseOfAnyCourt sets one: it is shown for a district court
  // or a high court. The last argument maps the role of a field to the id under which this form
  // keeps its answer.
  const fields = caseOfAnyCourt(
    select(
      'specifyCourtWhereAppealDecreePassed',
      'Specify the court where the Original Petition has been passed',
      COURTS,
      { when: isAppealed, needed: 'Specify the court where the original petition has been passed is required' },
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
  // The keys here are field ids, unlike in courtCase, which amends by role with the help of its
  // ids. This pass comes second, so its names and placeholders are laid over those that courtCase
  // has given.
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
  // Puts one more text field right behind the case year and lends it the year's condition, so the
  // two are shown and hidden together. The pair is flattened into the list, and the other fields
  // pass unchanged. The added field has no text for a missing answer.
  const withCaseNumber = revised.flatMap((each) =>
    each.id === 'appealFiledCaseYear'
      ? [each, text('appealFiledCaseNo', 'Case Number', { colSpan: 6, when: each.when })]
      : each,
  );
  // Receives the list with the added case number, not the one before it. The court question isn't
  // named because appeal() gives it a handler of its own, which has to reach beyond this list into
  // the petition for appeal.
  return clearsDownTo(withCaseNumber, { divorceeAppealModeSelection: 'appealFiledUploadFinalOrder' });
}

/** The appeal itself. */
function petitionForAppeal(): Field[] {
  // The mode is cleared together with the petition, since it is asked for a high court and means
  // nothing once the Supreme Court is chosen.
  const whichCourt = select(
    'whereHasPetitionForAppealFiled',
    'Where has the petition for appeal been filed?',
    { highCourt: 'High Court', supremeCourt: 'Supreme Court' },
    {
      when: isAppealed,
      needed: 'Where has the petition for appeal been filed is required',
      onChange: clears('selectModeForPetitionDetails', ...PETITION),
    },
  );
  // The conditions are named by position, in the order of the options: highCourt, then
  // supremeCourt. Whoever reorders the options must reorder these names, or each court shows the
  // fields of the other.
  const [isHighCourt, isSupremeCourt] = chosenIn(whichCourt);
  // Asked for a high court alone. The Supreme Court's petition has no mode, and its fields follow
  // directly from the choice of the court.
  const mode = select(
    'selectModeForPetitionDetails',
    'Select the mode to provide Petition Details',
    { 'cnr-number': 'By Providing CNR Number', 'all-details': 'By Providing all details of Petition' },
    {
      when: isHighCourt,
      needed: 'Select mode for petition details is required',
      onChange: clears(...PETITION),
    },
  );
  // By position again: 'cnr-number' comes first, 'all-details' second.
  const [byNumber, byHand] = chosenIn(mode);
  // The two courts keep their answers under different ids, so courtCase is called once for each,
  // where caseOfAnyCourt would take a single map for all courts. No upload is named here, because
  // a high court's petition borrows the field of the Supreme Court below. The district court stays
  // at the default of courtCase, never.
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
  // Without byHand, courtCase falls back to never, so nothing here waits for a mode.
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
  // The upload widens its condition to a high court told by hand, but is needed for the Supreme
  // Court alone. With 'highCourt' and 'all-details' it is shown and may stay empty; with
  // 'highCourt' and 'cnr-number' it is hidden; with 'supremeCourt' it is shown and needed.
  return [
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
    ...amend([...ofHighCourt, ...ofSupremeCourt], {
      petetionHighCourtNameSelection: { name: 'High Court' },
      highCourtCaseNumber: { name: 'Case Number of the appeal or petition filed in the High Court', placeholder },
      petetionSupremeCourtNameSelection: { optional: true },
      supremeCourtCaseNumber: {
        name: 'Case Number of the appeal or petition filed in the Supreme Court',
        placeholder,
      },
      // Serves both courts.
      supremeCourtUploadFinalOrder: {
        name: 'Upload the final order',
        when: any(isSupremeCourt, all(isHighCourt, byHand)),
        needed: 'Final order file is required',
        neededWhen: isSupremeCourt,
      },
    }),
  ];
}

/** Whether the decree was appealed against, and how. */
export function appeal(): Field[] {
  // The court question is taken out because its handler is replaced below; what remains starts
  // with the mode.
  const [court, ...original] = originalPetition();
  // Used twice: as it stands when the court changes, and with the court question put in front when
  // the answer about the appeal itself changes.
  const toOriginal = [...answersIn(original), 'whereHasPetitionForAppealFiled', ...PETITION];
  // The first question is shown with hasDecree but needed with hasDatedDecree. If a decree was
  // chosen and the date of its passing is then removed, the question stays visible without being
  // demanded.
  return [
    select('appealAgainstDecree', 'Whether an appeal against the decree was filed?', YES_NO, {
      when: hasDecree,
      needed: 'Whether an appeal against the decree was filed is required',
      neededWhen: hasDatedDecree,
      onChange: clears('specifyCourtWhereAppealDecreePassed', ...toOriginal),
    }),
    heading('originalPetitionDetailsHeading', 'Original Petition Details', { when: isAppealed, optional: false }),
    { ...court!, onChange: clears(...toOriginal) },
    ...original,
    ...petitionForAppeal(),
  ];
}

/** Of a case that the Supreme Court decided, no details are demanded. */
export function asksOfAppeal(): Rule[] {
  // The same split as in appeal(), on a fresh list, so that the court can be demanded apart from
  // the details of its case.
  const [court, ...original] = originalPetition();
  // The petition for appeal is demanded whichever court decided the original case. With
  // 'supreme-court' the middle rule drops out and the other two remain; with 'district-court' all
  // three hold. If no appeal was filed, none does.
  return [
    given(
      isAppealed,
      demands([court!]),
      given(not(is('specifyCourtWhereAppealDecreePassed', 'supreme-court')), demands(original)),
      demands(petitionForAppeal()),
    ),
  ];
}

/*
 * Builds the information category questions for open access, one select for each service that can
 * be chosen. A select is tied to its service by a condition on the answer to
 * `selectServiceForOpenAccess`, which is asked in open-access.ts. Data flows from the service to
 * its category and from there to the report: changing a category resets the report range and the
 * chosen data fields, since both were answered for the earlier category. The reset handler is
 * exported because a change of service has to do the same.
 */
import { is } from '../../form-kit/conditions.ts';
import { select } from '../../form-kit/fields.ts';
import { resetsSubforms } from '../../form-kit/handlers.ts';

/**
 * The condition compares the stored option key and not the label people see. For example,
 * asksAbout('application-for-will') holds once that key is picked, though the list shows
 * 'Testamentary Succession - Registration of Wills'. The keys must therefore be spelled exactly as
 * in the options of openAccessSubsets; with a misspelled key the category field of that service
 * would not show.
 */
export const asksAbout = (...services: string[]) => is('selectServiceForOpenAccess', ...services);

/**
 * Both subforms come after the category in the same step, so their answers depend on it. The
 * service select in open-access.ts runs this too, after it has cleared the category answers.
 * Within the report range a narrower handler is used, which resets the data fields and leaves the
 * range alone.
 */
export const resetsReport = resetsSubforms('report-range', 'selection-data-fields');

/**
 * Each service gets a field id of its own, because option keys such as ALL, REJECTED and COMPLETED
 * recur between services and would not tell by themselves what was asked. The divorce service
 * covers two subjects, so its keys also end in _FOR_DECREE or _FOR_NULLITY. Take
 * 'application-for-will': its select shows, and picking COMPLETED puts that key under
 * informationCategoryWillServiceOpenAccess and then resets the report. The id and the option keys
 * are what answers are kept under, so changing one affects answers already given, while a label
 * can be reworded freely.
 */
const informationCategory = (id: string, service: string, subject: string, options: Record<string, string>) =>
  select(id, `Select the Information Category for ${subject}`, options, {
    when: asksAbout(service),
    colSpan: 12,
    needed: 'Field is required',
    onChange: resetsReport,
  });

/** What can be asked about each service; one of these fields shows. */
export const informationCategories = () => [
  informationCategory(
    'informationCategoryMarriageRegistrationServiceOpenAccess',
    'application-for-registration-of-marriage',
    'Registration of Marriage/Acknowledgement',
    {
      ALL: 'Total number of Application for Registration of Marriage',
      REJECTED: 'Total number of Rejection of marriage registration',
      COMPLETED: 'Total number of Marriage(s) Registered',
      ALL_BEFORE_COD:
        'Total Application for Marriage Registrations of Marriages solemnized before the Commencement of the Code',
      REJECTED_BEFORE_COD:
        'Total number of Rejection of Marriage Registrations of Marriages solemnized before the Commencement of the Code',
      COMPLETED_BEFORE_COD: 'Total Marriage Registrations of Marriages solemnized before the Commencement of the Code',
    },
  ),
  informationCategory(
    'informationCategoryMarriageAcknowledgementServiceOpenAccess',
    'acknowledgement-of-registered-marriage',
    'Registration of Marriage/Acknowledgement',
    {
      ALL: 'Total number of Application for Acknowledgement of Registered Marriage',
      REJECTED: 'Total number of Rejection of Acknowledgement of Registered Marriage',
      COMPLETED: 'Total number of Acknowledgement of Registered Marriage',
      ALL_BEFORE_COD:
        'Total Application for Acknowledgement of Registered Marriage where the marriage was solemnized/contracted before the Commencement of the Code',
      REJECTED_BEFORE_COD:
        'Total number of Rejection of Acknowledgement of Registered Marriage where the marriage was solemnized/contracted before the Commencement of the Code',
      COMPLETED_BEFORE_COD:
        'Total number of Acknowledgement of Registered Marriage where the marriage was solemnized/contracted before the Commencement of the Code',
    },
  ),
  informationCategory(
    'informationCategoryDivorceServiceOpenAccess',
    'application-for-registration-of-divorce',
    'Registration of Divorce/Nullity of Marriage',
    {
      ALL_FOR_DECREE: 'Total Number of Application for Registration of Decree of Divorce',
      COMPLETED_FOR_DECREE: 'Registration of Decree of Divorce',
      REJECTED_FOR_DECREE: 'Rejection of Registration of Decree of Divorce',
      ALL_BEFORE_COD_FOR_DECREE:
        'Total Application for registration of Decree of Divorce where the decree was passed before the Commencement of the Code',
      COMPLETED_BEFORE_COD_FOR_DECREE:
        'Registration of Decree of Divorce where the decree was passed before the Commencement of the Code',
      REJECTED_BEFORE_COD_FOR_DECREE:
        'Rejection of registration of Decree of Divorce where the decree was passed before the Commencement of the Code',
      ALL_FOR_NULLITY: 'Total Number of Application for Registration of Nullity of Marriage',
      COMPLETED_FOR_NULLITY: 'Registration of Decree of Nullity of Marriage',
      REJECTED_FOR_NULLITY: 'Rejection of Registration of Decree of Nullity of Marriage',
      ALL_BEFORE_COD_FOR_NULLITY:
        'Total Application for registration of Decree of Nullity of Marriage where the decree was passed before the Commencement of the Code',
      COMPLETED_BEFORE_COD_FOR_NULLITY:
        'Registration of Decree of Nullity of Marriage where the decree was passed before the Commencement of the Code',
      REJECTED_BEFORE_COD_FOR_NULLITY:
        'Rejection of registration of Decree of Nullity of Marriage where the decree was passed before the Commencement of the Code',
    },
  ),
  informationCategory(
    'informationCategoryLiveInServiceOpenAccess',
    'application-for-live-in-relationship',
    'Registration of Live-in Relationship',
    {
      ALL: 'Total number of Application for Registration of Live-in',
      REJECTED: 'Total number of Rejection of Live-in Registration',
      COMPLETED: 'Total number of Live-in Registration',
    },
  ),
  informationCategory(
    'informationCategoryTerminationServiceOpenAccess',
    'application-termination-of-live-in-relationship',
    'Termination of Live-in Relationship',
    {
      ALL: 'Total number of Application for Termination of Live-in',
      REJECTED: 'Total number of Rejection of Termination of Live-in Registration',
      COMPLETED: 'Total number of Registration of Termination of Live-in Registration',
    },
  ),
  informationCategory(
    'informationCategoryWillServiceOpenAccess',
    'application-for-will',
    'Testamentary Succession - Registration of Wills',
    {
      ALL: 'Total number of Application for Testamentary Succession - Registration of Wills',
      REJECTED: 'Total number of Rejection of Testamentary Succession - Registration of Wills',
      COMPLETED: 'Total number of Registration of Testamentary Succession - Registration of Wills',
    },
  ),
  informationCategory(
    'informationCategoryLegalHeirServiceOpenAccess',
    'application-for-intestate-succession',
    'Intestate Succession - Declaration of Legal Heirs',
    {
      ALL: 'Total number of Application for Intestate Succession - Declaration of Legal Heirs',
      REJECTED: 'Total number of Rejection of Intestate Succession - Declaration of Legal Heirs',
      COMPLETED: 'Total number of Registration of Intestate Succession - Declaration of Legal Heirs',
    },
  ),
];

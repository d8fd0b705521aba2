/*
 * Builds the first subform, where the request category is chosen and the question that goes with
 * it is asked. The category steers the rest of the form, so changing it clears the dependent
 * answers here and resets the subforms listed. Open and restricted access lead to the type of
 * report, whereas the two searches lead to a question about a certified copy.
 */
import { any } from '../../form-kit/conditions.ts';
import { type Subform, select, YES_NO } from '../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../form-kit/handlers.ts';
import { isOpenAccess, isRestrictedAccess, searchesLegalHeirs, searchesWill } from './conditions.ts';

/**
 * The three dependent answers are cleared by name because they sit in the same subform as the
 * category, which can't be reset without losing the choice just made. The two certified copy
 * questions have separate ids, as each governs its own upload in searches.ts: 'yes' to
 * willDoYouWantCertifiedCopy shows the testator's death certificate, and 'yes' to
 * legalHeirDoYouWantCertifiedCopy shows the declarant's.
 */
export const request = (): Subform => ({
  id: 'access-type',
  name: 'Details for Access type',
  fields: [
    select(
      'selectRequestCategory',
      'Select the Request Category',
      { openAccess: 'Open Access', restrictedAccess: 'Restricted Access' },
      {
        colSpan: 12,
        needed: 'Select the Request Category is required.',
        onChange: inTurn(
          clears('typeOfReport', 'willDoYouWantCertifiedCopy', 'legalHeirDoYouWantCertifiedCopy'),
          // Among these are the applicant's parts and all addresses, which this form does not ask for.
          resetsSubforms(
            'sub-registrar-address',
            'applicant-general-information',
            'applicant-present-address',
            'applicant-permanent-address',
            'subsets-for-open-access',
            'selection-data-fields',
            'woman-general-information',
            'woman-present-address',
            'woman-permanent-address',
            'man-general-information',
            'man-present-address',
            'man-permanent-address',
            'subsets-for-restricted-access',
            'last-testamentary-details',
            'last-testamentary-general-information',
            'last-testamentary-present-address',
            'last-testamentary-permanent-address',
            'legal-heir-details',
            'legal-heir-general-information',
            'legal-heir-present-address',
            'legal-heir-permanent-address',
            'declaration',
          ),
        ),
      },
    ),
    select(
      'typeOfReport',
      'Select the type of Report',
      {
        generateReportWithoutDSC: 'Generate report without DSC',
        obtainCertifiedExtract: 'Obtain Certified Extract',
      },
      {
        when: any(isOpenAccess, isRestrictedAccess),
        colSpan: 12,
        needed: 'Select the Type of Report is required for the chosen Request Category.',
      },
    ),
    select('willDoYouWantCertifiedCopy', 'Do you want Certified Copy', YES_NO, {
      when: searchesWill,
      colSpan: 12,
      optional: true,
      needed: 'Select whether you want a Certified Copy for the Last Testamentary Document.',
    }),
    select('legalHeirDoYouWantCertifiedCopy', 'Do you want Certified Copy', YES_NO, {
      when: searchesLegalHeirs,
      colSpan: 12,
      optional: true,
      needed: 'Select whether you want a Certified Copy for the Legal Heir Declaration.',
    }),
  ],
});

/*
 * Declares two lookups of a court case by its CNR number, one for high courts and one for district
 * courts. Both use the same definition, so a change to it reaches both.
 */
import { z } from 'zod';
import { get, ok, router } from './builder.ts';
import { uploadedFileSchema } from './file.ts';

/**
 * The number must be exactly 16 characters long, but the schema does not check that they are
 * digits.
 */
const caseByNumber = () => ({
  pathParams: z.object({ cnrNumber: z.string().length(16) }),
  responses: ok(
    z.object({
      cnrDivorceCourtAddress: z.string(),
      cnrDivorceFilingDate: z.string(),
      cnrDivorceCaseType: z.number(),
      cnrDivorceCaseStatus: z.string(),
      cnrDivorceObjection: z.string(),
      cnrDivorceFinalOrderFile: uploadedFileSchema,
    }),
    400,
    500,
  ),
});

/** The courts' register of cases. */
export const eCourt = router('/e-court', {
  getHighCourtCNRDetails: get('/high-court/cnr-details/:cnrNumber', caseByNumber),
  getDistrictCourtCNRDetails: get('/district-court/cnr-details/:cnrNumber', caseByNumber),
});

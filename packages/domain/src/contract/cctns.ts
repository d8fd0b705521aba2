import { z } from 'zod';
import { get, ok, router } from './builder.ts';

/** The police's records of tenants. */
export const cctns = router('/cctns', {
  getTenantDetails: get('/tenant-details/:tenantId', () => ({
    responses: ok(
      z.object({
        houseOwnerName: z.string(),
        mobileNoOfOwner: z.string(),
        houseAddress: z.string(),
        tenantName: z.string(),
        tenantRelativeName: z.string(),
        tenantRelativeRelation: z.string(),
        tenantTenancyPurpose: z.string(),
        tenantStatus: z.string(),
      }),
      400,
      500,
    ),
  })),
});

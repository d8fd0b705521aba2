/*
 * Answers look-ups from sample registers held in memory, each a record keyed by the number that is
 * asked for. The handlers only choose the register and the parameter; lookUp does the rest and
 * refuses an unknown number with 400.
 */
import { randomInt } from 'node:crypto';
import { Refusal } from '@hvn/domain/server';
import { registers } from '../../../packages/domain/src/testing/samples/registers.ts';
import type { UserHandlers } from '../handler.ts';

function lookUp<Found>(register: Record<string, Found>, number: string): Found {
  // Without hasOwn, a number such as "constructor" would find what every object inherits and be
  // answered as known.
  const found = Object.hasOwn(register, number) && register[number];
  if (!found) throw new Refusal(400, 'Nothing is known under this number');
  return found;
}

export const crs: UserHandlers<'crs'> = {
  getBirthDetails: ({ params }) => lookUp(registers.births, params.registrationNumber),
  getDeathDetails: ({ params }) => lookUp(registers.deaths, params.registrationNumber),
};

export const eCourt: UserHandlers<'eCourt'> = {
  getHighCourtCNRDetails: ({ params }) => lookUp(registers.cases, params.cnrNumber),
  // Both kinds of court read the same register, so a number known to one is known to the other.
  getDistrictCourtCNRDetails: ({ params }) => lookUp(registers.cases, params.cnrNumber),
};

export const cctns: UserHandlers<'cctns'> = {
  getTenantDetails: ({ params }) => lookUp(registers.tenants, params.tenantId),
};

export const mca: UserHandlers<'mca'> = {
  getCINInfo: ({ params }) => lookUp(registers.companies, params.cin),
  getDINDetailInfo: ({ query }) => lookUp(registers.directors, query.din),
};

export const darpan: UserHandlers<'darpan'> = {
  getNgoDarpanDetails: ({ params }) => lookUp(registers.organisations, params.ngoId),
};

export const kyc: UserHandlers<'kyc'> = {
  // The upper bound is exclusive: 100000 to 999999, so the code has six digits without padding.
  generateVerificationCode: () => ({ code: String(randomInt(1e5, 1e6)) }),
};

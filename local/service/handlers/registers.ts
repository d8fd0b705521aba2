import { randomInt } from 'node:crypto';
import * as known from '../data/registers.ts';
import { Refusal, type UserHandlers } from '../handler.ts';

function lookUp<Found>(register: Record<string, Found>, number: string): Found {
  const found = Object.hasOwn(register, number) && register[number];
  if (!found) throw new Refusal(400, 'Nothing is known under this number');
  return found;
}

export const crs: UserHandlers<'crs'> = {
  getBirthDetails: ({ params }) => lookUp(known.births, params.registrationNumber),
  getDeathDetails: ({ params }) => lookUp(known.deaths, params.registrationNumber),
};

export const eCourt: UserHandlers<'eCourt'> = {
  getHighCourtCNRDetails: ({ params }) => lookUp(known.cases, params.cnrNumber),
  getDistrictCourtCNRDetails: ({ params }) => lookUp(known.cases, params.cnrNumber),
};

export const cctns: UserHandlers<'cctns'> = {
  getTenantDetails: ({ params }) => lookUp(known.tenants, params.tenantId),
};

export const mca: UserHandlers<'mca'> = {
  getCINInfo: ({ params }) => lookUp(known.companies, params.cin),
  getDINDetailInfo: ({ query }) => lookUp(known.directors, query.din),
};

export const darpan: UserHandlers<'darpan'> = {
  getNgoDarpanDetails: ({ params }) => lookUp(known.organisations, params.ngoId),
};

export const kyc: UserHandlers<'kyc'> = {
  generateVerificationCode: () => ({ code: String(randomInt(1e5, 1e6)) }),
};

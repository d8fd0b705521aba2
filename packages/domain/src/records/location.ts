/*
 * Schemas for places and courts, grown from three shared shapes: names, names with a uid, and
 * those with a state. Each further level adds the id of what it lies in, so a change to a shared
 * shape reaches every schema extended from it.
 */
import { z } from 'zod';
import { lazy } from './lazy.ts';

const named = lazy(() => z.object({ id: z.string(), nameEnglish: z.string(), nameHindi: z.string() }));
const coded = lazy(() => named.extend({ uid: z.string() }));
const ofState = lazy(() => coded.extend({ stateId: z.string() }));

/** States, blocks, gram panchayats, villages and urban bodies. */
export const locationSchema = lazy(() => coded.extend({ lgdCode: z.string() }));
export const nationalitySchema = lazy(() => named.extend({ code: z.string() }));
export const districtSchema = lazy(() => locationSchema.extend({ stateId: z.string() }));
export const tehsilSchema = lazy(() => locationSchema.extend({ districtId: z.string().nullish() }));
export const policeStationSchema = lazy(() => coded.extend({ districtId: z.string().nullish() }));
/**
 * Null is accepted for the district but a missing key is not, unlike for a tehsil.
 */
export const cantonmentBoardSchema = lazy(() => ofState.extend({ districtId: z.string().nullable() }));
export const highCourtSchema = ofState;
export const eCourtDistrictSchema = ofState;
/**
 * Courts nest by id: district, complex, establishment, court.
 */
export const eCourtComplexSchema = lazy(() => coded.extend({ eCourtDistrictId: z.string() }));
export const eCourtEstablishmentSchema = lazy(() => coded.extend({ eCourtComplexId: z.string() }));
export const eCourtSchema = lazy(() => coded.extend({ eCourtEstablishmentId: z.string() }));
export const areaSchema = lazy(() => coded.extend({ code: z.string() }));
export const urbanLocalBodyTypeSchema = coded;
export const patwariCircleSchema = coded;
export const wardSchema = lazy(() => named.extend({ lgdCode: z.string() }));

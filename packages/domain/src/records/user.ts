/*
 * Describes a person with a role, and the places that an officer is in charge of. `user` builds on
 * the lists of roles and designations, and its `verified` ends up as a Date whether it comes as a
 * Date or as ISO text. In the mapping of places, the district is the one place that is not marked
 * as nullish.
 */
import { z } from 'zod';
import { lazy } from './lazy.ts';
import {
  cantonmentBoardSchema,
  districtSchema,
  locationSchema,
  patwariCircleSchema,
  policeStationSchema,
  tehsilSchema,
  wardSchema,
} from './location.ts';
import { personNameSchema, timestamp } from './values.ts';

export const roleSchema = lazy(() => z.enum(['USER', 'SUPER_ADMIN', 'OFFICER', 'CSC']));

export const designationSchema = lazy(() =>
  z.enum([
    'REGISTRAR',
    'SUB_REGISTRAR',
    'REGISTRAR_GENERAL',
    'SUB_INSPECTOR',
    'SUB_REGISTRAR_OF_REGISTRATION',
    'REGISTRAR_OF_REGISTRATION',
    'INSPECTOR_GENERAL_REGISTRATION',
    'PATWARI_CIRCLE',
    'DISTRICT_NODAL_OFFICER',
    'HOME_SECRETARY',
    'SSP',
  ]),
);

/**
 * A `nullable` field must be present, if only as null, while a `nullish` one may also be left out:
 * a user without the key `mobileNumber` is refused, one without `cscId` is not.
 */
export const user = lazy(() =>
  z.object({
    id: z.string(),
    name: personNameSchema,
    email: z.email().nullish(),
    role: roleSchema,
    designation: designationSchema.nullable(),
    mobileNumber: z.string().nullable(),
    cscId: z.string().nullish(),
    /** The identifier with which a citizen signs in. */
    hvnId: z.string().nullish(),
    verified: timestamp.nullish(),
    profileImagePath: z.string().nullish(),
  }),
);

/** One place of an officer's jurisdiction. */
export const officerLocationMappingSchema = lazy(() =>
  z.object({
    state: locationSchema.nullish(),
    district: districtSchema,
    tehsil: tehsilSchema.nullish(),
    block: locationSchema.nullish(),
    nagarPalika: locationSchema.nullish(),
    nagarPanchayat: locationSchema.nullish(),
    nagarNigam: locationSchema.nullish(),
    ward: wardSchema.nullish(),
    gramPanchayat: locationSchema.nullish(),
    cantonmentBoard: cantonmentBoardSchema.nullish(),
    policeStation: policeStationSchema.nullish(),
    patwariCircle: patwariCircleSchema.nullish(),
  }),
);

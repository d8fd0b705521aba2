/*
 * Describes the calls with which officers, their areas and the names of places are administered.
 * The schemas of the records serve as answers, and the bodies are cut from them or built from a
 * few shared pieces, so a change to a record reaches the calls that use it. Places are renamed in
 * two ways: districts and tehsils by an id in the path, the others through rename, by an id in the
 * body.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import {
  cantonmentBoardSchema,
  districtSchema,
  eCourtComplexSchema,
  eCourtDistrictSchema,
  eCourtEstablishmentSchema,
  eCourtSchema,
  highCourtSchema,
  locationSchema,
  patwariCircleSchema,
  policeStationSchema,
  tehsilSchema,
  wardSchema,
} from '../records/location.ts';
import { officer, officerMapping } from '../records/officer.ts';
import { user } from '../records/user.ts';
import { dateTimeText } from '../records/values.ts';
import { get, ok, post, router } from './builder.ts';

/**
 * Serves as both body and answer of updateOfficerLocationMapping, so neither carries the officer's
 * own record.
 */
const mappingWithoutOfficer = lazy(() => officerMapping.omit({ officer: true }));

/**
 * Creating a place takes both names; the calls that create extend this with the place's code and
 * its parent's id.
 */
const names = lazy(() => z.object({ nameEnglish: z.string(), nameHindi: z.string() }));
/**
 * For renaming, each name may be left out, so that one can be changed alone. A body with neither
 * passes as well.
 */
const newNames = lazy(() => names.partial());

/** Renames a place, which the body names by its id under `idKey`. */
const rename = <const Path extends string, const IdKey extends string, Place extends z.ZodType>(
  path: Path,
  idKey: IdKey,
  place: Place,
) =>
  post(path, () => ({
    body: newNames.extend({ [idKey]: z.string() } as Record<IdKey, z.ZodString>),
    responses: ok(place),
  }));

/**
 * Holds a person's details as they were before and after an update. The email is any string here;
 * getUserUpdates asks for a well-formed one only in the earlier details.
 */
const contact = lazy(() => z.object({ name: z.string(), email: z.string(), mobileNumber: z.string() }));

/**
 * A call made by rename expects the id under its own key: updateWard takes { wardId: '7',
 * nameEnglish: 'East' } and refuses a body with "id" instead. Blocks, villages and the nagar and
 * gram bodies share one answer schema, so only the path and that key tell them apart. In the query
 * of getOfficerLocationMapping, the ids from gramPanchayatId on may also be null, while the four
 * before them may only be left out. When a mapping is updated, a null districtId reaches the
 * handler as undefined.
 */
export const admin = router('/admin', {
  getOfficers: get('/officers', () => ({
    query: z.object({ district: z.string().optional(), block: z.string().optional() }),
    responses: ok(z.array(officer)),
  })),
  updateOfficer: post('/update', () => ({
    body: officer.extend({ officerId: z.string() }),
    responses: ok(officer),
  })),
  resetOfficerPassword: post('/reset/password', () => ({
    body: z.object({ officerId: z.string() }),
    responses: ok(officer),
  })),
  getOfficerLocationMapping: get('/mapping', () => ({
    query: z.object({
      officerId: z.string().optional(),
      districtId: z.string().optional(),
      tehsilId: z.string().optional(),
      cantonmentBoardId: z.string().optional(),
      gramPanchayatId: z.string().nullish(),
      nagarPalikaId: z.string().nullish(),
      nagarPanchayatId: z.string().nullish(),
      nagarNigamId: z.string().nullish(),
      wardId: z.string().nullish(),
    }),
    responses: ok(z.array(officerMapping)),
  })),
  updateOfficerLocationMapping: post('/update/mapping', () => ({
    body: mappingWithoutOfficer.extend({
      /** Null counts as no district given. */
      districtId: z
        .string()
        .nullish()
        .transform((id) => id ?? undefined),
    }),
    responses: ok(mappingWithoutOfficer),
  })),
  createDistrict: post('/district', () => ({
    body: names.extend({ lgdCode: z.string(), stateId: z.string() }),
    responses: ok(districtSchema),
  })),
  updateDistrict: post('/update/district/:id', () => ({ body: newNames, responses: ok(districtSchema) })),
  createTehsil: post('/tehsil', () => ({
    body: names.extend({ lgdCode: z.string(), districtId: z.string() }),
    responses: ok(tehsilSchema),
  })),
  updateTehsil: post('/update/tehsil/:id', () => ({ body: newNames, responses: ok(tehsilSchema) })),
  updatePoliceStation: rename('/update/police-station', 'policeStationId', policeStationSchema),
  updateCantonmentBoard: rename('/update/cantonment-board', 'cantonmentBoardId', cantonmentBoardSchema),
  updateBlock: rename('/update/block', 'blockId', locationSchema),
  updateGramPanchayat: rename('/update/gram-panchayat', 'gramPanchayatId', locationSchema),
  updateBlockVillage: rename('/update/block-village', 'blockVillageId', locationSchema),
  updateNagarPalika: rename('/update/nagar-palika', 'nagarPalikaId', locationSchema),
  updateNagarPanchayat: rename('/update/nagar-panchayat', 'nagarPanchayatId', locationSchema),
  updateNagarNigam: rename('/update/nagar-nigam', 'nagarNigamId', locationSchema),
  updateHighCourt: rename('/update/high-court', 'highCourtId', highCourtSchema),
  updateECourtDistrict: rename('/update/e-court-district', 'eCourtDistrictId', eCourtDistrictSchema),
  updateECourtComplex: rename('/update/e-court-complex', 'eCourtComplexId', eCourtComplexSchema),
  updateECourtEstablishment: rename(
    '/update/e-court-establishment',
    'eCourtEstablishmentId',
    eCourtEstablishmentSchema,
  ),
  updateECourt: rename('/update/ecourt', 'eCourtId', eCourtSchema),
  updatePatwariCircle: rename('/update/patwari-circle', 'patwariCircleId', patwariCircleSchema),
  updateWard: rename('/update/ward', 'wardId', wardSchema),
  getUserUpdates: get('/user/updates', () => ({
    query: z.object({ userId: z.string() }),
    responses: ok(
      z.array(
        z.object({
          id: z.string(),
          createdAt: dateTimeText,
          updatedBy: user,
          prevUserData: contact.extend({ email: z.email() }),
          updatedUserData: contact,
        }),
      ),
    ),
  })),
});

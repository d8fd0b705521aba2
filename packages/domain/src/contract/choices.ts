/*
 * Declares the lists from which a place or a court is chosen. Two helpers make the routes: one for
 * lists without a query, which may also answer 404, and one for lists narrowed by parent keys,
 * which declares 200 alone. Small key builders spread their names into the second helper, so the
 * query's type and its schema come from the same keys.
 */
import { z } from 'zod';
import * as places from '../records/location.ts';
import { get, ok, router } from './builder.ts';

const all = <const Path extends string, Place extends z.ZodType>(path: Path, place: Place) =>
  get(path, () => ({ responses: ok(z.array(place), 404) }));

/**
 * Makes each key an optional text: the keys of `by('area')` give { area?, areaUid? }. A query of
 * {} passes too, so the schema never demands a parent.
 */
const within = <const Path extends string, Place extends z.ZodType, Key extends string>(
  path: Path,
  place: Place,
  ...keys: Key[]
) =>
  get(path, () => ({
    query: z.object(Object.fromEntries(keys.map((key) => [key, z.string().optional()])) as Texts<Key>),
    responses: ok(z.array(place)),
  }));

/**
 * `Object.fromEntries` forgets which keys it was given. This type restores them, so that a client
 * call is checked against the exact names.
 */
type Texts<Key extends string> = Record<Key, z.ZodOptional<z.ZodString>>;

/** The query keys that name a parent: by its internal id, its uid or its code. */
const by = <Parent extends string>(parent: Parent) => [parent, `${parent}Uid`] as const;
/**
 * 'state' gives state, stateUid and stateLgdCode. Without `as const` these would widen to plain
 * strings, and `within` could not infer its keys.
 */
const byLgdCode = <Parent extends string>(parent: Parent) => [...by(parent), `${parent}LgdCode`] as const;
const byCode = <Parent extends string>(parent: Parent) => [...by(parent), `${parent}Code`] as const;

/**
 * The three urban routes differ only in path; each takes the district's three keys and the body
 * type's three.
 */
const urbanBodies = <const Path extends string>(path: Path) =>
  within(path, places.locationSchema, ...byLgdCode('district'), ...byCode('urbanLocalBodyType'));

/**
 * The court lists also take a bare `uid`, beside the keys of the parent. A key given twice to one
 * route would merge into one, as object keys do.
 */
export const choices = router('/choices', {
  getNationalities: all('/nationalities', places.nationalitySchema),
  getStates: all('/states', places.locationSchema),
  getDistricts: within('/districts', places.districtSchema, ...byLgdCode('state')),
  getTehsils: within('/tehsils', places.tehsilSchema, ...byLgdCode('district')),
  getPoliceStations: within('/police-stations', places.policeStationSchema, ...byLgdCode('district')),
  getCantonmentBoards: within(
    '/cantonment-boards',
    places.cantonmentBoardSchema,
    ...byLgdCode('state'),
    ...by('area'),
    ...by('district'),
  ),
  getBlocks: within('/blocks', places.locationSchema, ...byLgdCode('district')),
  getGramPanchayat: within('/gramPanchayat', places.locationSchema, ...byLgdCode('block')),
  getBlockVillage: within(
    '/blockVillage',
    places.locationSchema,
    ...byLgdCode('district'),
    ...byLgdCode('tehsil'),
    ...byLgdCode('block'),
    ...byLgdCode('gramPanchayat'),
  ),
  getArea: all('/area', places.areaSchema),
  getUrbanLocalBodyTypes: within('/urban-local-body-types', places.urbanLocalBodyTypeSchema, ...byCode('area')),
  getNagarPalika: urbanBodies('/nagar-palika'),
  getNagarPanchayat: urbanBodies('/nagar-panchayat'),
  getNagarNigam: urbanBodies('/nagar-nigam'),
  getHighCourts: within('/high-courts', places.highCourtSchema, ...by('state'), 'uid'),
  getECourtDistricts: within('/e-court-districts', places.eCourtDistrictSchema, ...by('state'), 'uid'),
  getECourtComplexes: within('/e-court-complexes', places.eCourtComplexSchema, ...by('eCourtDistrict'), 'uid'),
  getECourtEstablishments: within(
    '/e-court-establishments',
    places.eCourtEstablishmentSchema,
    ...by('eCourtComplex'),
    'uid',
  ),
  getECourts: within('/e-courts', places.eCourtSchema, ...by('eCourtEstablishment'), 'uid'),
  getPatwariCircle: within('/patwari-circle', places.patwariCircleSchema, ...by('district'), ...by('tehsil')),
  getWard: within(
    '/ward',
    places.wardSchema,
    ...byLgdCode('nagarNigam'),
    ...byLgdCode('nagarPalika'),
    ...byLgdCode('nagarPanchayat'),
  ),
});

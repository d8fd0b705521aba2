/*
 * Serves the lists of places for the form's choices. Each route is the same filter, bound to its
 * own level when the module loads.
 */
import { placesOf } from '../../../packages/domain/src/testing/samples/places.ts';
import type { OpenHandlers } from '../handler.ts';

/** The places of a level below the parents that the query names. */
function list(level: string) {
  // Looked up once for each level, not at each request.
  const places = placesOf(level);
  // Every key in the query must equal the place's field of that name, so { state: 'x' } keeps only
  // places whose state is 'x'. An empty query keeps the whole level.
  return ({ query = {} }: { query?: Record<string, string | undefined> }) =>
    places.filter((place: Record<string, string>) =>
      Object.entries(query).every(([key, value]) => place[key] === value),
    );
}

export const choices: OpenHandlers<'choices'> = {
  getNationalities: list('nationality'),
  getStates: list('state'),
  getDistricts: list('district'),
  getTehsils: list('tehsil'),
  getPoliceStations: list('policeStation'),
  getCantonmentBoards: list('cantonmentBoard'),
  getBlocks: list('block'),
  getGramPanchayat: list('gramPanchayat'),
  getBlockVillage: list('village'),
  getArea: list('area'),
  getUrbanLocalBodyTypes: list('urbanLocalBodyType'),
  getNagarPalika: list('nagarPalika'),
  getNagarPanchayat: list('nagarPanchayat'),
  getNagarNigam: list('nagarNigam'),
  getHighCourts: list('highCourt'),
  getECourtDistricts: list('eCourtDistrict'),
  getECourtComplexes: list('eCourtComplex'),
  getECourtEstablishments: list('eCourtEstablishment'),
  getECourts: list('eCourt'),
  getPatwariCircle: list('patwariCircle'),
  getWard: list('ward'),
};

/*
 * Checks the form with which an officer starts to sign in. `fields` checks each answer by itself
 * and leaves the places optional; `demands` then works out from the location type which places are
 * needed, and the exported schema reports each one that is missing.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';

const fields = lazy(() =>
  z.object({
    officerDesignation: z.enum([
      'REGISTRAR',
      'SUB_REGISTRAR',
      'REGISTRAR_OF_REGISTRATION',
      'SUB_REGISTRAR_OF_REGISTRATION',
    ]),
    email: z.email(),
    password: z.string().min(1, 'Password is required'),
    officerLocationType: z.enum(['RURAL', 'URBAN', 'SRO', 'CANTONMENT_BOARD']).optional(),
    districtId: z.string().optional(),
    blockId: z.string().optional(),
    /** The uid of a kind of urban local body. */
    ulbType: z.string().optional(),
    nagarNigamId: z.string().optional(),
    nagarPalikaId: z.string().optional(),
    nagarPanchayatId: z.string().optional(),
    tehsilId: z.string().optional(),
    cantonmentBoardId: z.string().optional(),
  }),
);

type Login = z.output<typeof fields>;
/**
 * The key doubles as the path of the error, and the name begins its message.
 */
type Demand = [key: keyof Login, name: string];

const BY_LOCATION_TYPE: Record<NonNullable<Login['officerLocationType']>, Demand> = {
  RURAL: ['blockId', 'Block'],
  URBAN: ['ulbType', 'ULB Type'],
  SRO: ['tehsilId', 'Tehsil'],
  CANTONMENT_BOARD: ['cantonmentBoardId', 'Cantonment Board'],
};

/**
 * An absent or unknown `ulbType` finds no entry here, so no particular body is demanded.
 */
const BY_URBAN_BODY = new Map<string | undefined, Demand>([
  ['UID01', ['nagarPanchayatId', 'Nagar Panchayat']],
  ['UID02', ['nagarPalikaId', 'Nagar Palika']],
  ['UID03', ['nagarNigamId', 'Nagar Nigam']],
]);

/** What names the place that an officer signs in for: its district, and the unit that its kind asks for. */
function demands({ officerLocationType: type, ulbType }: Login): Demand[] {
  const district: Demand = ['districtId', 'District'];
  // Without a type the unit cannot be known, so the type itself is asked for.
  if (!type) return [district, ['officerLocationType', 'Officer Location Type']];
  const urbanBody = type === 'URBAN' && BY_URBAN_BODY.get(ulbType);
  // For `URBAN` with `UID02` this yields `districtId`, `ulbType` and `nagarPalikaId`; for `SRO`,
  // just `districtId` and `tehsilId`.
  return [district, BY_LOCATION_TYPE[type], ...(urbanBody ? [urbanBody] : [])];
}

export const officerLoginInitiateSchema = lazy(() =>
  fields.superRefine((login, context) => {
    for (const [key, name] of demands(login)) {
      // An empty string counts as missing too, which `optional()` alone would let through.
      if (!login[key]) context.addIssue({ code: 'custom', message: `${name} is required`, path: [key] });
    }
  }),
);

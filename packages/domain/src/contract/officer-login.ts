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
type Demand = [key: keyof Login, name: string];

const BY_LOCATION_TYPE: Record<NonNullable<Login['officerLocationType']>, Demand> = {
  RURAL: ['blockId', 'Block'],
  URBAN: ['ulbType', 'ULB Type'],
  SRO: ['tehsilId', 'Tehsil'],
  CANTONMENT_BOARD: ['cantonmentBoardId', 'Cantonment Board'],
};

const BY_URBAN_BODY = new Map<string | undefined, Demand>([
  ['UID01', ['nagarPanchayatId', 'Nagar Panchayat']],
  ['UID02', ['nagarPalikaId', 'Nagar Palika']],
  ['UID03', ['nagarNigamId', 'Nagar Nigam']],
]);

/** The place that an officer signs in for: its district and the unit that its kind asks for. */
function demands({ officerLocationType: type, ulbType }: Login): (Demand | undefined)[] {
  return [
    ['districtId', 'District'],
    type ? BY_LOCATION_TYPE[type] : ['officerLocationType', 'Officer Location Type'],
    type === 'URBAN' ? BY_URBAN_BODY.get(ulbType) : undefined,
  ];
}

export const officerLoginInitiateSchema = lazy(() =>
  fields.superRefine((login, context) => {
    for (const demand of demands(login)) {
      if (!demand || login[demand[0]]) continue;
      context.addIssue({ code: 'custom', message: `${demand[1]} is required`, path: [demand[0]] });
    }
  }),
);

type Needs = Record<string, Record<string, string>>;

/** The places that a report needs besides its district, in the order in which they are asked for. */
const NEEDED_BY_LEVEL: Needs = {
  BLOCK: { block: 'Block is required' },
  GRAM_PANCHAYAT: { block: 'Block is required', gramPanchayat: 'Gram Panchayat is required' },
  TEHSIL: { tehsil: 'Tehsil is required' },
  CANTONMENT_BOARD: { cantonmentBoard: 'Cantonment Board is required' },
  URBAN_LOCAL_BODY: { urbanLocalBodyType: 'Urban Local Body Type is required' },
};

const NEEDED_BY_URBAN_BODY: Needs = {
  UID01: { nagarPanchayat: 'Nagar Panchayat is required' },
  UID02: { nagarPalika: 'Nagar Palika is required' },
  UID03: { nagarNigam: 'Nagar Nigam is required' },
};

/** The first place that the report of this level still lacks. */
export function distributionReportLocationRule(values: Record<string, unknown>) {
  const chosen = (field: string) => (values[field] as { value?: string } | null | undefined)?.value ?? '';
  const level = chosen('reportType');
  const needed = {
    ...NEEDED_BY_LEVEL[level],
    ...(level === 'URBAN_LOCAL_BODY' && NEEDED_BY_URBAN_BODY[chosen('urbanLocalBodyType')]),
  };
  const lacking = Object.entries(needed).find(([field]) => !chosen(field));
  return lacking && { path: lacking[0], message: lacking[1] };
}

import { all, has, is } from '../../form-kit/conditions.ts';
import { choices, type More, type Subform, select, serverSelect } from '../../form-kit/fields.ts';
import type { Loader } from '../../form-kit/loaders.ts';
import { clearsDownTo } from '../../form-kit/revise.ts';
import type { Rule } from '../../form-kit/rules.ts';
import { distributionReportLocationRule } from '../../records/report-location.ts';
import { asksAbout } from './information.ts';

const LEVELS = choices({
  DISTRICT: 'District Level',
  GRAM_PANCHAYAT: 'Gram Panchayat Level',
  CANTONMENT_BOARD: 'Cantonment Board Level',
  URBAN_LOCAL_BODY: 'Urban Local Body Level',
});
const isCountedByDistrict = asksAbout(
  'application-for-live-in-relationship',
  'application-termination-of-live-in-relationship',
);

const isOfLevel = (level: string) => is('reportType', level);
const isOfBody = (body: string) => all(isOfLevel('URBAN_LOCAL_BODY'), is('urbanLocalBodyType', body));

/** Reports name their places by internal ids, unlike all addresses. */
const place = (id: string, name: string, load: Loader, more: More) =>
  serverSelect(
    id,
    name,
    { alsoAfter: ['reportType'], ownErrors: true, ...load },
    { options: { labelKey: 'nameEnglish', valueKey: 'id' }, colSpan: 6, ...more },
  );

const body = (id: string, name: string, type: string, route: Loader['route'], list: string) =>
  place(
    id,
    name,
    {
      route,
      by: { district: 'district', urbanLocalBodyTypeUid: 'urbanLocalBodyType' },
      needs: ['urbanLocalBodyType'],
      failure: `Failed to fetch ${list}`,
    },
    { when: isOfBody(type), optional: true },
  );

/** Asks for the places of a report's level, as whoever makes the report will. */
export const placeOfReport: Rule = ({ here }, report) => {
  const lacking = distributionReportLocationRule(here);
  if (lacking) report(lacking.path, lacking.message);
};

export const dataFields = (): Subform => ({
  id: 'selection-data-fields',
  name: 'Select the Data Fields',
  when: has('reportRange'),
  fields: clearsDownTo(
    [
      select('reportType', 'Report Type', (scope) => (isCountedByDistrict(scope) ? LEVELS.slice(0, 1) : LEVELS), {
        colSpan: 6,
        needed: 'Report Type is required',
      }),
      place(
        'district',
        'District',
        { route: 'getDistricts', fixed: { stateUid: 'ST34' }, failure: 'Failed to fetch districts.' },
        { when: has('reportType'), needed: 'District is required' },
      ),
      place(
        'cantonmentBoard',
        'Cantonment Board',
        { route: 'getCantonmentBoards', by: { district: 'district' }, failure: 'Failed to fetch cantonment boards.' },
        { when: isOfLevel('CANTONMENT_BOARD') },
      ),
      place(
        'block',
        'Block',
        { route: 'getBlocks', by: { district: 'district' }, failure: 'Failed to fetch blocks.' },
        { when: isOfLevel('GRAM_PANCHAYAT'), optional: true },
      ),
      place(
        'gramPanchayat',
        'Gram Panchayat',
        {
          route: 'getGramPanchayat',
          by: { block: 'block' },
          needs: ['block'],
          failure: 'Failed to fetch gram panchayats.',
        },
        { when: isOfLevel('GRAM_PANCHAYAT'), optional: true },
      ),
      serverSelect(
        'urbanLocalBodyType',
        'Urban Local Body Type',
        { route: 'getUrbanLocalBodyTypes', ownErrors: true, failure: 'Failed to fetch urban local body types.' },
        { when: isOfLevel('URBAN_LOCAL_BODY'), colSpan: 6, optional: true },
      ),
      body('nagarPalika', 'Nagar Palika', 'UID02', 'getNagarPalika', 'nagar palikas.'),
      body('nagarPanchayat', 'Nagar Panchayat', 'UID01', 'getNagarPanchayat', 'nagar panchayats.'),
      body('nagarNigam', 'Nagar Nigam', 'UID03', 'getNagarNigam', 'nagar nigam.'),
    ],
    { reportType: 'nagarNigam', urbanLocalBodyType: 'nagarNigam' },
  ),
});

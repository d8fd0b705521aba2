/*
 * Builds the fields that ask how a marriage was registered before: the Act, and the number, date
 * and certificate of the registration. Two builders hold the wording and the conditions, and the
 * two exported functions supply them with ids and lists of Acts, once for a marriage with one wife
 * and once for an entry per wife. The date of the marriage decides which list of Acts is shown,
 * and the choice in it decides whether a name is asked.
 */
import { all, any, has, inPeriod, is, type Period } from '../../form-kit/conditions.ts';
import { date, type Field, file, select, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { amend } from '../../form-kit/revise.ts';

interface Acts {
  /**
   * The id of the field with the date of the marriage, not a date. A list is shown only once that
   * field is answered and its date falls in the period of the list.
   */
  date: string;
  /** The Acts that applied at a time, each list with a field of its own. */
  lists: [id: string, time: Period, acts: Record<string, string>][];
  /** The value that stands for any other Act, whose name is then asked. */
  other: string;
  /**
   * The id of one text field that all the lists share. It is shown when one of them holds the
   * value for another Act, and a new choice in a list clears it.
   */
  name: string;
}

/** Under which Act the marriage was registered. */
const actOfRegistration = (ids: Acts): Field[] => [
  ...ids.lists.map(([id, time, acts]) =>
    select(
      id,
      'Marriage registered under which Act/Rules?',
      { ...acts, [ids.other]: 'Any other Act/Rules' },
      { when: all(has(ids.date), inPeriod(ids.date, time)), onChange: clears(ids.name) },
    ),
  ),
  text(ids.name, 'Name of the Act/Rules', {
    when: any(...ids.lists.map(([id]) => is(id, ids.other))),
  }),
];

/**
 * Here the date is the id of the field for the day of registration, whereas in Acts it is that of
 * the marriage. These fields carry no condition of their own.
 */
const detailsOfRegistration = (ids: Record<'number' | 'date' | 'certificate', string>): Field[] => [
  text(ids.number, 'Marriage Registration Number', {
    colSpan: 6,
    needed: 'Marriage registration number is required',
  }),
  date(ids.date, 'Date of Marriage Registration', {
    colSpan: 6,
    needed: 'Marriage registration date is required',
  }),
  file(ids.certificate, 'Upload Marriage Registration Certificate', {
    needed: 'Marriage registration certificate is required',
  }),
];

/**
 * Part of all five lists below, with the same value in each.
 */
const SPECIAL = { 'special-marriage-act': 'Special Marriage Act, 1954' };
const OF_COMMUNITIES = {
  'indian-christian-marriage-act': 'Indian Christian Marriage Act, 1872',
  'parsi-marriage-act': 'Parsi Marriage and Divorce Act, 1936',
  'arya-marriage-act': 'Arya Marriage Validation Act, 1937',
  'anand-marriage-act': 'Anand Marriage Act, 1909',
};

/**
 * Periods as the tests have them: a marriage of 25 March 2010 gets the first list, one of 26 March
 * the second and one of 27 January 2025 the third. The keys are the values that answers hold, so a
 * changed key no longer matches an answer given before.
 */
export const earlierRegistration = () => ({
  act: actOfRegistration({
    date: 'dateOfMarriage',
    lists: [
      [
        'registeredInWhichAct',
        'BEFORE_2010',
        {
          ...SPECIAL,
          'up-hindu-marriage-rules': 'Uttar Pradesh Hindu Marriage (Registration) Rules, 1973',
          ...OF_COMMUNITIES,
        },
      ],
      [
        'registeredInWhichAct2',
        'BETWEEN_2010_2024',
        {
          'veldoria-compulsory-marriage-registration-act': 'Veldoria Compulsory Registration of Marriage Act, 2010',
          ...SPECIAL,
          ...OF_COMMUNITIES,
        },
      ],
      ['registeredInWhichAct3', 'AFTER_2024', { ...SPECIAL, 'foreign-marriage-act': 'Foreign Marriage Act, 1969' }],
    ],
    other: 'other-act',
    name: 'actName',
  }),
  details: detailsOfRegistration({
    number: 'marriageRegistrationNumber',
    date: 'marriageRegistrationDate',
    certificate: 'uploadMarriageRegistrationCertificate',
  }),
});

/** Some Acts have other values here than in a marriage with one wife. */
const OF_COMMUNITIES_PER_WIFE = {
  'indian-christian-marriage-act': 'Indian Christian Marriage Act, 1872',
  'parsi-marriage-and-divorce-act': 'Parsi Marriage and Divorce Act, 1936',
  'arya-samaji-validation-act': 'Arya Marriage Validation Act, 1937',
  'anand-marriage-act': 'Anand Marriage Act, 1909',
};

/**
 * There are only two lists here, so a later marriage is asked for no Act. The name also needs a
 * date, so it disappears with the date even while another Act is still chosen. That amendment
 * finds the field by its id, which must equal the name given above it, and builds on the condition
 * that actOfRegistration has set.
 */
export const earlierRegistrationPerWife = () => ({
  act: amend(
    actOfRegistration({
      date: 'polyandryDateOfMarriage',
      lists: [
        [
          'polyandryRegisteredInWhichAct',
          'BEFORE_2010',
          {
            ...SPECIAL,
            'uttar-pardesh-marriage-rules': 'Uttar Pradesh Hindu Marriage (Registration) Rules, 1973',
            ...OF_COMMUNITIES_PER_WIFE,
          },
        ],
        [
          'polyandryRegisteredInWhichAct2',
          'BETWEEN_2010_2024',
          {
            'veldoria-compulsory-registration-marriage-act': 'Veldoria Compulsory Registration of Marriage Act, 2010',
            ...SPECIAL,
            ...OF_COMMUNITIES_PER_WIFE,
          },
        ],
      ],
      other: 'any-other-act-rules',
      name: 'polyandryActName',
    }),
    { polyandryActName: ({ when }) => ({ when: all(has('polyandryDateOfMarriage'), when!) }) },
  ),
  details: detailsOfRegistration({
    number: 'polyandryMarriageRegistrationNumber',
    date: 'polyandryMarriageRegistrationDate',
    certificate: 'polyandryUploadMarriageRegistrationCertificate',
  }),
});

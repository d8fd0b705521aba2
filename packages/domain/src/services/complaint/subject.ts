import { all, always, has, inPeriod, is, type Period } from '../../form-kit/conditions.ts';
import { date, file, type More, type Subform, select, text } from '../../form-kit/fields.ts';
import { clears, inTurn } from '../../form-kit/handlers.ts';
import { askedWhen, clearsDownTo } from '../../form-kit/revise.ts';
import {
  acknowledgementGrounds,
  decreeGrounds,
  earlierDecreeGrounds,
  earlierMarriageGrounds,
  legalHeirGrounds,
  liveInGrounds,
  marriageGrounds,
  willGrounds,
} from './grounds.ts';

const concerns = (slug: string) => is('complainInRelationOf', slug);

/** A ground that the law of the date knows. Without a date none shows, but today's is demanded. */
const groundAt = (date: string, ...periods: Period[]): More => ({
  needed: 'Please specify the type of complaint',
  when: all(has(date), inPeriod(date, ...periods)),
  neededWhen: inPeriod(date, ...periods),
});

const aboutMarriage = () => {
  const fields = [
    select(
      'specifyMarriageComplaintType',
      'Specify',
      {
        marriageRegistration: 'Marriage Registration',
        marriageAcknowledgement: 'Acknowledgement of Registered Marriage',
      },
      { needed: 'Specify Marriage Complaint Type is required' },
    ),
    ...askedWhen(is('specifyMarriageComplaintType', 'marriageRegistration'), [
      date('dateOfMarriageRegistration', 'Date of Marriage', {
        needed: 'Date of Marriage Registration is required',
        colSpan: 6,
      }),
      select(
        'marriageAfterCommencementOfCodeSpecifyTypeOfComplaint',
        'Specify type of Complaint ',
        marriageGrounds,
        groundAt('dateOfMarriageRegistration', 'AFTER_2024'),
      ),
      select(
        'marriageBeforeCommencementOfCodeSpecifyTypeOfComplaint',
        'Specify type of Complaint',
        earlierMarriageGrounds,
        groundAt('dateOfMarriageRegistration', 'BEFORE_2010', 'BETWEEN_2010_2024'),
      ),
    ]),
    select(
      'specifyComplaintMarriageAcknowledgement',
      'Specify type of Complaint for Acknowledgement of Marriage',
      acknowledgementGrounds,
      {
        needed: 'Please specify type of complaint for acknowledgement of marriage',
        when: is('specifyMarriageComplaintType', 'marriageAcknowledgement'),
      },
    ),
  ];
  const last = 'specifyComplaintMarriageAcknowledgement';
  return clearsDownTo(askedWhen(concerns('application-for-registration-of-marriage'), fields), {
    specifyMarriageComplaintType: last,
    dateOfMarriageRegistration: last,
    marriageAfterCommencementOfCodeSpecifyTypeOfComplaint: last,
    marriageBeforeCommencementOfCodeSpecifyTypeOfComplaint: last,
  });
};

const aboutDecree = () => {
  const fields = [
    date('finalDateOfDecree', 'Final Date of Passing of Decree', {
      needed: 'Final Date of Decree is required',
      colSpan: 6,
    }),
    select(
      'divorceAfterCommencementOfCodeSpecifyTypeOfComplaint',
      'Specify type of Complaint',
      decreeGrounds,
      groundAt('finalDateOfDecree', 'AFTER_2024'),
    ),
    select(
      'divorceBeforeCommencementOfCodeSpecifyTypeOfComplaint',
      'Specify type of Complaint',
      earlierDecreeGrounds,
      groundAt('finalDateOfDecree', 'BEFORE_2010', 'BETWEEN_2010_2024'),
    ),
  ];
  return clearsDownTo(askedWhen(concerns('application-for-registration-of-divorce'), fields), {
    finalDateOfDecree: 'divorceBeforeCommencementOfCodeSpecifyTypeOfComplaint',
  });
};

/** What exactly is complained of: another answer takes the description away. */
const grounds = () =>
  [
    ...aboutMarriage(),
    ...aboutDecree(),
    select('liveinSpecifyTypeOfComplaint', 'Specify type of Complaint for Live-in Registration', liveInGrounds, {
      needed: 'Specify Type of Complaint is required',
      when: concerns('application-for-live-in-relationship'),
      optional: true,
    }),
    select('testamentaryTypeOfComplaint', 'Specify type of Complaint for Registration of Will', willGrounds, {
      needed: 'Type of Complaint is required',
      when: concerns('application-for-will'),
      optional: true,
    }),
    select('legalHeirTypeOfComplaint', 'Specify type of Complaint for Declaration of Legal Heirs', legalHeirGrounds, {
      needed: 'Type of Complaint is required',
      when: concerns('application-for-intestate-succession'),
    }),
  ].map((each) => ({
    ...each,
    onChange: inTurn(each.onChange, clears('detailedDescription', 'uploadSupportingDocument')),
  }));

export const subject = (): Subform => ({
  id: 'details-of-complaint',
  name: 'Details of Complaint',
  fields: clearsDownTo(
    [
      select(
        'complainInRelationOf',
        'Complaint in relation of ',
        {
          'application-for-registration-of-marriage': 'Marriage',
          'application-for-registration-of-divorce': 'Decree of Divorce or Nullity of Marriage ',
          'application-for-live-in-relationship': 'Live-In Relationship',
          'application-for-will': 'Testamentary Statement/Document',
          'application-for-intestate-succession': ' Declaration of Legal Heir(s)',
        },
        { needed: 'Complain In Relation Of is required', optional: true },
      ),
      ...grounds(),
      text('detailedDescription', 'Detailed Description of the Complaint', {
        needed: 'Detailed Description is required',
        neededWhen: always,
        when: has('complainInRelationOf'),
        placeholder: 'Detailed Description',
      }),
      file('uploadSupportingDocument', 'Upload Supporting Documents (If any)', {
        needed: 'Upload Supporting Document is required',
        neededWhen: always,
        when: has('complainInRelationOf'),
        optional: true,
      }),
    ],
    { complainInRelationOf: 'uploadSupportingDocument' },
  ),
});

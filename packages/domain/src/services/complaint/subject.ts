import { all, always, has, inPeriod, is } from '../../form-kit/conditions.ts';
import { date, file, type Subform, select, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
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
const concernsMarriage = concerns('application-for-registration-of-marriage');
const concernsDecree = concerns('application-for-registration-of-divorce');
const concernsLiveIn = concerns('application-for-live-in-relationship');
const concernsWill = concerns('application-for-will');
const concernsLegalHeirs = concerns('application-for-intestate-succession');

const isMarriageRegistration = is('specifyMarriageComplaintType', 'marriageRegistration');
const isMarriageAcknowledgement = is('specifyMarriageComplaintType', 'marriageAcknowledgement');

const isUnderCode = (date: string) => inPeriod(date, 'AFTER_2024');
const isBeforeCode = (date: string) => inPeriod(date, 'BEFORE_2010', 'BETWEEN_2010_2024');

/** A change at one link of the chain from subject to ground clears the links after it. */
const afterGround = ids`detailedDescription uploadSupportingDocument`;
const afterEarlierMarriageGround = ['specifyComplaintMarriageAcknowledgement', ...afterGround];
const afterMarriageGround = ['marriageBeforeCommencementOfCodeSpecifyTypeOfComplaint', ...afterEarlierMarriageGround];
const afterMarriageDate = ['marriageAfterCommencementOfCodeSpecifyTypeOfComplaint', ...afterMarriageGround];
const afterMarriageKind = ['dateOfMarriageRegistration', ...afterMarriageDate];
const decreeFields = ids`divorceAfterCommencementOfCodeSpecifyTypeOfComplaint divorceBeforeCommencementOfCodeSpecifyTypeOfComplaint`;
const afterSubject = [
  'specifyMarriageComplaintType',
  ...afterMarriageKind,
  'finalDateOfDecree',
  ...decreeFields,
  ...ids`liveinSpecifyTypeOfComplaint testamentaryTypeOfComplaint legalHeirTypeOfComplaint`,
];

export const subject = (): Subform => ({
  id: 'details-of-complaint',
  name: 'Details of Complaint',
  fields: [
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
      { needed: 'Complain In Relation Of is required', optional: true, onChange: clears(...afterSubject) },
    ),
    select(
      'specifyMarriageComplaintType',
      'Specify',
      {
        marriageRegistration: 'Marriage Registration',
        marriageAcknowledgement: 'Acknowledgement of Registered Marriage',
      },
      {
        needed: 'Specify Marriage Complaint Type is required',
        when: concernsMarriage,
        onChange: clears(...afterMarriageKind),
      },
    ),
    date('dateOfMarriageRegistration', 'Date of Marriage', {
      needed: 'Date of Marriage Registration is required',
      when: isMarriageRegistration,
      neededWhen: all(concernsMarriage, isMarriageRegistration),
      colSpan: 6,
      onChange: clears(...afterMarriageDate),
    }),
    select('marriageAfterCommencementOfCodeSpecifyTypeOfComplaint', 'Specify type of Complaint ', marriageGrounds, {
      needed: 'Please specify the type of complaint',
      when: all(has('dateOfMarriageRegistration'), isUnderCode('dateOfMarriageRegistration')),
      neededWhen: all(concernsMarriage, isMarriageRegistration, isUnderCode('dateOfMarriageRegistration')),
      onChange: clears(...afterMarriageGround),
    }),
    select(
      'marriageBeforeCommencementOfCodeSpecifyTypeOfComplaint',
      'Specify type of Complaint',
      earlierMarriageGrounds,
      {
        needed: 'Please specify the type of complaint',
        when: all(has('dateOfMarriageRegistration'), isBeforeCode('dateOfMarriageRegistration')),
        neededWhen: all(concernsMarriage, isMarriageRegistration, isBeforeCode('dateOfMarriageRegistration')),
        onChange: clears(...afterEarlierMarriageGround),
      },
    ),
    select(
      'specifyComplaintMarriageAcknowledgement',
      'Specify type of Complaint for Acknowledgement of Marriage',
      acknowledgementGrounds,
      {
        needed: 'Please specify type of complaint for acknowledgement of marriage',
        when: isMarriageAcknowledgement,
        neededWhen: all(concernsMarriage, isMarriageAcknowledgement),
        onChange: clears(...afterGround),
      },
    ),
    date('finalDateOfDecree', 'Final Date of Passing of Decree', {
      needed: 'Final Date of Decree is required',
      when: concernsDecree,
      colSpan: 6,
      onChange: clears(...decreeFields, ...afterGround),
    }),
    select('divorceAfterCommencementOfCodeSpecifyTypeOfComplaint', 'Specify type of Complaint', decreeGrounds, {
      needed: 'Please specify the type of complaint',
      when: all(has('finalDateOfDecree'), isUnderCode('finalDateOfDecree')),
      neededWhen: all(concernsDecree, isUnderCode('finalDateOfDecree')),
      onChange: clears(...afterGround),
    }),
    select('divorceBeforeCommencementOfCodeSpecifyTypeOfComplaint', 'Specify type of Complaint', earlierDecreeGrounds, {
      needed: 'Please specify the type of complaint',
      when: all(has('finalDateOfDecree'), isBeforeCode('finalDateOfDecree')),
      neededWhen: all(concernsDecree, isBeforeCode('finalDateOfDecree')),
      onChange: clears(...afterGround),
    }),
    select('liveinSpecifyTypeOfComplaint', 'Specify type of Complaint for Live-in Registration', liveInGrounds, {
      needed: 'Specify Type of Complaint is required',
      when: concernsLiveIn,
      optional: true,
      onChange: clears(...afterGround),
    }),
    select('testamentaryTypeOfComplaint', 'Specify type of Complaint for Registration of Will', willGrounds, {
      needed: 'Type of Complaint is required',
      when: concernsWill,
      optional: true,
      onChange: clears(...afterGround),
    }),
    select('legalHeirTypeOfComplaint', 'Specify type of Complaint for Declaration of Legal Heirs', legalHeirGrounds, {
      needed: 'Type of Complaint is required',
      when: concernsLegalHeirs,
      onChange: clears(...afterGround),
    }),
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
});

import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { always, has, is } from '../../../form-kit/conditions.ts';
import { type Field, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { amend, askedWhen, clearsDownTo, onlyWhen } from '../../../form-kit/revise.ts';
import { demands, type Rule } from '../../../form-kit/rules.ts';
import { demandsOfDivorce, demandsOfNullity, divorce, nullity } from './decree.ts';
import type { Partner } from './partner.ts';

/** The husband or wife who died. */
function widowed({ widowed: ids, widow, spouse }: Partner): Field[] {
  const mode = select(
    ids.mode,
    `Select the mode to provide ${widow} details`,
    {
      'certificate-number': `By providing Death Certificate Number of ${spouse}`,
      'upload-certificate': `By Uploading Death Certificate of ${spouse}`,
    },
    { needed: 'Please select the mode to provide Widow details' },
  );
  const { number, button, ...record } = ids.record;
  return amend(deathRecord({ mode, ids: ids.record, deceased: spouse }), ids.record, {
    number: {
      placeholder: 'Death Registration Certificate Number',
      needed: 'State is required',
      onChange: clears(...Object.values(record)),
    },
    deathDate: { placeholder: 'Deceased Date of Death' },
    upload: { needed: `${widow} document is required` },
  });
}

/** The partner of an earlier live-in relationship who died. */
function bereaved({ bereaved: ids, formerPartner }: Partner): Field[] {
  const mode = select(
    ids.mode,
    'Select the mode to provide Live-in Partner deceased details',
    {
      'death-certificate-number': `By providing Death Certificate Number of the deceased ${formerPartner}`,
      'upload-death-certificate': `By uploading Death Certificate of the deceased ${formerPartner}`,
    },
    { needed: 'Please select the mode to provide live-in partner deceased details' },
  );
  const record = amend(deathRecord({ mode, ids: ids.record, deceased: `deceased ${formerPartner}` }), ids.record, {
    number: { needed: 'Live-in registration number is required' },
    name: { needed: 'Live-in partner name is required' },
    spouse: { needed: 'Spouse name is required' },
    deathDate: { placeholder: 'Deceased Date of Death', needed: 'Date of death is required' },
    age: { needed: 'Age is required' },
    gender: { needed: 'Gender is required' },
    registrationDate: { needed: 'Registration date is required' },
    upload: { name: 'Upload Death Certificate of deceased live-in partner' },
  });
  const registrationNumber = text(ids.registrationNumber, 'Live-in Registration Number', {
    when: has(ids.mode),
    needed: 'Live-in registration number is required',
    neededWhen: always,
  });
  return clearsDownTo([...record, registrationNumber], { [ids.mode]: ids.registrationNumber });
}

/** What a partner's earlier marriage or live-in relationship was, and what proves its end. */
export function previousRelationship(partner: Partner): Field[] {
  const { previousStatus: status, statuses, name, widow, terminationNumber, bereaved: ids } = partner;
  const fields = [
    select(
      status,
      `Previous Relationship Status of ${name}`,
      {
        'never-married': 'Never Married',
        'marriage-annulled': 'Marriage Annulled',
        divorcee: 'Divorcee',
        [statuses.widowed]: widow,
        'terminated-live-in': 'Terminated Live-in',
        [statuses.bereaved]: 'Live-in Partner Deceased',
      },
      { colSpan: 6 },
    ),
    ...divorce(partner),
    ...nullity(partner),
    ...onlyWhen(is(status, statuses.widowed), widowed(partner)),
    text(terminationNumber, 'Termination Number', {
      when: is(status, 'terminated-live-in'),
      colSpan: 6,
      needed: 'Termination Number is required',
    }),
    ...askedWhen(is(status, statuses.bereaved), bereaved(partner), [ids.record.upload, ids.registrationNumber]),
  ];
  return clearsDownTo(fields, { [status]: ids.registrationNumber }, [ids.mode, ids.record.name]);
}

/** The demands among the fields of a partner's page, in the order in which people are told. */
export function demandsOfPreviousRelationship(partner: Partner, fields: Field[]): Rule[] {
  const { widowed, terminationNumber, bereaved } = partner;
  return [
    ...demandsOfNullity(partner, fields),
    ...demandsOfDivorce(partner, fields),
    demands(fields, [
      ...[widowed.mode, widowed.record.number, widowed.record.upload, terminationNumber, bereaved.mode],
      ...Object.values(bereaved.record).filter((id) => id !== bereaved.record.button),
      bereaved.registrationNumber,
    ]),
  ];
}

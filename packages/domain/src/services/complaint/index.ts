/*
 * Assembles the complaint form from its subforms, formats, demands and steps. The kind of
 * complaint steers both halves: the same three conditions decide which steps appear and which
 * fields are demanded. Demands are derived from the subforms' own fields, so a field's condition
 * and message are written once, in its subform. Their order differs from that of the screens:
 * individuals are reported before the address and the subject, though their step comes later.
 */
import { moved } from '../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../form-kit/rules.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { complainant } from './complainant.ts';
import { complainantAddress } from './complainant-address.ts';
import { complaintType } from './complaint-type.ts';
import { isAgainstAction, isAgainstInaction, isAgainstIndividuals } from './conditions.ts';
import { declarations } from './declarations.ts';
import { formats, required } from './formats.ts';
import { individuals } from './individuals.ts';
import { action, inaction } from './officers.ts';
import { subject } from './subject.ts';

/** What is asked of a complaint, in the order in which people are told. */
const asks = (): Rule[] => [
  given(
    isAgainstIndividuals,
    demands(moved(complainant().fields, 'complainantCategory', 'complainantNationality')),
    demands(individuals().fields),
    demands(complainantAddress().fields),
    demands(subject().fields),
    demands(declarations().fields),
  ),
  given(isAgainstInaction, demands(inaction().fields)),
  given(isAgainstAction, demands(action().fields)),
];

/**
 * Steps refer to subforms by id, so an id changed in a subform must be changed here as well. The
 * first and last steps have no condition and frame each kind: a complaint against individuals has
 * four steps, one against an officer three. Officer kinds do not demand the declaration fields
 * through `asks`; `declarationOne` reaches them through `required`.
 */
export const complaintFormConfig = serviceForm(() => ({
  formats: formats(),
  required,
  asks: asks(),
  subforms: [
    complaintType(),
    complainant(),
    complainantAddress(),
    subject(),
    individuals(),
    declarations(),
    inaction(),
    action(),
  ],
  steps: [
    {
      id: 'details-of-complainant',
      name: 'Details of Complainant',
      description: 'Select the Complaint type and provide complainant details',
      subforms: ['complaint-type', 'complainant-personal-details', 'complainant-address'],
    },
    {
      id: 'complaint-details',
      name: 'Complaint Details',
      description: 'Specify the Complaint',
      subforms: ['details-of-complaint'],
      when: isAgainstIndividuals,
    },
    {
      id: 'individual-details',
      name: 'Details of Individual',
      description: 'Provide the details of Individual against whom Complaint is being made',
      subforms: ['individual-details-subform'],
      when: isAgainstIndividuals,
    },
    {
      id: 'complaint-against-officer',
      name: 'Complaint against Inaction',
      description: 'Provide the details of Inaction',
      subforms: ['complaint-against-inaction'],
      when: isAgainstInaction,
    },
    {
      id: 'complaint-against-action-of-officer',
      name: 'Complaint against Action',
      description: 'Provide the details of the complaint',
      subforms: ['complaint-against-action-of-officer'],
      when: isAgainstAction,
    },
    {
      id: 'declaration',
      name: 'Declaration',
      description: 'Declaration for the Complaint',
      subforms: ['declaration-subform'],
    },
  ],
}));

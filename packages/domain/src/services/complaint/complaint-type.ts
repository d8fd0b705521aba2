/*
 * Offers the choice of what the complaint is about, and empties the subforms that depend on it
 * whenever the choice changes.
 */
import { type Subform, select } from '../../form-kit/fields.ts';
import { resetsSubforms } from '../../form-kit/handlers.ts';

/**
 * The keys are the stored values, so a condition on them has to repeat their exact spelling,
 * 'compalint' included. The subforms to reset are listed by id: going from 'individual' to another
 * kind empties the complainant's details and address too, and a new subform that depends on the
 * kind must be added to the list.
 */
export const complaintType = (): Subform => ({
  id: 'complaint-type',
  name: 'Complainant Type',
  fields: [
    select(
      'typeOfComplaint',
      'Select the type of complaint',
      {
        individual: 'Complaint against individuals',
        'complaint-against-sub-registrar':
          'Complaint against Sub-registrar for failure to take action within the provided timeline',
        'complaint-against-registrar':
          'Complaint against Registrar for failure to take action within the provided timeline.',
        'compalint-against-action-sub-registrar': 'Complaint against Sub-Registrar for Action',
        'compalint-against-action-registrar': 'Complaint against Registrar for Action',
      },
      {
        optional: true,
        // Nothing entered for one kind of complaint survives a change of kind.
        onChange: resetsSubforms(
          'complainant-personal-details',
          'complainant-address',
          'details-of-complaint',
          'individual-details-subform',
          'declaration-subform',
          'complaint-against-inaction',
          'complaint-against-action-of-officer',
        ),
      },
    ),
  ],
});

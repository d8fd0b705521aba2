/*
 * Rebuilds parts of the original statement's form to show what was registered: the registration
 * details, each partner's details and each permanent address. The fields come from the statement
 * and partner modules, are mostly made read-only, and are then amended where this form differs. A
 * few fields stay open, chiefly those that prove a partner's age and the further contact data.
 */
import { all, has } from '../../../form-kit/conditions.ts';
import { choices, type Field, type Subform } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { alike, amend, type Difference, relabelled } from '../../../form-kit/revise.ts';
import { details } from '../partner/details.ts';
import type { Partner } from '../partner/partner.ts';
import { permanentAddress } from '../partner/permanent-address.ts';
import { closed, isAbove21, isUpTo21, readOnly, registeredIdentity } from '../registered-statement.ts';
import { location, OFFICE, registration } from '../statement/registration.ts';
import { residencies } from './residency.ts';

/**
 * The keys are the stored values and the texts are the labels; they become the options of
 * registrationType below.
 */
const LOCATIONS = {
  'within-vd': 'Partners in a live-in relationship within the territory of Veldoria',
  'outside-vd':
    'Resident(s) of Veldoria in a live-in relationship outside the territory of Veldoria within the territory of Bharat',
};

/**
 * These two ids are clear targets at two levels: a new live-in status clears the registration type
 * and both of them, while a new registration type clears just the two. A new answer to the outside
 * question in turn clears the resident woman and man.
 */
const WITHIN = 'partnerResidentOfWithinVeldoria';
const OUTSIDE = 'partnerResidentOfOutsideVeldoria';

/** How the statement was registered. */
export function registeredDetails(): Subform {
  // Takes only the fields listed in OFFICE from the statement's registration subform, in the order
  // they have there.
  const office = registration().fields.filter(({ id }) => OFFICE.includes(id));
  // Exempt from readOnly. The man's tenant button is then disabled by its own entry below, while
  // the woman's button has no such entry.
  const open = ids`womanUploadOtherEmployementProof womanResidencyTenantActionButton manResidencyTenantActionButton`;
  return {
    id: 'registration-details',
    name: 'Provisional Registration Details',
    fields: amend(readOnly([...location(), ...residencies(), ...office], open), {
      liveInStatus: { onChange: clears('registrationType', WITHIN, OUTSIDE) },
      registrationType: {
        name: 'Select the registration type',
        options: choices(LOCATIONS),
        onChange: clears(WITHIN, OUTSIDE),
      },
      [OUTSIDE]: { onChange: clears('liveInResidentWoman', 'liveInResidentMan') },
      manResidencyTenantActionButton: { disabled: true },
      liveInSelectPermanentResidencyWomanProofOfScheme: { name: 'Select Proof of Residency' },
      liveInSelectPermanentResidencyManProofOfScheme: relabelled({
        other: 'Any Other Valid Document (supporting the Claim) ',
      }),
      // A difference may be a function of the field, which is needed here to keep the rest of
      // `load`: the spread copies its other settings and only `needs` is blanked. A plain object
      // with a new `load` would lose them.
      intendedPlaceVDSubDivision: ({ load }) => ({ load: { ...load!, needs: undefined } }),
      registrarSelection: relabelled({
        'woman-permanent-address':
          'Registrar having jurisdiction over the Place of Permanent Address of Woman  in Veldoria.',
        'man-permanent-address':
          'Registrar having jurisdiction over the Place of Permanent Address of Man  in Veldoria.',
      }),
    }),
  };
}

/**
 * Repeats a field's own name as its placeholder. It is a function because `alike` applies it to
 * several fields whose names differ.
 */
const asNamed = ({ name }: Field): Difference => ({ placeholder: name });

/** What the statement told of a partner; how the age is proven can be made good. */
export function registeredPartner(partner: Partner, age: string): Field[] {
  const { name, ageProof, guardians, nationality, previousStatus, contacts } = partner;
  // Gathers the ids to show from the partner's groups. previousStatus is a single id, so it is
  // wrapped in an object first; Object.values on a bare string would give its characters, and no
  // field would match them.
  const shown = [ageProof, guardians, nationality, { previousStatus }, contacts].flatMap((ids) => Object.values(ids));
  // The age proof can still be changed: whether it is a birth proof, its number, its button and
  // its upload. The name and birth date belonging to the proof are not in this list and so stay
  // read-only.
  const open = [ageProof.birthProof, ageProof.number, ageProof.button, ageProof.upload];
  // Filtering keeps the order of `details` and drops every field whose id is not in `shown`. The
  // second argument names the fields that readOnly leaves open.
  const fields = readOnly(
    details(partner).filter(({ id }) => shown.includes(id)),
    [...open, contacts.otherNumber, contacts.email],
  );
  const { countryOfOrigin, otherReligion, religion, category } = nationality;
  return [
    ...registeredIdentity(partner, age),
    ...amend(fields, {
      ...alike(
        [
          ...[guardians.motherAbove, guardians.fatherAbove, guardians.motherBelow, countryOfOrigin, otherReligion],
          ...[contacts.otherNumber, contacts.email],
        ],
        asNamed,
      ),
      [guardians.fatherBelow]: { placeholder: "Father's name as per her Aadhaar" },
      [contacts.mobileNumber]: { placeholder: 'Mobile Number of Woman (Linked with Aadhaar)' },
      [guardians.typeAbove]: { when: isAbove21(age) },
      // Without a birth date the age is 0, which asks the man alone.
      [guardians.typeBelow]: { when: name === 'Woman' ? all(has(age), isUpTo21(age)) : isUpTo21(age) },
      [guardians.listAbove]: { name: `Guardian Details for ${name} Above 21 year old` },
      [guardians.nameAbove]: { disabled: undefined },
      [guardians.listBelow]: { name: `Gaurdians Details for ${name} Below 21 year old` },
      [nationality.nationality]: { onChange: clears(religion, category) },
      // An object literal keeps only the last entry for a key, so an earlier one for this id, such
      // as that under guardians.typeAbove, would be replaced as a whole. The condition is
      // therefore given again beside the new labels. `relabelled` returns a function of the field,
      // hence the call with `field` to merge its result.
      womanGuardianTypeAbove21: (field) => ({
        when: isAbove21(age),
        ...relabelled({ parents: 'Parents', 'legal-guardian': 'Legal Guardians' })(field),
      }),
      womanAgeProofDocumentSelection: {
        onChange: clears(ageProof.birthProof, ageProof.number, ageProof.name, ageProof.birthDate, ageProof.upload),
      },
      womanPreviousRelationshipStatus: { colSpan: undefined },
    }),
  ];
}

/** A partner's permanent address as it was registered. */
export function registeredAddress(partner: Partner): Subform {
  // Splits the fields off so they can be amended, while the id and name pass through unchanged.
  // index.ts finds this subform by that id, so it has to match the entry in SUBFORMS.
  const { fields, ...subform } = closed(permanentAddress(partner));
  const { wardNumber, municipalWardNumber } = partner.address;
  return {
    ...subform,
    fields: amend(fields, {
      [wardNumber]: undefined,
      [municipalWardNumber]: undefined,
      // Blanks `needsOne` alone and copies the other settings of `load`, as is done for the
      // subdivision in registeredDetails.
      womanPermanentVdWard: ({ load }) => ({ load: { ...load!, needsOne: undefined } }),
    }),
  };
}

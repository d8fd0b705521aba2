/*
 * Puts together the form for a legatee who registers a will, and the rules that go with it. One
 * select holds the type of legatee; the fields of all five types are in the form at once, each set
 * shown under its own type. A change of type clears most answers of the sets other than the
 * company's. The rules repeat the same split, so a new type needs an option, a set of fields and a
 * rule.
 */
import { is } from '../../../form-kit/conditions.ts';
import { type Field, type Subform, select } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { answersIn, idsIn, shownWhen } from '../../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../../form-kit/rules.ts';
import { asksOfIndividual, individual, untyped } from './individual.ts';
import { company, institution, ngo, trust } from './organisations.ts';

/**
 * The type must be spelt as in the options of the select, or its fields and rules never apply.
 */
const isOfType = (type: string) => is('legateeAsAPartyType', type);
/**
 * The third argument lists the ids that follow the type, leaving out those with their own
 * condition. The passport, for one, is filtered out, while the religion stays in.
 */
const ofType = (type: string, fields: Field[]) =>
  shownWhen(
    isOfType(type),
    fields,
    idsIn(fields).filter((id) => !untyped.includes(id)),
  );

/** What another type leaves, besides all that is told of a company. */
const KEPT = ids`
  legateeAsAPartyIndividualAddress legateeAsAPartyIndividualPermanentSamePresent
  legateeAsAPartyIndividualVdPresentWard legateeAsAPartyIndividualVdPermanentWard
  legateeAsAPartyIndividualVdPermanenNagarPalika legateeAsAPartyIndividualVdPermanenNagarPachayat
  legateeAsAPartyIndividualVdPermanenNagarNigam legateeAsAPartyIndividualVdPermanenWardNumber
  legateeAsAPartyIndividualVdPermanentMunicipalWardNumber
  legateeAsAPartyTrustAadharBirthDate legateeAsAPartyTrustAadharAge legateeAsAPartyTrustAadharGender
  legateeAsAPartyTrustAadharAddress
  legateeAsAPartyNgoAadharBirthDate legateeAsAPartyNgoAadharAge legateeAsAPartyNgoAadharGender
  legateeAsAPartyNgoAadharAddress legateeAsApartyNgoRegistrationNumber
  legateeAsAnInstituionAadharBirthDate legateeAsAnInstituionAadharAge legateeAsAnInstituionAadharGender
  legateeAsAnInstituionAadharAddress`;

/** A legatee who registers a will that was written by hand. */
export function registeringLegatee(person = individual()): Subform {
  // Gathered for clearing only, and so without the company.
  const others = [...trust(), ...ngo(), ...institution()];
  return {
    id: 'legateeDetails',
    name: "Legatee's Details",
    fields: [
      select(
        'legateeAsAPartyType',
        'Type of Legatee',
        {
          individual: 'Individual',
          ngo: 'NGO',
          trust: 'Trust',
          'non-profit-making-company': 'Non-Profit Making Company',
          'other-institution-body': 'Any Other Institution/Body',
        },
        {
          needed: 'Party Type is required',
          onChange: clears(
            ...answersIn([...person, ...others]).filter((id) => !KEPT.includes(id)),
            ...ids`
              legateeAsAPartyIndividualBirthActionButton legateeTenantActionButton
              legateeAsAPartyIndividualOtherNationVisa legateeAsAPartyNgoAadhaarConsent`,
          ),
        },
      ),
      ...ofType('individual', person),
      ...ofType('trust', trust()),
      ...ofType('ngo', ngo()),
      ...ofType('non-profit-making-company', company()),
      ...ofType('other-institution-body', institution()),
    ],
  };
}

/**
 * The fields are built anew here, and the individual's come from the default set, not from one
 * passed to registeringLegatee.
 */
export const asksOfRegisteringLegatee = (): Rule[] => [
  demands(registeringLegatee().fields, ['legateeAsAPartyType']),
  given(isOfType('individual'), ...asksOfIndividual()),
  given(isOfType('trust'), demands(trust())),
  given(isOfType('ngo'), demands(ngo())),
  given(isOfType('non-profit-making-company'), demands(company())),
  given(isOfType('other-institution-body'), demands(institution())),
];

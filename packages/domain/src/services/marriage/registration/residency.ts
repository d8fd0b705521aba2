/*
 * Builds the residency questions for a marriage with one wife: who lives in the state, then the
 * category and the proofs for the wife and the husband. Both groups come from residencyOf and get
 * their own small changes afterwards. The groups are always part of the list, and conditions on
 * the first answer decide which is open. The exported list of ids serves to empty the answers when
 * the resident changes, here and in the list for several wives.
 */
import { residency } from '../../../form-kit/blocks/residency.ts';
import { categories } from '../../../form-kit/blocks/residency-terms.ts';
import { all, any, is, not } from '../../../form-kit/conditions.ts';
import { type Field, select } from '../../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../../form-kit/handlers.ts';
import { amend, type Difference, neededWhen, onlyWhen, shownWhen } from '../../../form-kit/revise.ts';
import { choice } from '../../../form-kit/scope.ts';
import { applies, appliesWithout, hasOneWife, isJoint, isSingle } from '../conditions.ts';
import { originIds, presetsOrigin } from '../presets.ts';
import { residencyIdsOf } from './ids.ts';

/** The spouses' categories and proofs, without their headings and buttons. */
export const residencyAnswers = [residencyIdsOf.wife, residencyIdsOf.husband].flatMap(({ heading, button, ...ids }) =>
  Object.values(ids),
);

/**
 * The party selects the ids, the values of the categories and the conditions, while person is only
 * handed to the block. For 'wife' the categories start from 'marriage-resident-wife-category', and
 * the answer 'both' opens the group for either party.
 */
const residencyOf = (party: 'wife' | 'husband', person: string) => {
  const ids = residencyIdsOf[party];
  const isResident = is('residentOfVeldoria', party, 'both');
  // The heading and the category are taken off by position, so the block must return them first.
  // They skip the conditions below, since a resident spouse gives a category even when the other
  // one applies.
  const [heading, category, ...proofs] = onlyWhen(
    isResident,
    residency({ ids, person, categories: categories(`marriage-resident-${party}-category`) }),
  );
  // This list is longer than the one for several wives: the other scheme, the proof of the
  // beneficiary and the connection number are named here as well.
  const asked = shownWhen(not(appliesWithout(party)), proofs, [
    ...[ids.permanentProof, ids.stateProof, ids.centralProof, ids.yearProof],
    ...[ids.scheme, ids.otherScheme, ids.beneficiaryProof, ids.connectionNumber],
  ]);
  return [
    heading!,
    category!,
    ...amend(neededWhen(applies(party), asked), ids, {
      // Narrows the condition the field already has, so amend must run after onlyWhen and
      // shownWhen have done their part. The number also needs the party to apply and the form to
      // say whether it is submitted jointly or singly.
      registrationNumber: ({ when }) => ({ when: all(when!, applies(party), any(isJoint, isSingle)) }),
    }),
  ];
};

/**
 * Changes only what differs for the wife. The fields made optional are not the same as the
 * husband's, so the two lists cannot be merged.
 */
const wife = () =>
  amend(residencyOf('wife', 'Wife'), residencyIdsOf.wife, {
    stateEmployer: { optional: true },
    yearProof: { name: 'Select Proof of  Residency' },
    bill: { optional: true },
    passport: { name: 'Upload Relevant extracts of Passport ', optional: true },
    // The block's own handler is passed on and runs first, as a new onChange alone would replace
    // it. After that a changed tenant number empties the certificate and the rent agreement.
    tenantNumber: ({ onChange }) => ({
      onChange: inTurn(onChange, clears(residencyIdsOf.wife.tenantCertificate, residencyIdsOf.wife.rentAgreement)),
    }),
  });

/** Stored applications can hold these proofs of a beneficiary, for which there are no fields any more. */
export const clearsStored = ({ onChange }: Field): Difference => ({
  onChange: inTurn(
    onChange,
    clears(
      ...['marriageSelectPermanentResidencyHusbandProofOfScheme', 'husbandResidencyBeneficiaryNumber'],
      'husbandResidencyBeneficiaryCard',
    ),
  ),
});

/**
 * Hooks clearsStored into three questions, so a change to the category, the scheme or the kind of
 * proof empties the stored values too.
 */
const husband = () =>
  amend(residencyOf('husband', 'Husband'), residencyIdsOf.husband, {
    category: clearsStored,
    permanentCertificate: { optional: true },
    stateOther: { optional: true },
    centralOther: { optional: true },
    scheme: clearsStored,
    beneficiaryProof: clearsStored,
  });

/** Which spouses of a marriage with one wife live in the state, and how they prove it. */
export const residentSpouses = (): Field[] =>
  onlyWhen(hasOneWife, [
    select(
      'residentOfVeldoria',
      'Which of the parties to Marriage is a resident of Veldoria?',
      { wife: 'Wife', husband: 'Husband', both: 'Both' },
      {
        needed: 'Which of the parties is a resident of Veldoria is required',
        onChange: inTurn(
          clears(...residencyAnswers, ...originIds),
          resetsSubforms('sub-registrar-jurisdiction'),
          ({ here, operations }) => {
            const resident = choice(here.residentOfVeldoria);
            // The answer 'both' presets the origin for the wife and then for the husband; another
            // answer leads to one call. This comes last among the handlers because the first of
            // them clears the origin.
            for (const party of resident === 'both' ? ['wife', 'husband'] : [resident])
              presetsOrigin(operations, party);
          },
        ),
      },
    ),
    ...wife(),
    ...husband(),
  ]);

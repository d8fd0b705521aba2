/*
 * Turns the will's testator subform into one that mostly shows what the registered will already
 * told. The identity is first made typed by revised, then the known fields are locked again and
 * the gender is moved.
 */
import { LABELS } from '../../form-kit/blocks/residency-terms.ts';
import { always } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { clears, inTurn } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { alike, amend, moved } from '../../form-kit/revise.ts';
import { benefitProofs, livesAtHome } from '../will/testator/residency.ts';
import { testator as testatorOfWill } from '../will/testator/testator.ts';
import { revised } from './revised.ts';

/** The registered will tells who the testator is, as far as it knows. */
const KNOWN = ids`
  testatorName testatorGender testatorBirthDate testatorAge testatorSelectAgeProof testatorBirthAgeProofSelection
  testatorBirthCertificateRegistrationNumber testatorBirthActionButton testatorBirthCertificateRegistrationName
  testatorBirthCertificateRegistrationDateOfBirth testatorUploadAgeProof`;

export function testator(): Subform {
  // This revised finds the identity by position: the five ids after the Aadhaar field are taken as
  // name, birth date, age, gender and address, so their order in the will's subform matters. It
  // works on the will's fields before the differences are applied, which is why the Aadhaar number
  // can still be removed here.
  const { fields, ...subform } = revised(testatorOfWill(), {
    testatorAadhaarConsent: undefined,
    testatorAadhaarNumber: undefined,
    testatorAge: { placeholder: 'Age of the Testator' },
    // The testator may have died since.
    testatorBirthDate: { age: undefined },
    testatorNationality: {
      onChange: inTurn(
        clears(
          ...ids`
            testatorAddressOfOriginCountry testatorUploadPassport testatorCategory testatorReligion testatorOtherReligion`,
        ),
        // Of a foreigner the will told no permanent address.
        livesAtHome,
      ),
    },
    testatorPanNumber: { optional: true },
    testatorUploadPan: { optional: true },
    willSelectPermanentResidencyTestatorProofOfScheme: { options: benefitProofs(LABELS.card) },
    testatorResidencyBeneficiaryElectricityConnectionNo: { placeholder: undefined },
  });
  // The lock has to come after revised, which sets disabled to undefined on the typed name, birth
  // date and gender.
  return {
    ...subform,
    fields: moved(amend(fields, alike(KNOWN, { disabled: true, told: always })), 'testatorGender', 'testatorName'),
  };
}

import type { Field } from '../../form-kit/field.ts';
import { file, heading } from '../../form-kit/fields.ts';
import { amend, reworded } from '../../form-kit/revise.ts';
import { beneficiary } from './beneficiary.ts';
import { branches } from './branches.ts';
import { oneYearResident } from './one-year-resident.ts';

const paper = (id: string, name: string) => file(id, name, { optional: true });

const permanentResident = () =>
  branches('declarantSelectPermanentResidencyProof', 'Select Proof of Permanent Residency', {
    'domicile-certificate': [
      'Domicile Certificate',
      paper('declarantUploadDomicileCertificate', 'Upload Domicile Certificate'),
    ],
    'permanent-resident-certificate': [
      'Permanent Resident Certificate',
      paper('declarantUploadStatePermanentCertificate', 'Upload Permanent Resident Certificate'),
    ],
  });

const employee = (id: string, name: string, byEmployer: Field, byOther: Field) =>
  branches(id, name, {
    'certificate-from-employer': ['Certificate from Employer', byEmployer],
    'other-documentary-proof-of-employment': ['Other Documentary Proof of Employment', byOther],
  });

const PROOF = 'Please select the proof of permanent residency.';

const messages = {
  declarantResidentCategory: 'Please select your category.',
  declarantSelectPermanentResidencyProof: PROOF,
  declarantUploadDomicileCertificate: 'Please upload the domicile certificate.',
  declarantUploadStatePermanentCertificate: 'Please upload the permanent certificate.',
  declarantSelectPermanentEmployeeStateProof: PROOF,
  declarantUploadEmployerCertificate: 'Please upload the employer certificate.',
  declarantUploadOtherEmployementProof: 'Please upload the other employment proof.',
  declarantSelectPermanentEmployeeCentralProof: PROOF,
  declarantUploadCentralEmployerCertificate: 'Please upload the employer certificate.',
  declarantUploadCentralOtherEmployementProof: 'Please upload the other employment proof.',
};

/** The category in which the declarant is a resident of the state, with its proof. */
export const residency = () => {
  const fields = [
    heading('declarantResidentCategoryHeading', 'In which category of residency does the Declarant fall?'),
    ...branches(
      'declarantResidentCategory',
      'Declarant Resident Category',
      {
        'declarant-resident-category-one': [
          'Is eligible to be a permanent resident under the notification issued by the State Government in this regard, or',
          ...permanentResident(),
        ],
        'declarant-resident-category-two': [
          'Is a permanent employee of the State Government or its undertakings/entities, or',
          ...employee(
            'declarantSelectPermanentEmployeeStateProof',
            'Select Proof of permanent employment State Government',
            paper('declarantUploadEmployerCertificate', 'Upload Certificate from Employer'),
            paper('declarantUploadOtherEmployementProof', 'Upload other Dcoumentary Proof of Employement'),
          ),
        ],
        'declarant-resident-category-three': [
          'Is a permanent employee of the Central Government or its undertakings/entities, employed within the territory of the State, or',
          ...employee(
            'declarantSelectPermanentEmployeeCentralProof',
            'Select Proof of Permanent Employee in the Central Government',
            paper('declarantUploadCentralEmployerCertificate', 'Upload Certificate from Employer'),
            paper('declarantUploadCentralOtherEmployementProof', 'Upload other Documentary proof of Employement'),
          ),
        ],
        'declarant-resident-category-four': [
          'Has been residing in the State for not less than one year, or',
          ...oneYearResident(),
        ],
        'declarant-resident-category-five': [
          'Is a beneficiary of any scheme of the State Government or the Central Government, applicable in the State.',
          ...beneficiary(),
        ],
      },
      { type: 'radio', isNameHidden: true, optional: true },
    ),
  ];
  return amend(fields, reworded(messages));
};

import type { Answers } from '../../form-kit/branches.ts';
import { file } from '../../form-kit/fields.ts';
import { certificate, deathCertificate, number, otherProof, papersOf } from './papers.ts';

/** The heirs of class 1 through a child who has died, each with the papers that prove the line. */
export const throughChild = (): Answers => ({
  'son-of-predeceased-son': [
    'Son of a Predeceased Son',
    ...papersOf('Predeceased Son', {
      number: 'classOnePredecSonBirthAdoptCertificateNo',
      certificate: 'classOnePredecSonUploadCertificate',
      deathCertificate: 'classOnePredecSonUploadDeathCertificate',
      otherProof: 'classOnePredecSonUploadAnyOtherRelationDoc',
    }),
    ...papersOf('Son of Predeceased Son', {
      number: 'classOneBirthAdoptCertificateNoOfSonPredecSon',
      certificate: 'classOneUploadCertificateOfSonPredecSon',
      otherProof: 'classOneUploadRelationDocOfSonPredecSon',
    }),
  ],
  'daughter-of-predeceased-son': [
    'Daughter of a Predeceased Son',
    ...papersOf('Predeceased Son', {
      number: 'classOneDaughterPredecSonBirthAdoptCertificateNo',
      certificate: 'classOneDaughterPredecSonUploadCertificate',
      deathCertificate: 'classOneDaughterPredecSonUploadDeathCertificate',
      otherProof: 'classOneDaughterPredecSonUploadAnyOtherRelationDoc',
    }),
    ...papersOf('Daughter of Predeceased Son', {
      number: 'classOneBirthAdoptCertificateNoOfDaughterPredecSon',
      certificate: 'classOneUploadCertificateOfDaughterPredecSon',
      otherProof: 'classOneUploadRelationDocOfDaughterPredecSon',
    }),
  ],
  'son-of-predeceased-daughter': [
    'Son of a Predeceased Daughter',
    ...papersOf('Predeceased Daughter', {
      number: 'classOneSonPredecDaughterBirthAdoptCertificateNo',
      certificate: 'classOneSonPredecDaughterUploadCertificate',
      deathCertificate: 'classOneSonPredecDaughterUploadDeathCertificate',
      otherProof: 'classOneSonPredecDaughterUploadAnyOtherRelationDoc',
    }),
    ...papersOf('Son of Predeceased Daughter', {
      number: 'classOneBirthAdoptCertificateNoOfSonPredecDaughter',
      certificate: 'classOneUploadCertificateOfSonPredecDaughter',
      otherProof: 'classOneUploadRelationDocOfSonPredecDaughter',
    }),
  ],
  'daughter-of-predeceased-daughter': [
    'Daughter of a Predeceased Daughter',
    ...papersOf('Predeceased Daughter', {
      number: 'classOneDaughterPredecDaughterBirthAdoptCertificateNo',
      certificate: 'classOneDaughterPredecDaughterUploadCertificate',
      deathCertificate: 'classOneDaughterPredecDaughterUploadDeathCertificate',
      otherProof: 'classOneDaughterPredecDaughterUploadAnyOtherRelationDoc',
    }),
    ...papersOf('Daughter of Predeceased Daughter', {
      number: 'classOneBirthAdoptCertificateNoOfDaughterPredecDaughter',
      certificate: 'classOneUploadCertificateOfDaughterPredecDaughter',
      otherProof: 'classOneUploadRelationDocOfDaughterPredecDaughter',
    }),
  ],
  'widow-of-predeceased-son': [
    'Widow of a Predeceased Son',
    number('classOneWidowPredecSonBirthAdoptCertificateNo', 'Predeceased Son'),
    certificate('classOneWidowPredecSonUploadCertificate', 'Predeceased Son'),
    deathCertificate('classOneWidowPredecSonUploadDeathCertificate', 'the Predeceased Son'),
    file('classOneUploadMarriageCertificateOfWidowPredecSon', 'Upload copy of Marriage Certificate', {
      needed: 'Please upload the marriage certificate.',
    }),
    otherProof('classOneUploadRelationDocOfWidowPredecSon'),
  ],
});

/*
 * Builds a table that maps each kind of heir to an array: first the words shown for that heir,
 * then the fields for the papers of everybody in the line, oldest generation first and the heir
 * last. Eight of the entries get their fields from three papersOf calls, one per person, spread
 * into one flat array. The widow's entry calls the single paper helpers instead, because her own
 * link is proved by a marriage certificate and not by a birth or adoption certificate. Each call
 * of throughGrandchild makes a new table. The ids are plain strings, so changing one, spelling
 * included, renames the answer it stands for.
 */
import type { Answers } from '../../form-kit/branches.ts';
import { text } from '../../form-kit/fields.ts';
import { certificate, deathCertificate, number, otherProof, papersOf } from './papers.ts';

/**
 * Names the widow's late husband in the number, certificate and death certificate fields of the
 * widow's entry, so that the three agree. The son's and daughter's entries spell the same words
 * out in their own papersOf calls, and the widow's heading and marriage certificate label contain
 * them too, so a change of wording here doesn't reach those. There is no otherProof call for the
 * husband: the entry has one after the father's papers and one after the marriage certificate.
 */
const HUSBAND = 'Predeceased Son of a Predeceased Son';

/** The heirs of class 1 through a child and a grandchild who have died, each with the papers that prove the line. */
export const throughGrandchild = (): Answers => ({
  'son-of-predeceased-son-of-predeceased-son': [
    'Son of a Predeceased Son of a Predeceased Son',
    ...papersOf(
      'Predeceased Son',
      {
        number: 'classOneHeirConditionElevenFirstBirthAdoptCertificateNo',
        certificate: 'classOneHeirConditionElevenFirstUploadDoc',
        deathCertificate: 'classOneHeirConditionElevenFirstUploadDeathCertificate',
        otherProof: 'classOneHeirConditionElevenFirstUploadOtherRelationDoc',
      },
      'the Predeceased Son',
    ),
    ...papersOf('Predeceased Son of a Predeceased Son', {
      number: 'classOneHeirConditionElevenSecondBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionElevenSecondUploadDoc',
      deathCertificate: 'classOneHeirConditionElevenSecondUploadDeathCertificate',
      otherProof: 'classOneHeirConditionElevenSecondUploadOtherRelationDoc',
    }),
    ...papersOf('Son of a Predeceased Son of a Predeceased Son', {
      number: 'classOneHeirConditionElevenThirdBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionElevenThirdUploadDoc',
      otherProof: 'classOneHeirConditionElevenThirdUploadOtherRelationDoc',
    }),
  ],
  'daughter-of-predeceased-son-of-predeceased-son': [
    'Daughter of a Predeceased Son of a Predeceased Son',
    ...papersOf(
      'Predeceased Son',
      {
        number: 'classOneHeirConditionTwelfthFirstBirthAdoptCertificateNo',
        certificate: 'classOneHeirConditionTwelfthFirstUploadDoc',
        deathCertificate: 'classOneHeirConditionTwelfthFirstUploadDeathCertificate',
        otherProof: 'classOneHeirConditionTwelfthFirstUploadOtherRelationDoc',
      },
      'the Predeceased Son',
    ),
    ...papersOf('Predeceased Son of a Predeceased Son', {
      number: 'classOneHeirConditionTwelfthSecondBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionTwelfthSecondUploadDoc',
      deathCertificate: 'classOneHeirConditionTwelfthSecondUploadDeathCertificate',
      otherProof: 'classOneHeirConditionTwelfthSecondUploadOtherRelationDoc',
    }),
    ...papersOf('Daughter of a Predeceased Son of a Predeceased Son', {
      number: 'classOneHeirConditionTwelfthThirdBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionTwelfthThirdUploadDoc',
      otherProof: 'classOneHeirConditionTwelfthThirdUploadOtherRelationDoc',
    }),
  ],
  'widow-of-predeceased-son-of-predeceased-son': [
    'Widow of a Predeceased Son of a Predeceased Son',
    number('classOneHeirConditionThirteenFirstBirthAdoptCertificateNo', 'Predeceased Son'),
    certificate('classOneHeirConditionThirteenFirstUploadDoc', 'Predeceased Son'),
    deathCertificate('classOneHeirConditionThirteenFirstUploadDeathCertificate', 'the Predeceased Son'),
    otherProof('classOneHeirConditionThirteenFirstUploadOtherRelationDoc'),
    number('classOneHeirConditionThirteenSecondBirthAdoptCertificateNo', HUSBAND),
    certificate('classOneHeirConditionThirteenSecondUploadDoc', HUSBAND),
    deathCertificate('classOneHeirConditionThirteenSecondUploadDeathCertificate', HUSBAND),
    text(
      'classOneHeirConditionThirteenMarriageCertificateOfWidowPredecSon',
      'Upload Marriage Certificate of Widow of a Predeceased Son of a Predeceased Son',
      { placeholder: undefined, needed: 'Please upload the marriage certificate.' },
    ),
    otherProof('classOneHeirConditionThirteenWidowOfPredecSonUplodOtherRelationDoc'),
  ],
  'son-of-predeceased-daughter-of-predeceased-daughter': [
    'Son of a Predeceased Daughter of a Predeceased Daughter',
    ...papersOf(
      'Predeceased Daughter',
      {
        number: 'classOneHeirConditionFourteenFirstBirthAdoptCertificateNo',
        certificate: 'classOneHeirConditionFourteenFirstUploadDoc',
        deathCertificate: 'classOneHeirConditionFourteenFirstUploadDeathCertificate',
        otherProof: 'classOneHeirConditionFourteenFirstUploadOtherRelationDoc',
      },
      'the Predeceased Daughter',
    ),
    ...papersOf('Predeceased Daughter of a Predeceased Daughter', {
      number: 'classOneHeirConditionFourteenSecondBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionFourteenSecondUploadDoc',
      deathCertificate: 'classOneHeirConditionFourteenSecondUploadDeathCertificate',
      otherProof: 'classOneHeirConditionFourteenSecondUploadOtherRelationDoc',
    }),
    ...papersOf('Son of a Predeceased Daughter of a Predeceased Daughter', {
      number: 'classOneHeirConditionFourteenThirdBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionFourteenThirdUploadDoc',
      deathCertificate: 'classOneHeirConditionFourteenThirdUploadDeathCertificate',
      otherProof: 'classOneHeirConditionFourteenThirdUploadOtherRelationDoc',
    }),
  ],
  'son-of-predeceased-daughter-of-predeceased-son': [
    'Son of a Predeceased Daughter of a Predeceased Son',
    ...papersOf(
      'Predeceased Son',
      {
        number: 'classOneHeirConditionFifteenFirstBirthAdoptCertificateNo',
        certificate: 'classOneHeirConditionFifteenFirstUploadDoc',
        deathCertificate: 'classOneHeirConditionFifteenFirstUploadDeathCertificate',
        otherProof: 'classOneHeirConditionFifteenFirstUploadOtherRelationDoc',
      },
      'the Predeceased Son',
    ),
    ...papersOf('Predeceased Daughter of a Predeceased Son', {
      number: 'classOneHeirConditionFifteenSecondBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionFifteenSecondUploadDoc',
      deathCertificate: 'classOneHeirConditionFifteenSecondUploadDeathCertificate',
      otherProof: 'classOneHeirConditionFifteenSecondUploadOtherRelationDoc',
    }),
    ...papersOf('Son of a Predeceased Daughter of a Predeceased Son', {
      number: 'classOneHeirConditionFifteenThirdBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionFifteenThirdUploadDoc',
      otherProof: 'classOneHeirConditionFifteenThirdUploadOtherRelationDoc',
    }),
  ],
  'son-of-predeceased-son-of-predeceased-daughter': [
    'Son of a Predeceased Son of a Predeceased Daughter',
    ...papersOf(
      'Predeceased Daughter',
      {
        number: 'classOneHeirConditionSixteenFirstBirthAdoptCertificateNo',
        certificate: 'classOneHeirConditionSixteenFirstUploadDoc',
        deathCertificate: 'classOneHeirConditionSixteenFirstUploadDeathCertificate',
        otherProof: 'classOneHeirConditionSixteenFirstUploadOtherRelationDoc',
      },
      'the Predeceased Daughter',
    ),
    ...papersOf('Predeceased Son of a Predeceased Daughter', {
      number: 'classOneHeirConditionSixteenSecondBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionSixteenSecondUploadDoc',
      deathCertificate: 'classOneHeirConditionSixteenSecondUploadDeathCertificate',
      otherProof: 'classOneHeirConditionSixteenSecondUploadOtherRelationDoc',
    }),
    ...papersOf('Son of a Predeceased Son of a Predeceased Daughter', {
      number: 'classOneHeirConditionSixteenThirdBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionSixteenThirdUploadDoc',
      otherProof: 'classOneHeirConditionSixteenThirdUploadOtherRelationDoc',
    }),
  ],
  'daughter-of-predeceased-daughter-of-predeceased-daughter': [
    'Daughter of a Predeceased Daughter of a Predeceased Daughter',
    ...papersOf(
      'Predeceased Daughter',
      {
        number: 'classOneHeirConditionSeventeenFirstBirthAdoptCertificateNo',
        certificate: 'classOneHeirConditionSeventeenFirstUploadDoc',
        deathCertificate: 'classOneHeirConditionSeventeenFirstUploadDeathCertificate',
        otherProof: 'classOneHeirConditionSeventeenFirstUploadOtherRelationDoc',
      },
      'the Predeceased Daughter',
    ),
    ...papersOf('Predeceased Daughter of a Predeceased Daughter', {
      number: 'classOneHeirConditionSeventeenSecondBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionSeventeenSecondUploadDoc',
      deathCertificate: 'classOneHeirConditionSeventeenSecondUploadDeathCertificate',
      otherProof: 'classOneHeirConditionSeventeenSecondUploadOtherRelationDoc',
    }),
    ...papersOf('Daughter of a Predeceased Daughter of a Predeceased Daughter', {
      number: 'classOneHeirConditionSeventeenThirdBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionSeventeenThirdUploadDoc',
      otherProof: 'classOneHeirConditionSeventeenThirdUploadOtherRelationDoc',
    }),
  ],
  'daughter-of-predeceased-son-of-predeceased-daughter': [
    'Daughter of a Predeceased Son of a Predeceased Daughter',
    ...papersOf(
      'Predeceased Daughter',
      {
        number: 'classOneHeirConditionEighteenFirstBirthAdoptCertificateNo',
        certificate: 'classOneHeirConditionEighteenFirstUploadDoc',
        deathCertificate: 'classOneHeirConditionEighteenFirstUploadDeathCertificate',
        otherProof: 'classOneHeirConditionEighteenFirstUploadOtherRelationDoc',
      },
      'the Predeceased Daughter',
    ),
    ...papersOf('Predeceased Son of a Predeceased Daughter', {
      number: 'classOneHeirConditionEighteenSecondBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionEighteenSecondUploadDoc',
      deathCertificate: 'classOneHeirConditionEighteenSecondUploadDeathCertificate',
      otherProof: 'classOneHeirConditionEighteenSecondUploadOtherRelationDoc',
    }),
    ...papersOf('Daughter of a Predeceased Son of a Predeceased Daughter', {
      number: 'classOneHeirConditionEighteenThirdBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionEighteenThirdUploadDoc',
      otherProof: 'classOneHeirConditionEighteenThirdUploadOtherRelationDoc',
    }),
  ],
  'daughter-of-predeceased-daughter-of-predeceased-son': [
    'Daughter of a Predeceased Daughter of a Predeceased Son',
    ...papersOf(
      'Predeceased Son',
      {
        number: 'classOneHeirConditionNinteenFirstBirthAdoptCertificateNo',
        certificate: 'classOneHeirConditionNinteenFirstUploadDoc',
        deathCertificate: 'classOneHeirConditionNinteenFirstUploadDeathCertificate',
        otherProof: 'classOneHeirConditionNinteenFirstUploadOtherRelationDoc',
      },
      'the Predeceased Son',
    ),
    ...papersOf('Predeceased Daughter of a Predeceased Son', {
      number: 'classOneHeirConditionNinteenSecondBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionNinteenSecondUploadDoc',
      deathCertificate: 'classOneHeirConditionNinteenSecondUploadDeathCertificate',
      otherProof: 'classOneHeirConditionNinteenSecondUploadOtherRelationDoc',
    }),
    ...papersOf('Daughter of a Predeceased Daughter of a Predeceased Son', {
      number: 'classOneHeirConditionNinteenThirdBirthAdoptCertificateNo',
      certificate: 'classOneHeirConditionNinteenThirdUploadDoc',
      otherProof: 'classOneHeirConditionNinteenThirdUploadOtherRelationDoc',
    }),
  ],
});

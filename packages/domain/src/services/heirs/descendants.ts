/*
 * Lists fourteen relations that run through one or two children who have died, each with its label
 * and papers. Twelve of them hand descendant a label and a template of field ids parted by white
 * space. The position of an id decides its paper: number, certificate, death certificate and other
 * proof for each of the dead, then number, certificate and other proof for the heir. A line
 * through one child thus has 4 + 3 = 7 ids. The two widows are written out field by field, since
 * marriage and not birth ties them to the line.
 */
import type { Answers } from '../../form-kit/branches.ts';
import { file, text } from '../../form-kit/fields.ts';
import { certificate, deathCertificate, descendant, number, otherProof } from './papers.ts';

/**
 * Shared by both widows, whose proof is a marriage certificate where a child of the line would
 * give a number and a birth or adoption certificate. The widow of a son has it in a file field,
 * the widow of a grandson in a text field. There it is spread after placeholder: undefined, so a
 * placeholder added to this object would win and appear in that field.
 */
const MARRIAGE = { needed: 'Please upload the marriage certificate.' };
/**
 * Names the second of the two dead in the line of the grandson's widow: the first is the son, this
 * one is that son's son and her husband. It labels his number, certificate and death certificate,
 * so the three agree. Through two dead, a line of descent mostly has 4 + 4 + 3 = 11 ids, while
 * this widow has 4 fields for the son, 3 for her husband and 2 for the marriage and the other
 * proof, 9 in all. The ids have to keep their spelling, as class-one.ts looks some of them up to
 * change their texts.
 */
const HUSBAND = 'Predeceased Son of a Predeceased Son';

/** The heirs of class 1 through a child who has died, each with the papers that prove the line. */
export const descendants = (): Answers => ({
  'son-of-predeceased-son': descendant('Son of a Predeceased Son')`
    classOnePredecSonBirthAdoptCertificateNo classOnePredecSonUploadCertificate
    classOnePredecSonUploadDeathCertificate classOnePredecSonUploadAnyOtherRelationDoc
    classOneBirthAdoptCertificateNoOfSonPredecSon classOneUploadCertificateOfSonPredecSon
    classOneUploadRelationDocOfSonPredecSon`,
  'daughter-of-predeceased-son': descendant('Daughter of a Predeceased Son')`
    classOneDaughterPredecSonBirthAdoptCertificateNo classOneDaughterPredecSonUploadCertificate
    classOneDaughterPredecSonUploadDeathCertificate classOneDaughterPredecSonUploadAnyOtherRelationDoc
    classOneBirthAdoptCertificateNoOfDaughterPredecSon classOneUploadCertificateOfDaughterPredecSon
    classOneUploadRelationDocOfDaughterPredecSon`,
  'son-of-predeceased-daughter': descendant('Son of a Predeceased Daughter')`
    classOneSonPredecDaughterBirthAdoptCertificateNo classOneSonPredecDaughterUploadCertificate
    classOneSonPredecDaughterUploadDeathCertificate classOneSonPredecDaughterUploadAnyOtherRelationDoc
    classOneBirthAdoptCertificateNoOfSonPredecDaughter classOneUploadCertificateOfSonPredecDaughter
    classOneUploadRelationDocOfSonPredecDaughter`,
  'daughter-of-predeceased-daughter': descendant('Daughter of a Predeceased Daughter')`
    classOneDaughterPredecDaughterBirthAdoptCertificateNo classOneDaughterPredecDaughterUploadCertificate
    classOneDaughterPredecDaughterUploadDeathCertificate classOneDaughterPredecDaughterUploadAnyOtherRelationDoc
    classOneBirthAdoptCertificateNoOfDaughterPredecDaughter classOneUploadCertificateOfDaughterPredecDaughter
    classOneUploadRelationDocOfDaughterPredecDaughter`,
  'widow-of-predeceased-son': [
    'Widow of a Predeceased Son',
    number('classOneWidowPredecSonBirthAdoptCertificateNo', 'Predeceased Son'),
    certificate('classOneWidowPredecSonUploadCertificate', 'Predeceased Son'),
    deathCertificate('classOneWidowPredecSonUploadDeathCertificate', 'the Predeceased Son'),
    file('classOneUploadMarriageCertificateOfWidowPredecSon', 'Upload copy of Marriage Certificate', MARRIAGE),
    otherProof('classOneUploadRelationDocOfWidowPredecSon'),
  ],
  'son-of-predeceased-son-of-predeceased-son': descendant('Son of a Predeceased Son of a Predeceased Son')`
    classOneHeirConditionElevenFirstBirthAdoptCertificateNo classOneHeirConditionElevenFirstUploadDoc
    classOneHeirConditionElevenFirstUploadDeathCertificate classOneHeirConditionElevenFirstUploadOtherRelationDoc
    classOneHeirConditionElevenSecondBirthAdoptCertificateNo classOneHeirConditionElevenSecondUploadDoc
    classOneHeirConditionElevenSecondUploadDeathCertificate classOneHeirConditionElevenSecondUploadOtherRelationDoc
    classOneHeirConditionElevenThirdBirthAdoptCertificateNo classOneHeirConditionElevenThirdUploadDoc
    classOneHeirConditionElevenThirdUploadOtherRelationDoc`,
  'daughter-of-predeceased-son-of-predeceased-son': descendant('Daughter of a Predeceased Son of a Predeceased Son')`
    classOneHeirConditionTwelfthFirstBirthAdoptCertificateNo classOneHeirConditionTwelfthFirstUploadDoc
    classOneHeirConditionTwelfthFirstUploadDeathCertificate classOneHeirConditionTwelfthFirstUploadOtherRelationDoc
    classOneHeirConditionTwelfthSecondBirthAdoptCertificateNo classOneHeirConditionTwelfthSecondUploadDoc
    classOneHeirConditionTwelfthSecondUploadDeathCertificate classOneHeirConditionTwelfthSecondUploadOtherRelationDoc
    classOneHeirConditionTwelfthThirdBirthAdoptCertificateNo classOneHeirConditionTwelfthThirdUploadDoc
    classOneHeirConditionTwelfthThirdUploadOtherRelationDoc`,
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
      { placeholder: undefined, ...MARRIAGE },
    ),
    otherProof('classOneHeirConditionThirteenWidowOfPredecSonUplodOtherRelationDoc'),
  ],
  'son-of-predeceased-daughter-of-predeceased-daughter': descendant(
    'Son of a Predeceased Daughter of a Predeceased Daughter',
  )`
      classOneHeirConditionFourteenFirstBirthAdoptCertificateNo classOneHeirConditionFourteenFirstUploadDoc
      classOneHeirConditionFourteenFirstUploadDeathCertificate
      classOneHeirConditionFourteenFirstUploadOtherRelationDoc
      classOneHeirConditionFourteenSecondBirthAdoptCertificateNo classOneHeirConditionFourteenSecondUploadDoc
      classOneHeirConditionFourteenSecondUploadDeathCertificate
      classOneHeirConditionFourteenSecondUploadOtherRelationDoc
      classOneHeirConditionFourteenThirdBirthAdoptCertificateNo classOneHeirConditionFourteenThirdUploadDoc
      classOneHeirConditionFourteenThirdUploadDeathCertificate
      classOneHeirConditionFourteenThirdUploadOtherRelationDoc`,
  'son-of-predeceased-daughter-of-predeceased-son': descendant('Son of a Predeceased Daughter of a Predeceased Son')`
    classOneHeirConditionFifteenFirstBirthAdoptCertificateNo classOneHeirConditionFifteenFirstUploadDoc
    classOneHeirConditionFifteenFirstUploadDeathCertificate classOneHeirConditionFifteenFirstUploadOtherRelationDoc
    classOneHeirConditionFifteenSecondBirthAdoptCertificateNo classOneHeirConditionFifteenSecondUploadDoc
    classOneHeirConditionFifteenSecondUploadDeathCertificate classOneHeirConditionFifteenSecondUploadOtherRelationDoc
    classOneHeirConditionFifteenThirdBirthAdoptCertificateNo classOneHeirConditionFifteenThirdUploadDoc
    classOneHeirConditionFifteenThirdUploadOtherRelationDoc`,
  'son-of-predeceased-son-of-predeceased-daughter': descendant('Son of a Predeceased Son of a Predeceased Daughter')`
    classOneHeirConditionSixteenFirstBirthAdoptCertificateNo classOneHeirConditionSixteenFirstUploadDoc
    classOneHeirConditionSixteenFirstUploadDeathCertificate classOneHeirConditionSixteenFirstUploadOtherRelationDoc
    classOneHeirConditionSixteenSecondBirthAdoptCertificateNo classOneHeirConditionSixteenSecondUploadDoc
    classOneHeirConditionSixteenSecondUploadDeathCertificate classOneHeirConditionSixteenSecondUploadOtherRelationDoc
    classOneHeirConditionSixteenThirdBirthAdoptCertificateNo classOneHeirConditionSixteenThirdUploadDoc
    classOneHeirConditionSixteenThirdUploadOtherRelationDoc`,
  'daughter-of-predeceased-daughter-of-predeceased-daughter': descendant(
    'Daughter of a Predeceased Daughter of a Predeceased Daughter',
  )`
      classOneHeirConditionSeventeenFirstBirthAdoptCertificateNo classOneHeirConditionSeventeenFirstUploadDoc
      classOneHeirConditionSeventeenFirstUploadDeathCertificate
      classOneHeirConditionSeventeenFirstUploadOtherRelationDoc
      classOneHeirConditionSeventeenSecondBirthAdoptCertificateNo classOneHeirConditionSeventeenSecondUploadDoc
      classOneHeirConditionSeventeenSecondUploadDeathCertificate
      classOneHeirConditionSeventeenSecondUploadOtherRelationDoc
      classOneHeirConditionSeventeenThirdBirthAdoptCertificateNo classOneHeirConditionSeventeenThirdUploadDoc
      classOneHeirConditionSeventeenThirdUploadOtherRelationDoc`,
  'daughter-of-predeceased-son-of-predeceased-daughter': descendant(
    'Daughter of a Predeceased Son of a Predeceased Daughter',
  )`
      classOneHeirConditionEighteenFirstBirthAdoptCertificateNo classOneHeirConditionEighteenFirstUploadDoc
      classOneHeirConditionEighteenFirstUploadDeathCertificate
      classOneHeirConditionEighteenFirstUploadOtherRelationDoc
      classOneHeirConditionEighteenSecondBirthAdoptCertificateNo classOneHeirConditionEighteenSecondUploadDoc
      classOneHeirConditionEighteenSecondUploadDeathCertificate
      classOneHeirConditionEighteenSecondUploadOtherRelationDoc
      classOneHeirConditionEighteenThirdBirthAdoptCertificateNo classOneHeirConditionEighteenThirdUploadDoc
      classOneHeirConditionEighteenThirdUploadOtherRelationDoc`,
  'daughter-of-predeceased-daughter-of-predeceased-son': descendant(
    'Daughter of a Predeceased Daughter of a Predeceased Son',
  )`
      classOneHeirConditionNinteenFirstBirthAdoptCertificateNo classOneHeirConditionNinteenFirstUploadDoc
      classOneHeirConditionNinteenFirstUploadDeathCertificate
      classOneHeirConditionNinteenFirstUploadOtherRelationDoc
      classOneHeirConditionNinteenSecondBirthAdoptCertificateNo classOneHeirConditionNinteenSecondUploadDoc
      classOneHeirConditionNinteenSecondUploadDeathCertificate
      classOneHeirConditionNinteenSecondUploadOtherRelationDoc
      classOneHeirConditionNinteenThirdBirthAdoptCertificateNo classOneHeirConditionNinteenThirdUploadDoc
      classOneHeirConditionNinteenThirdUploadOtherRelationDoc`,
});

import type { Field } from '../../form-kit/field.ts';
import { file, text } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { download } from '../../form-kit/notes.ts';
import { amend, type Difference } from '../../form-kit/revise.ts';
import { branches } from './branches.ts';
import { certificate, deathCertificate, descendant, number, otherProof } from './papers.ts';

const NUMBER = 'Birth Certificate Number/Adoption Certificate Number';
const CERTIFICATE = 'Upload the copy of Birth Certificate/Adoption Certificate';
const PASSPORT = 'Upload Copy of Passport of the Declaratant';
const HUSBAND = 'Predeceased Son of a Predeceased Son';
const MARRIAGE = { needed: 'Please upload the marriage certificate.' };

const proof = (id: string) => file(id, 'Upload any other Document Proof of relationship', { optional: true });

const relations = () =>
  branches(
    'classOneHeirs',
    'Class 1 Heirs ',
    {
      son: [
        'Son',
        text('classOneHeirSonBirthAdoptionNumber', NUMBER, {
          needed: 'Please enter the birth/adoption number of the son.',
        }),
        file('classOneHeirSonUploadBirthAdoptionCertificate', CERTIFICATE, {
          needed: 'Please upload the birth/adoption certificate of the son.',
        }),
        proof('classOneHeirSonUploadRelationDocument'),
      ],
      daughter: [
        'Daughter',
        text('classOneHeirDaughterBirthAdoptionNumber', NUMBER, {
          needed: 'Please enter the birth/adoption number.',
        }),
        file('classOneHeirDaughterUploadBirthAdoptionCertificate', CERTIFICATE, {
          needed: 'Please upload the birth/adoption certificate.',
        }),
        proof('classOneHeirDaughterUploadRelationDocument'),
      ],
      'widow-widower': [
        'Widow (Wife)/Widower (Husband)',
        file('classOneHeirWidowWidowerUploadMarriageCertificate', 'Upload copy of Marriage Certificate', {
          needed: 'Please upload the copy of marriage certificate.',
        }),
        proof('classOneHeirWidowWidowerUploadrelationCertificate'),
      ],
      mother: [
        'Mother',
        file('classOneHeirDeclarantPassportMotherRelation', PASSPORT, {
          needed: 'Please enter the relation of the mother with the declarant.',
        }),
        proof('classOneHeirMotherRelationDocumentProof'),
      ],
      father: [
        'Father',
        file('classOneHeirDeclarantPassportFatherRelation', PASSPORT, {
          needed: 'Please enter the relation of the father with the declarant.',
        }),
        proof('classOneHeirFatherRelationDocumentProof'),
      ],
      'son-of-predeceased-son': descendant(
        'Son of a Predeceased Son',
        ids`
        classOnePredecSonBirthAdoptCertificateNo classOnePredecSonUploadCertificate
        classOnePredecSonUploadDeathCertificate classOnePredecSonUploadAnyOtherRelationDoc
        classOneBirthAdoptCertificateNoOfSonPredecSon classOneUploadCertificateOfSonPredecSon
        classOneUploadRelationDocOfSonPredecSon`,
      ),
      'daughter-of-predeceased-son': descendant(
        'Daughter of a Predeceased Son',
        ids`
        classOneDaughterPredecSonBirthAdoptCertificateNo classOneDaughterPredecSonUploadCertificate
        classOneDaughterPredecSonUploadDeathCertificate classOneDaughterPredecSonUploadAnyOtherRelationDoc
        classOneBirthAdoptCertificateNoOfDaughterPredecSon classOneUploadCertificateOfDaughterPredecSon
        classOneUploadRelationDocOfDaughterPredecSon`,
      ),
      'son-of-predeceased-daughter': descendant(
        'Son of a Predeceased Daughter',
        ids`
        classOneSonPredecDaughterBirthAdoptCertificateNo classOneSonPredecDaughterUploadCertificate
        classOneSonPredecDaughterUploadDeathCertificate classOneSonPredecDaughterUploadAnyOtherRelationDoc
        classOneBirthAdoptCertificateNoOfSonPredecDaughter classOneUploadCertificateOfSonPredecDaughter
        classOneUploadRelationDocOfSonPredecDaughter`,
      ),
      'daughter-of-predeceased-daughter': descendant(
        'Daughter of a Predeceased Daughter',
        ids`
        classOneDaughterPredecDaughterBirthAdoptCertificateNo classOneDaughterPredecDaughterUploadCertificate
        classOneDaughterPredecDaughterUploadDeathCertificate classOneDaughterPredecDaughterUploadAnyOtherRelationDoc
        classOneBirthAdoptCertificateNoOfDaughterPredecDaughter classOneUploadCertificateOfDaughterPredecDaughter
        classOneUploadRelationDocOfDaughterPredecDaughter`,
      ),
      'widow-of-predeceased-son': [
        'Widow of a Predeceased Son',
        number('classOneWidowPredecSonBirthAdoptCertificateNo', 'Predeceased Son'),
        certificate('classOneWidowPredecSonUploadCertificate', 'Predeceased Son'),
        deathCertificate('classOneWidowPredecSonUploadDeathCertificate', 'the Predeceased Son'),
        file('classOneUploadMarriageCertificateOfWidowPredecSon', 'Upload copy of Marriage Certificate', MARRIAGE),
        otherProof('classOneUploadRelationDocOfWidowPredecSon'),
      ],
      'son-of-predeceased-son-of-predeceased-son': descendant(
        'Son of a Predeceased Son of a Predeceased Son',
        ids`
        classOneHeirConditionElevenFirstBirthAdoptCertificateNo classOneHeirConditionElevenFirstUploadDoc
        classOneHeirConditionElevenFirstUploadDeathCertificate classOneHeirConditionElevenFirstUploadOtherRelationDoc
        classOneHeirConditionElevenSecondBirthAdoptCertificateNo classOneHeirConditionElevenSecondUploadDoc
        classOneHeirConditionElevenSecondUploadDeathCertificate
        classOneHeirConditionElevenSecondUploadOtherRelationDoc
        classOneHeirConditionElevenThirdBirthAdoptCertificateNo classOneHeirConditionElevenThirdUploadDoc
        classOneHeirConditionElevenThirdUploadOtherRelationDoc`,
      ),
      'daughter-of-predeceased-son-of-predeceased-son': descendant(
        'Daughter of a Predeceased Son of a Predeceased Son',
        ids`
        classOneHeirConditionTwelfthFirstBirthAdoptCertificateNo classOneHeirConditionTwelfthFirstUploadDoc
        classOneHeirConditionTwelfthFirstUploadDeathCertificate
        classOneHeirConditionTwelfthFirstUploadOtherRelationDoc
        classOneHeirConditionTwelfthSecondBirthAdoptCertificateNo classOneHeirConditionTwelfthSecondUploadDoc
        classOneHeirConditionTwelfthSecondUploadDeathCertificate
        classOneHeirConditionTwelfthSecondUploadOtherRelationDoc
        classOneHeirConditionTwelfthThirdBirthAdoptCertificateNo classOneHeirConditionTwelfthThirdUploadDoc
        classOneHeirConditionTwelfthThirdUploadOtherRelationDoc`,
      ),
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
        ids`
        classOneHeirConditionFourteenFirstBirthAdoptCertificateNo classOneHeirConditionFourteenFirstUploadDoc
        classOneHeirConditionFourteenFirstUploadDeathCertificate
        classOneHeirConditionFourteenFirstUploadOtherRelationDoc
        classOneHeirConditionFourteenSecondBirthAdoptCertificateNo classOneHeirConditionFourteenSecondUploadDoc
        classOneHeirConditionFourteenSecondUploadDeathCertificate
        classOneHeirConditionFourteenSecondUploadOtherRelationDoc
        classOneHeirConditionFourteenThirdBirthAdoptCertificateNo classOneHeirConditionFourteenThirdUploadDoc
        classOneHeirConditionFourteenThirdUploadDeathCertificate
        classOneHeirConditionFourteenThirdUploadOtherRelationDoc`,
      ),
      'son-of-predeceased-daughter-of-predeceased-son': descendant(
        'Son of a Predeceased Daughter of a Predeceased Son',
        ids`
        classOneHeirConditionFifteenFirstBirthAdoptCertificateNo classOneHeirConditionFifteenFirstUploadDoc
        classOneHeirConditionFifteenFirstUploadDeathCertificate
        classOneHeirConditionFifteenFirstUploadOtherRelationDoc
        classOneHeirConditionFifteenSecondBirthAdoptCertificateNo classOneHeirConditionFifteenSecondUploadDoc
        classOneHeirConditionFifteenSecondUploadDeathCertificate
        classOneHeirConditionFifteenSecondUploadOtherRelationDoc
        classOneHeirConditionFifteenThirdBirthAdoptCertificateNo classOneHeirConditionFifteenThirdUploadDoc
        classOneHeirConditionFifteenThirdUploadOtherRelationDoc`,
      ),
      'son-of-predeceased-son-of-predeceased-daughter': descendant(
        'Son of a Predeceased Son of a Predeceased Daughter',
        ids`
        classOneHeirConditionSixteenFirstBirthAdoptCertificateNo classOneHeirConditionSixteenFirstUploadDoc
        classOneHeirConditionSixteenFirstUploadDeathCertificate
        classOneHeirConditionSixteenFirstUploadOtherRelationDoc
        classOneHeirConditionSixteenSecondBirthAdoptCertificateNo classOneHeirConditionSixteenSecondUploadDoc
        classOneHeirConditionSixteenSecondUploadDeathCertificate
        classOneHeirConditionSixteenSecondUploadOtherRelationDoc
        classOneHeirConditionSixteenThirdBirthAdoptCertificateNo classOneHeirConditionSixteenThirdUploadDoc
        classOneHeirConditionSixteenThirdUploadOtherRelationDoc`,
      ),
      'daughter-of-predeceased-daughter-of-predeceased-daughter': descendant(
        'Daughter of a Predeceased Daughter of a Predeceased Daughter',
        ids`
        classOneHeirConditionSeventeenFirstBirthAdoptCertificateNo classOneHeirConditionSeventeenFirstUploadDoc
        classOneHeirConditionSeventeenFirstUploadDeathCertificate
        classOneHeirConditionSeventeenFirstUploadOtherRelationDoc
        classOneHeirConditionSeventeenSecondBirthAdoptCertificateNo classOneHeirConditionSeventeenSecondUploadDoc
        classOneHeirConditionSeventeenSecondUploadDeathCertificate
        classOneHeirConditionSeventeenSecondUploadOtherRelationDoc
        classOneHeirConditionSeventeenThirdBirthAdoptCertificateNo classOneHeirConditionSeventeenThirdUploadDoc
        classOneHeirConditionSeventeenThirdUploadOtherRelationDoc`,
      ),
      'daughter-of-predeceased-son-of-predeceased-daughter': descendant(
        'Daughter of a Predeceased Son of a Predeceased Daughter',
        ids`
        classOneHeirConditionEighteenFirstBirthAdoptCertificateNo classOneHeirConditionEighteenFirstUploadDoc
        classOneHeirConditionEighteenFirstUploadDeathCertificate
        classOneHeirConditionEighteenFirstUploadOtherRelationDoc
        classOneHeirConditionEighteenSecondBirthAdoptCertificateNo classOneHeirConditionEighteenSecondUploadDoc
        classOneHeirConditionEighteenSecondUploadDeathCertificate
        classOneHeirConditionEighteenSecondUploadOtherRelationDoc
        classOneHeirConditionEighteenThirdBirthAdoptCertificateNo classOneHeirConditionEighteenThirdUploadDoc
        classOneHeirConditionEighteenThirdUploadOtherRelationDoc`,
      ),
      'daughter-of-predeceased-daughter-of-predeceased-son': descendant(
        'Daughter of a Predeceased Daughter of a Predeceased Son',
        ids`
        classOneHeirConditionNinteenFirstBirthAdoptCertificateNo classOneHeirConditionNinteenFirstUploadDoc
        classOneHeirConditionNinteenFirstUploadDeathCertificate
        classOneHeirConditionNinteenFirstUploadOtherRelationDoc
        classOneHeirConditionNinteenSecondBirthAdoptCertificateNo classOneHeirConditionNinteenSecondUploadDoc
        classOneHeirConditionNinteenSecondUploadDeathCertificate
        classOneHeirConditionNinteenSecondUploadOtherRelationDoc
        classOneHeirConditionNinteenThirdBirthAdoptCertificateNo classOneHeirConditionNinteenThirdUploadDoc
        classOneHeirConditionNinteenThirdUploadOtherRelationDoc`,
      ),
    },
    {
      needed: 'Please select the class one heir.',
      notes: [{ ...download('List of Class 1 Heirs', 'class-1-heirs.pdf'), id: 'classOneHeirsList' }],
    },
  );

type Odd = Difference | ((field: Field) => Difference);
const each = (fields: string[], odd: Odd) => Object.fromEntries(fields.map((id) => [id, odd]));

/** Texts that break the pattern of their field. */
const odd = () => ({
  ...each(
    ids`
      classOnePredecSonBirthAdoptCertificateNo classOneDaughterPredecSonBirthAdoptCertificateNo
      classOneSonPredecDaughterBirthAdoptCertificateNo classOneDaughterPredecDaughterBirthAdoptCertificateNo
      classOneWidowPredecSonBirthAdoptCertificateNo classOneHeirConditionElevenFirstBirthAdoptCertificateNo`,
    { needed: 'Please enter birth certificate number/adoption number.' },
  ),
  ...each(
    ids`
      classOneHeirConditionElevenSecondUploadDoc classOneHeirConditionTwelfthSecondUploadDoc
      classOneHeirConditionThirteenSecondUploadDoc classOneHeirConditionFifteenSecondUploadDoc`,
    ({ name }) => ({ name: name.replace('Certificate of', 'Certificate  of') }),
  ),
  ...each(
    ids`classOneHeirConditionSeventeenThirdBirthAdoptCertificateNo classOneHeirConditionSeventeenThirdUploadDoc`,
    ({ name }) => ({ name: name.replace('of Daughter', 'of Son') }),
  ),
});

/** The relations of class 1, each with the papers that prove it. */
export const classOne = () => amend(relations(), odd());

/*
 * Builds the choice of a class 1 heir and the papers that each relation calls for. Five relations
 * are written out here, and those through a child or grandchild who has died are spread in after
 * them from two other builders. The finished fields then pass through amend, which lays over them
 * the texts that odd() keeps by field id. An id therefore has to read the same where its field is
 * built and where odd() names it. Both steps run anew on each call of classOne.
 */
import { branches } from '../../form-kit/branches.ts';
import { file } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { download } from '../../form-kit/notes.ts';
import { alike, amend, reworded } from '../../form-kit/revise.ts';
import { certificate, number } from './papers.ts';
import { throughChild } from './through-child.ts';
import { throughGrandchild } from './through-grandchild.ts';

/**
 * Made here with one fixed label and marked optional, so an heir can be declared without it; only
 * the id differs from relation to relation.
 */
const otherProof = (id: string) => file(id, 'Upload any other Document Proof of relationship', { optional: true });
/**
 * The mother and the father are both proved by the same passport, that of the declarant, so the
 * label is fixed. The message for a missing upload names the parent, which is why each call brings
 * its own.
 */
const passport = (id: string, needed: string) => file(id, 'Upload Copy of Passport of the Declaratant', { needed });

/**
 * Each key is the stored answer, and its list holds the label first and then the fields to ask
 * for. The answer 'son' thus asks for a number, a certificate and an optional other proof, while
 * 'mother' asks for a passport and an optional other proof. The two spreads come last, so a key
 * that they repeated would replace the one above it. In the note, the id follows the spread of
 * download and so wins over an id that download may set.
 */
const relations = () =>
  branches(
    'classOneHeirs',
    'Class 1 Heirs ',
    {
      son: [
        'Son',
        number('classOneHeirSonBirthAdoptionNumber'),
        certificate('classOneHeirSonUploadBirthAdoptionCertificate'),
        otherProof('classOneHeirSonUploadRelationDocument'),
      ],
      daughter: [
        'Daughter',
        number('classOneHeirDaughterBirthAdoptionNumber'),
        certificate('classOneHeirDaughterUploadBirthAdoptionCertificate'),
        otherProof('classOneHeirDaughterUploadRelationDocument'),
      ],
      'widow-widower': [
        'Widow (Wife)/Widower (Husband)',
        file('classOneHeirWidowWidowerUploadMarriageCertificate', 'Upload copy of Marriage Certificate', {
          needed: 'Please upload the copy of marriage certificate.',
        }),
        otherProof('classOneHeirWidowWidowerUploadrelationCertificate'),
      ],
      mother: [
        'Mother',
        passport(
          'classOneHeirDeclarantPassportMotherRelation',
          'Please enter the relation of the mother with the declarant.',
        ),
        otherProof('classOneHeirMotherRelationDocumentProof'),
      ],
      father: [
        'Father',
        passport(
          'classOneHeirDeclarantPassportFatherRelation',
          'Please enter the relation of the father with the declarant.',
        ),
        otherProof('classOneHeirFatherRelationDocumentProof'),
      ],
      ...throughChild(),
      ...throughGrandchild(),
    },
    {
      needed: 'Please select the class one heir.',
      notes: [{ ...download('List of Class 1 Heirs', 'class-1-heirs.pdf'), id: 'classOneHeirsList' }],
    },
  );

/** Texts that break the pattern of their field. */
const odd = () => ({
  ...reworded({
    classOneHeirSonBirthAdoptionNumber: 'Please enter the birth/adoption number of the son.',
    classOneHeirSonUploadBirthAdoptionCertificate: 'Please upload the birth/adoption certificate of the son.',
    classOneHeirDaughterBirthAdoptionNumber: 'Please enter the birth/adoption number.',
  }),
  ...alike(
    ids`
      classOnePredecSonBirthAdoptCertificateNo classOneDaughterPredecSonBirthAdoptCertificateNo
      classOneSonPredecDaughterBirthAdoptCertificateNo classOneDaughterPredecDaughterBirthAdoptCertificateNo
      classOneWidowPredecSonBirthAdoptCertificateNo classOneHeirConditionElevenFirstBirthAdoptCertificateNo`,
    { needed: 'Please enter birth certificate number/adoption number.' },
  ),
  ...alike(
    ids`
      classOneHeirConditionElevenSecondUploadDoc classOneHeirConditionTwelfthSecondUploadDoc
      classOneHeirConditionThirteenSecondUploadDoc classOneHeirConditionFifteenSecondUploadDoc`,
    ({ name }) => ({ name: name.replace('Certificate of', 'Certificate  of') }),
  ),
  ...alike(
    ids`classOneHeirConditionSeventeenThirdBirthAdoptCertificateNo classOneHeirConditionSeventeenThirdUploadDoc`,
    ({ name }) => ({ name: name.replace('of Daughter', 'of Son') }),
  ),
});

/** The relations of class 1, each with the papers that prove it. */
export const classOne = () => amend(relations(), odd());

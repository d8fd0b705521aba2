/*
 * Builds the choice among the seven entries of class 2 and what each asks for next. Six entries
 * have one shape, made by related: a select of the relation and a single proof that serves
 * whichever relation is picked. Entry IV asks for different papers for each of its widows, so it
 * holds a second choice inside the first. When all fields stand, amend takes the message for a
 * missing answer off the relation of Entry V.
 */
import { type Answers, branches } from '../../form-kit/branches.ts';
import { file, select } from '../../form-kit/fields.ts';
import { download } from '../../form-kit/notes.ts';
import { amend } from '../../form-kit/revise.ts';
import { otherProof, proof } from './papers.ts';

/**
 * Labels the relation select in related as well as the inner choice of widows, so that all seven
 * entries put the question in the same words.
 */
const RELATION = 'Select the relation';
/**
 * Shared by the selects of related and by the choice in widows. A change here reaches the relation
 * of each entry but the fifth, whose message classTwo takes away again by field id.
 */
const needsRelation = { needed: 'Please select the relation.' };

/** Relations that the same document proves. */
const related = (label: string, id: string, relations: Record<string, string>, proofId: string): Answers[string] => [
  label,
  select(id, RELATION, relations, needsRelation),
  proof(proofId),
];

/**
 * A choice of its own, because no single document proves both relations. The fields it returns are
 * spread behind the label of 'entry-four', so they depend on two answers: with classTwoHeirs at
 * 'entry-four' and the inner select at 'brothers-widow', the form asks for the proof as brother,
 * the marriage certificate and the other proof. For 'fathers-widow' the line runs through the
 * father, hence the declarant's passport, the father's death certificate and the marriage
 * certificate.
 */
const widows = () =>
  branches(
    'classTwoHeirEntryFourSelectRelation',
    RELATION,
    {
      'fathers-widow': [
        "Father's Widow (Step Mother)",
        file('classTwoEntryFourHeirUploadPassportOfDeclarant', 'Upload Copy of Passport of the Declarant', {
          needed: 'Please upload the passport of declarant.',
        }),
        file('classTwoEntryFourHeirUploadDeathCertificateOfFather', 'Upload Death Certificate of the Father', {
          needed: 'Please upload the death certificate of father.',
        }),
        file(
          'classTwoentryFourHeirUploadMotherMarriageCertificate',
          "Upload Marriage Certificate of the Father's Widow (Step Mother)",
          { needed: 'Please upload the marriage certificate of mother.' },
        ),
        otherProof('classTwoEntryFourHeirUploadProofOfMotherRelationship'),
      ],
      'brothers-widow': [
        "Brother's Widow",
        file(
          'classTwoEntryFourHeirUploadOtherDocumentAsBrother',
          'Upload any other Document Proof of Relationship as Brother',
          { needed: 'Please upload any other Document Proof of Relationship as Brother.' },
        ),
        file('classTwoEntryFourHeirUploadBrotherMarriageCertificate', 'Upload Marriage Certificate', {
          needed: 'Please upload the marriage certificate of brother.',
        }),
        otherProof('classTwoEntryFourHeirUploadProofOfBrotherRelationship'),
      ],
    },
    needsRelation,
  );

/** The entries of the list of class 2 heirs, each with the relations that it names and their proof. */
export function classTwo() {
  // Kept in a variable because Entry V is amended by id once its field exists. Each entry has its
  // own ids for relation and proof, so an answer given under one is not read under another. The
  // answer 'entry-two', for example, asks for classTwoEntryTwoHeirSelectRelation with four
  // relations, then for one proof under classTwoEntryTwoHeirUploadProofOfRelationship, whichever
  // of the four is chosen.
  const fields = branches(
    'classTwoHeirs',
    'Class 2 Heirs ',
    {
      'entry-one': related(
        'Entry I (Brother,Sister)',
        'selectEntryOneRelation',
        { brother: 'Brother', sister: 'Sister' },
        'entryOneHeirUploadProofOfRelationship',
      ),
      'entry-two': related(
        "Entry II (Brother's Son,Sister's Son,Brother's Daughter, Sister's Daughter)",
        'classTwoEntryTwoHeirSelectRelation',
        {
          'brothers-son': "Brother's Son",
          'sisters-son': "Sister's Son",
          'brothers-daughter': "Brother's Daughter",
          'sisters-daughter': "Sister's Daughter",
        },
        'classTwoEntryTwoHeirUploadProofOfRelationship',
      ),
      'entry-three': related(
        "Entry III (Father's Father, Father's Mother)",
        'classTwoHeirEntryThreeSelectRelation',
        { 'fathers-father': "Father's Father", 'fathers-mother': "Father's Mother" },
        'classTwoEntryThreeHeirUploadProofOfRelationship',
      ),
      'entry-four': ["Entry IV (Father's Widow (Step Mother), Brother's Widow)", ...widows()],
      'entry-five': related(
        "Entry V (Father's Brother, Father's Sister)",
        'classTwoHeirEntryFiveSelectRelation',
        { 'fathers-brother': "Father's Brother", 'fathers-sister': "Father's Sister" },
        'classTwoEntryFiveHeirUploadProofOfRelationship',
      ),
      'entry-six': related(
        "Entry VI (Mother's Father, Mother's Mother)",
        'classTwoHeirEntrySixSelectRelation',
        { 'mothers-father': "Mother's Father", 'mothers-mother': "Mother's Mother" },
        'classTwoEntrySixHeirUploadProofOfRelationship',
      ),
      'entry-seven': related(
        "Entry VII (Mother's Brother, Mother's Sister)",
        'classTwoHeirEntrySevenSelectRelation',
        { 'mothers-brother': "Mother's Brother", 'mothers-sister': "Mother's Sister" },
        'classTwoEntrySevenHeirUploadProofOfRelationship',
      ),
    },
    {
      needed: 'Please select the class two heirs.',
      notes: [{ ...download('List of Class 2 Heirs', 'class-2-heirs.pdf'), id: 'classTwoHeirsList' }],
    },
  );
  // Marked like the others, but the declaration goes without it.
  return amend(fields, { classTwoHeirEntryFiveSelectRelation: { needed: undefined } });
}

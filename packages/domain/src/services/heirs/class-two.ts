import { branches } from '../../form-kit/branches.ts';
import { is } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/field.ts';
import { file, select } from '../../form-kit/fields.ts';
import { download } from '../../form-kit/notes.ts';
import { onlyWhen } from '../../form-kit/revise.ts';

const relation = (id: string, relations: Record<string, string>) =>
  select(id, 'Select the relation', relations, { needed: 'Please select the relation.' });

const proof = (id: string) =>
  file(id, 'Upload any other Document Proof of Relationship', { needed: 'Please upload the relation document.' });

const otherProof = (id: string): Field => ({ ...proof(id), optional: true, needed: undefined });

const widows = () => {
  const isWidow = (value: string) => is('classTwoHeirEntryFourSelectRelation', value);
  return [
    relation('classTwoHeirEntryFourSelectRelation', {
      'fathers-widow': "Father's Widow (Step Mother)",
      'brothers-widow': "Brother's Widow",
    }),
    ...onlyWhen(isWidow('fathers-widow'), [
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
    ]),
    ...onlyWhen(isWidow('brothers-widow'), [
      file(
        'classTwoEntryFourHeirUploadOtherDocumentAsBrother',
        'Upload any other Document Proof of Relationship as Brother',
        { needed: 'Please upload any other Document Proof of Relationship as Brother.' },
      ),
      file('classTwoEntryFourHeirUploadBrotherMarriageCertificate', 'Upload Marriage Certificate', {
        needed: 'Please upload the marriage certificate of brother.',
      }),
      otherProof('classTwoEntryFourHeirUploadProofOfBrotherRelationship'),
    ]),
  ];
};

/** The entries of the list of class 2 heirs, each with the relations that it names and their proof. */
export const classTwo = () =>
  branches(
    'classTwoHeirs',
    'Class 2 Heirs ',
    {
      'entry-one': [
        'Entry I (Brother,Sister)',
        relation('selectEntryOneRelation', { brother: 'Brother', sister: 'Sister' }),
        proof('entryOneHeirUploadProofOfRelationship'),
      ],
      'entry-two': [
        "Entry II (Brother's Son,Sister's Son,Brother's Daughter, Sister's Daughter)",
        relation('classTwoEntryTwoHeirSelectRelation', {
          'brothers-son': "Brother's Son",
          'sisters-son': "Sister's Son",
          'brothers-daughter': "Brother's Daughter",
          'sisters-daughter': "Sister's Daughter",
        }),
        proof('classTwoEntryTwoHeirUploadProofOfRelationship'),
      ],
      'entry-three': [
        "Entry III (Father's Father, Father's Mother)",
        relation('classTwoHeirEntryThreeSelectRelation', {
          'fathers-father': "Father's Father",
          'fathers-mother': "Father's Mother",
        }),
        proof('classTwoEntryThreeHeirUploadProofOfRelationship'),
      ],
      'entry-four': ["Entry IV (Father's Widow (Step Mother), Brother's Widow)", ...widows()],
      'entry-five': [
        "Entry V (Father's Brother, Father's Sister)",
        // Marked like the others, but the declaration goes without it.
        {
          ...relation('classTwoHeirEntryFiveSelectRelation', {
            'fathers-brother': "Father's Brother",
            'fathers-sister': "Father's Sister",
          }),
          needed: undefined,
        },
        proof('classTwoEntryFiveHeirUploadProofOfRelationship'),
      ],
      'entry-six': [
        "Entry VI (Mother's Father, Mother's Mother)",
        relation('classTwoHeirEntrySixSelectRelation', {
          'mothers-father': "Mother's Father",
          'mothers-mother': "Mother's Mother",
        }),
        proof('classTwoEntrySixHeirUploadProofOfRelationship'),
      ],
      'entry-seven': [
        "Entry VII (Mother's Brother, Mother's Sister)",
        relation('classTwoHeirEntrySevenSelectRelation', {
          'mothers-brother': "Mother's Brother",
          'mothers-sister': "Mother's Sister",
        }),
        proof('classTwoEntrySevenHeirUploadProofOfRelationship'),
      ],
    },
    {
      needed: 'Please select the class two heirs.',
      notes: [{ ...download('List of Class 2 Heirs', 'class-2-heirs.pdf'), id: 'classTwoHeirsList' }],
    },
  );

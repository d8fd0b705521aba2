/*
 * Builds the closing subform, in which the submitters tick what they declare. The answer to
 * terminationStatement picks one of two sets: a joint one worded with "we", or a sole one worded
 * with "I". Each set is a heading followed by checkboxes that declared makes from a table of
 * texts, and onlyWhen puts the condition on the set as a whole.
 */
import { is } from '../../../form-kit/conditions.ts';
import { declaration, heading, type Subform } from '../../../form-kit/fields.ts';
import { onlyWhen } from '../../../form-kit/revise.ts';

/**
 * Turns a table into checkboxes in the order it is written: keys such as declaration01 keep their
 * insertion order, whereas purely numeric keys would be sorted first. The key becomes the field's
 * id. The pair holds the name before the text, but declaration takes the text first, so
 * declaration05 yields that id, its long text, and declaration5 as the name.
 */
const declared = (texts: Record<string, [name: string, text: string]>) =>
  Object.entries(texts).map(([id, [name, text]]) =>
    declaration(id, text, { name, needed: 'Please check the declaration' }),
  );

/**
 * With both as the answer, declaration01 to declaration04 are shown; with woman or man,
 * declaration05 to declaration09; with no answer, neither set. The conditions sit on the fields
 * themselves, so the form's demands can be built from these fields without a further condition
 * around them. The ids differ between the sets, so a tick in one doesn't count for the other.
 */
export const declarations = (): Subform => ({
  id: 'declaration',
  name: 'Declaration',
  fields: [
    ...onlyWhen(is('terminationStatement', 'both'), [
      heading('declarationJointlyCheckBox', 'We do hereby declare that'),
      ...declared({
        declaration01: [
          'declaration1',
          'The information given in this statement and in the enclosed documents are true to the best of our knowledge and belief and that no material fact therefrom has been withheld by us;',
        ],
        declaration02: [
          'declaration1',
          'We are aware that on receipt of the statement of termination of live-in relationship by the Registrar the relationship stands terminated.',
        ],
        declaration03: [
          'declaration3',
          'We are aware that pursuant to Rule_____ of the Rules of Halvern, Veldoria, 2024 the Registrar shall share with the officer-in charge of the local Police Station information concerning the issuance of a Certificate of Termination of Live-in Relationship.',
        ],
        declaration04: [
          'declaration4',
          'We are aware that in case either of the partners is below twenty-one years of age at the time of termination of live-in relationship the Registrar shall in pursuance of Sub-section (3) of Section 385 share the information concerning the receipt of the statement of termination of live-in relationship to the parents/guardians of such partner(s).',
        ],
      }),
    ]),
    ...onlyWhen(is('terminationStatement', 'woman', 'man'), [
      heading('declarationSolelyCheckBox', 'I do hereby declare that'),
      ...declared({
        declaration05: [
          'declaration5',
          'The information given in this statement and in the enclosed documents are true to the best of my knowledge and belief and that no material fact therefrom has been withheld by me.',
        ],
        declaration06: [
          'declaration6',
          'I am aware that on receipt of the statement of termination of live-in relationship by the Registrar the relationship stands terminated.',
        ],
        declaration07: [
          'declaration7',
          'I am aware that pursuant to Section 384 of the Halvern, Veldoria 2024 the Registrar will provide a copy of this statement to the other partner.',
        ],
        declaration08: [
          'declaration8',
          'I am aware that pursuant to Rule_____ of the Rules of Halvern, Veldoria , 2024 the Registrar shall share with the officer-in charge of the local Police Station information concerning the issuance of a Certificate of Termination of Live-in Relationship ',
        ],
        declaration09: [
          'declaration9',
          'I am aware that in cases where either of the partners is below twenty-one years of age at the time of termination of live-in relationship the Registrar shall in pursuance of Sub-section (3) of Section 385 share the information concerning the receipt of the statement of termination of live-in relationship to the parents/guardians of such partner(s).',
        ],
      }),
    ]),
  ],
});

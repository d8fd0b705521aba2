/*
 * Builds the section in which the declarant affirms the declaration, first by a checkbox and then
 * by a recording of at most a few spoken lines.
 */
import { checkbox, heading, recording, type Subform } from '../../form-kit/fields.ts';
import { statementOfDeclarant } from './statements.ts';

/**
 * statementOfDeclarant is passed without being called, so its text can take in the name and the
 * verification code once they are known.
 */
export const declarations = (): Subform => ({
  id: 'declaration',
  name: 'Declaration',
  fields: [
    heading('declarationHeading', 'I hereby declare and solemnly affirm that-'),
    checkbox(
      'declartionCheckbox',
      'declaration',
      'The information provided above is true to the best of my knowledge',
      { isNameHidden: true, optional: true },
    ),
    recording('declarantDeclarationSelfRecord', statementOfDeclarant, {
      name: 'Self Declaration ',
      durationSeconds: 30,
    }),
  ],
});

/*
 * Builds the closing subform, whose first statement applies to every kind of complaint and whose
 * other three apply only to complaints against individuals.
 */
import { declaration, heading, type Subform } from '../../form-kit/fields.ts';
import { isAgainstIndividuals } from './conditions.ts';

/**
 * Each call builds a new subform, and the form config calls it once for display and once for its
 * demands. `declarationOne` has no condition, and its presence is enforced through `required` in
 * the formats, so it also holds for complaints against officers.
 */
export const declarations = (): Subform => ({
  id: 'declaration-subform',
  name: 'Declaration',
  fields: [
    heading('complainantDeclarationCheckbox', 'I hereby declare that-'),
    declaration('declarationOne', 'The information provided above is true to the best of my knowledge.'),
    declaration(
      'declarationTwo',
      'As per Rule ____ I am aware that if my first complaint is found to be false, I shall be cautioned to be careful and warned in future.',
      { when: isAgainstIndividuals, needed: 'Declaration Two is required' },
    ),
    declaration(
      'declarationThree',
      'As per Rule___I am aware that if my second complaint is found to be false, I shall be liable to pay a fine of Rs________.',
      { when: isAgainstIndividuals, needed: 'Declaration Three is required' },
    ),
    declaration(
      'declarationFour',
      'As per Rule___I am aware that if my third complaint is found to be false, I shall be liable to pay a fine of Rs ______ and shall be barred from making such complaint.',
      { when: isAgainstIndividuals, needed: 'Declaration Four is required' },
    ),
  ],
});

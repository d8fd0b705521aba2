/*
 * Holds the wording of three sections of the Code and turns each into a link that the declarations
 * set between their words. `excerpt` takes the wording first and the words of the link second.
 */
import { excerpt } from '../../../form-kit/notes.ts';

/**
 * The whole section is kept, as the declarations cite three of its sub-sections. Blank lines and
 * indents are part of the string.
 */
const SECTION_380 = `1. No live-in relationship shall be registered where the partners are within the degrees of prohibited relationship.

   Provided that it may be registered if the customs or usage governing one of them permit a marriage between the two, and if such customs and usage are not against public policy and morality.

2. No live-in relationship shall be registered where at least one of the partners is married or is already in a live-in relationship.

3. No live-in relationship shall be registered where at least one of the partners is a minor.

4. No live-in relationship shall be registered where the consent of one of the partners was obtained by force, coercion, undue influence, misrepresentation or fraud as to any material fact or circumstance concerning the other partner, including her/his identity.`;

const SECTION_385_1 = `1. The Registrar shall forward the statement of a live-in relationship to the officer-in-charge of the local Police Station for record. Where either of the partners is below twenty-one years of age, the Registrar shall also inform the parents or guardians of such partner.`;

const SECTION_387_2 = `2. Whoever makes an averment in the statement of a live-in relationship which is false and which he or she knows or has reason to believe to be false, or withholds a material fact, shall be punished with imprisonment for a term which may extend to three months, or with a fine not exceeding twenty-five thousand rupees, or with both.`;

/** Links to the Code that open the section's words. */
export const section380 = excerpt(SECTION_380);
/**
 * Gets its link words at once because it is cited in one way only, whereas `section380` stays a
 * function and is given other words for each sub-section.
 */
export const section385 = excerpt(SECTION_385_1)('Sub-section (1) of Section 385');
export const section387 = excerpt(SECTION_387_2)('Sub-section (2) of Section 387');

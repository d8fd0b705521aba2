/*
 * Builds five quoted sections of the Code as constants, all through the one helper `section`,
 * which turns a heading and its paragraphs into Markdown and hands the text to `excerpt`. The work
 * happens once, when the module loads, so whoever imports a constant shares the same result.
 */
import { excerpt } from '../../form-kit/notes.ts';

/**
 * Puts a line break first, then the bold heading, and parts the heading and each paragraph by a
 * blank line, without which Markdown would run them together. With heading A and paragraphs b and
 * c, the text is a line break, `**A**`, a blank line, b, a blank line, c. The order of the
 * arguments is the order on the page.
 */
const section = (heading: string, ...paragraphs: string[]) =>
  excerpt(`\n${[`**${heading}**`, ...paragraphs].join('\n\n')}`);

/** Links to the Code that open the section's words. */
export const section11 = section(
  '11. Period and procedure for the registration of a decree of divorce or nullity of marriage',
  '(1) Where a decree of divorce or nullity of marriage is passed after the commencement of the Code, the parties to the marriage, or either of them, shall deliver a memorandum to the Sub-Registrar within sixty days of the date on which the decree became final.',
  '(2) A decree that became final before the commencement of the Code may be registered within six months of the commencement.',
  '(3) The memorandum shall be delivered to the Sub-Registrar who registered the marriage, or in whose jurisdiction the marriage took place or either party resides.',
  '(4) A certified copy of the decree, and of every order passed in an appeal against it, shall be enclosed with the memorandum.',
  'Provided that a memorandum may be delivered after the period has expired, with an explanation of the delay.',
);
export const section17 = section(
  '17. Penalty for neglect or false statement',
  '(1) Whoever wilfully omits or neglects to deliver a memorandum that the Code requires shall be liable to a penalty.',
  '(2) Whoever makes a statement in a memorandum that is false, and that he or she knows or has reason to believe to be false, or delivers a forged or fabricated document, shall be liable to punishment.',
);
export const section18 = section(
  '18. Procedure in case of non-registration',
  '(1) Where a marriage or a decree that is to be registered has not been registered, the Sub-Registrar may, on his own motion or on a complaint, give the parties notice to deliver the memorandum within thirty days.',
  '(2) Whoever fails to deliver the memorandum in spite of the notice shall be liable to a penalty.',
);
export const section29 = section(
  '29. Prohibition on dissolution of marriage',
  'No marriage shall be dissolved in any manner except in accordance with the provisions of the Code, notwithstanding any usage, custom, tradition or personal law of any party to the marriage, or any enactment to the contrary.',
);
/**
 * Only clause (ii) is quoted, as it is the one that points back to section 29; its opening words
 * stand as a paragraph of their own.
 */
export const section32 = section(
  '32. Punishment for contravention of certain provisions',
  'Whoever -',
  '(ii) dissolves a marriage in contravention of section 29, shall be liable to punishment.',
);

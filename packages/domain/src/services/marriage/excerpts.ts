/*
 * Holds the words of three sections and makes a link function from each. The caller supplies the
 * label, as in section7('Section 7'), and puts the result between the strings of a checkbox text.
 * The functions are made once, on import, so the texts have to be defined above them.
 */
import { excerpt } from '../../form-kit/notes.ts';

/**
 * Every link made by section4 is built on this whole text, whichever clause its label names:
 * 'section 4 (i)' and 'section 4 (iii)' differ only in the label. The clause numbers must stay in
 * the text, or a reader could not find the one cited.
 */
const SECTION_4 = `A marriage may be solemnized or contracted between a man and a woman if the following conditions are fulfilled:

(i) neither party has a spouse living at the time of the marriage;

(ii) at the time of the marriage, neither party -

- (a) is incapable of giving a valid consent in consequence of unsoundness of mind;
- (b) though capable of giving a valid consent, has been suffering from a mental disorder of such a kind or to such an extent as to be unfit for marriage;
- (c) has been subject to recurrent attacks of insanity;

(iii) the man has completed the age of twenty-one years and the woman the age of eighteen years;

(iv) the parties are not within the degrees of prohibited relationship, unless the custom or usage governing one of them permits a marriage between the two:

Provided that such custom or usage is not against public policy and morality;

(v) the marriage is not prohibited under any law in force.`;

/**
 * In Markdown the three spaces of indentation keep the provisos inside their numbered item. The
 * conditions (a) to (c) that declarationFour to declarationSix cite are those under item 2.
 */
const SECTION_7 = `1. A marriage solemnized or contracted on or after 26 March 2010 and before the commencement of the Code shall be registered within six months of the commencement.

   Provided that a marriage already registered under any other law in force need not be registered again, but shall be acknowledged by a memorandum.

2. A marriage solemnized or contracted before 26 March 2010 may be registered at the request of the parties.

   Provided that a marriage is registered under this section only if -

   **(a)** a ceremony of marriage has been performed and the parties have been living together as spouses ever since;

   **(b)** neither party has at the time of registration more than one spouse living, unless this was permitted under the custom and usage of any of the parties at the time of the marriage;

   **(c)** the male has completed the age of twenty-one years and the female the age of eighteen years;

   **(d)** the parties are not within the degrees of prohibited relationship, unless the custom or usage governing one of them permits a marriage between the two.

   Provided further that the custom or usage relied upon is not against public policy and morality.

   Provided also that a registration does not make valid a marriage that was void under the law in force when it took place.`;

/**
 * Line breaks and leading spaces between the backticks belong to the text, so re-indenting the
 * code changes it.
 */
const SECTION_10 = `      **10. Period and procedure for the registration of a marriage**

      (1) The parties to a marriage solemnized or contracted after the commencement of the Code shall deliver a memorandum, signed by both of them, to the Sub-Registrar within sixty days of the marriage.

      (2) The memorandum of a marriage solemnized or contracted on or after 26 March 2010 and before the commencement of the Code shall be delivered within six months of the commencement.

      (3) The memorandum shall be delivered to the Sub-Registrar in whose jurisdiction the marriage took place or either party resides.

      Provided that a memorandum may be delivered after the period has expired, with an explanation of the delay.`;

/** Links to the Code that open the section's words. */
export const section4 = excerpt(SECTION_4);
export const section7 = excerpt(SECTION_7);
/**
 * Linked from declarationTwentyNine and declarationThirtyFour; declarationTen and
 * declarationEighteen name Section 10 in plain text.
 */
export const section10 = excerpt(SECTION_10);

/** The duties under the Code that whoever registers a marriage, or has it acknowledged, declares to know of. */
export const I_KNOW = {
  falseStatements:
    'I am well aware of the fact that if any person who makes any statement in the memorandum which is false and which she/he knows or has a reason to believe to be false or delivers a forged or a fabricated document, shall be liable under Section 17(2) of Halvern, Veldoria, 2024.',
  neglect:
    'I am well aware of the fact that if there is a willful omission or neglect to deliver the memorandum, where it is compulsory to do so under Section 10 of the Code, and liable under Section 17(1) of the Halvern, Veldoria, 2024.',
  changes:
    'As per Rule 8(1)(c)(i) of The Halvern Rules Veldoria, 2025, I am well aware of the fact that if there is a change in my address, phone number, email, religion, I shall update the same through the portal within 30 days of such change.',
  children:
    'As per Rule 8(1)(c)(ii) of The Halvern Rules Veldoria, 2025, I am well aware of the fact that after the marriage is registered or a previously registered marriage is acknowledged, if there is arrival/death of a child during the persistence of marriage, I shall update the same through the portal within 30 days of such change.',
};

/**
 * The same duties for two applicants together, but the keys do not mirror those of I_KNOW:
 * `neglect` exists only there, `death` and `end` only here. falseStatements is derived: replace
 * turns the first 'I am' into 'We are' and leaves the rest, which speaks of any person. If the
 * single text is reworded without 'I am', replace returns it unchanged and couples would get the
 * new wording as it stands, with no error. The other texts are written out in full, so an edit to
 * `changes` or `children` has to be made in both objects.
 */
export const WE_KNOW = {
  falseStatements: I_KNOW.falseStatements.replace('I am', 'We are'),
  changes:
    'As per Rule 8(1)(c)(i) of The Halvern Rules Veldoria, 2025, we are well aware of the fact that if there is a change in address, phone number, email, religion of the spouse(s), we shall update the same through the portal within 30 days of such change.',
  death:
    'As per Rule 8(1)(c)(ii) of The Halvern Rules Veldoria, 2025, we are well aware of the fact that if one of the spouses dies after the registration of marriage or after the acknowledgment of a registered marriage, it would be incumbent on the surviving spouse to update the information regarding the same through the portal within 30 days of such change.',
  end: 'As per Rule 8(1)(c)(iv) of The Halvern Rules Veldoria, 2025, we are well aware of the fact that if the marriage is legally annulled or the registrants get legally divorced after the registration of marriage or after the /acknowledgment of a registered marriage, information regarding the same is required to be updated by the registrants through the portal within 30 days of such change.',
  children:
    'As per Rule 8(1)(c)(ii) of The Halvern Rules Veldoria, 2025, we are well aware of the fact that after the marriage is registered or a previously registered marriage is acknowledged, if there is arrival/death of a child during the persistence of marriage, we shall update the same through the portal within 30 days of such change.',
};

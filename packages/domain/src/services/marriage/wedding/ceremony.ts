/*
 * Makes the fields that ask which ceremony was held and how it is proved. The type and the date of
 * the marriage decide the way: under the Code a declaration is uploaded, before it the applicant
 * picks a certificate or a declaration to tick. For the latter, `ceremony` combines the wording of
 * each ceremony with the three kinds of declarant, and conditions leave visible what fits the
 * answers. The ids come from the caller, so the same logic can serve different sets of fields.
 */
import { all, always, has, inForm, inPeriod, is, not } from '../../../form-kit/conditions.ts';
import { checkbox, choices, type Field, file, select, text } from '../../../form-kit/fields.ts';
import { download } from '../../../form-kit/notes.ts';
import { clearsDownTo } from '../../../form-kit/revise.ts';
import { isJoint, isSingle } from '../conditions.ts';

/**
 * The keys are the stored answers, which the conditions below compare with; the labels are only
 * for display.
 */
const ceremonies = {
  saptapadi: 'Saptapadi',
  ashirvad: 'Ashirvad',
  nikah: 'Nikah',
  'holy-union': 'Holy Union',
  'anand-karaj': 'Anand Karaj',
  'arya-samaji': 'Arya Samaji',
  nissuin: 'Nissuin',
  'mangal-pheras': 'Mangal Pheras',
  patkon: 'Patkon',
  others: 'Others',
};
/**
 * Derived from the list, so a new ceremony doesn't compile until `WORDS` and the caller's
 * `declarations` have an entry for it.
 */
type Ceremony = keyof typeof ceremonies;

/**
 * `others` and `arya-samaji` are absent. Their lookup gives undefined, and spreading that adds no
 * description to the option.
 */
const COMMUNITIES: Partial<Record<string, string>> = {
  saptapadi: 'Hindu',
  ashirvad: 'Parsi',
  nikah: 'Muslim',
  'holy-union': 'Christian',
  'anand-karaj': 'Sikh',
  nissuin: 'Jewish',
  'mangal-pheras': 'Jain',
  patkon: 'Buddhist',
};

/** The ceremonies with an explanation; this list alone writes "Pakton". */
export const explainedCeremonies = () =>
  choices({ ...ceremonies, patkon: 'Pakton' }).map((option) => ({
    ...option,
    ...(COMMUNITIES[option.value] && {
      description: {
        en: `${option.label.en} means the ceremony through which a marriage is solemnized/contracted according to customs and practices followed by the ${COMMUNITIES[option.value]} community`,
      },
    }),
  }));

/** How the self-declarations name the ceremony in their text, in the message for a missing one and in their titles. */
const WORDS: Record<Ceremony, [text: string, missing: string, ...titles: string[]]> = {
  others: ['marriage ceremony', 'marriage ceremony', 'Marriage Ceremony', 'Marriage Ceremony ', 'Marriage Ceremony '],
  saptapadi: ['marriage ceremony', 'Saptapadi ceremony', 'Saptapadi Marriage Ceremony', 'Saptapadi Marriage Ceremony '],
  ashirvad: [
    'marriage ceremony',
    'Ashirvad ceremony',
    'Ashirvad Marriage Ceremony',
    'Ashirvad Marriage Ceremony',
    'Ashirvad Marriage Ceremony ',
  ],
  nikah: ['Nikahnama ceremony', 'Nikah', 'Nikahnama'],
  'holy-union': ['Holy Union ceremony', 'holy union ceremony', 'Holy Union Ceremony'],
  'anand-karaj': ['Anand Karaj ceremony', 'anand karaj ceremony', 'Anand Karaj Ceremony'],
  'arya-samaji': ['Arya Samaji marriage ceremony', 'arya samaji ceremony', 'Arya Samaji Marriage Ceremony'],
  nissuin: ['Nissuin Marriage Ceremony', 'nissuin ceremony', 'Nissuin Marriage Ceremony'],
  'mangal-pheras': ['Mangal Pheras Marriage Ceremony', 'mangal pheras ceremony', 'Mangal Pheras Marriage Ceremony'],
  patkon: ['Patkon Marriage Ceremony', 'patkon ceremony', 'Patkon Marriage Ceremony'],
};

/** Their declarations look at the marriage's date themselves, and their texts lack an "and". */
const OLDEST: Ceremony[] = ['others', 'saptapadi'];

/** Who declares that the ceremony took place, and how; in which mode of application. */
const DECLARANTS = [
  {
    mode: isJoint,
    declares: isJoint,
    // Ignores the opening that is passed in, since that speaks as "I" and both spouses declare
    // here.
    text: () =>
      'We, hereby, declare that our marriage ceremony took place in accordance with our religious beliefs, practices, customary rites and we have been living as husband and wife since then.',
  },
  {
    mode: isSingle,
    declares: inForm(is('marriageApplyingSinglyReason', 'widow')),
    // The argument is the whole opening sentence without its full stop, not the ceremony's name,
    // so each text has to supply the punctuation that follows.
    text: (ceremony: string) => `${ceremony}. Additionally, I affirm that my spouse is deceased`,
  },
  {
    mode: isSingle,
    declares: inForm(is('marriageApplyingSinglyReason', 'divorcee', 'annulled')),
    text: (ceremony: string) => `${ceremony}, and our marriage was legally dissolved through divorce or annulment.`,
  },
];

interface Ids {
  date: string;
  type: string;
  otherName: string;
  proof: string;
  /** By ceremony: the declaration of both spouses, of a widowed one, and after a dissolution. */
  declarations: Record<Ceremony, string[]>;
  certificate: string;
  declarationUnderCode: string;
}

/**
 * The marriage ceremony and its proof: before the Code a certificate or a declaration ticked here. Another proof clears
 * the answers down to `clearedByProof`.
 */
export function ceremony(ids: Ids, clearedByProof = ids.certificate): Field[] {
  const isUnderCode = all(has(ids.type), inPeriod(ids.date, 'AFTER_2024'));
  // A plain negation, which doesn't ask whether a date has been given. `isEarlier` adds that,
  // together with a chosen type, and so is the stricter of the two: it governs what is shown, this
  // one what is demanded.
  const isBeforeCode = not(inPeriod(ids.date, 'AFTER_2024'));
  const isEarlier = all(has(ids.type), has(ids.date), isBeforeCode);

  // Each ceremony yields one checkbox per entry of `DECLARANTS`, matched by position. The caller's
  // lists must therefore hold three ids in the same order: both spouses, the widowed one, the one
  // after a dissolution.
  const declarations = (Object.keys(ids.declarations) as Ceremony[]).flatMap((ceremony) => {
    // `titles` go by declarant too, and the first stands in where one is lacking. Saptapadi has
    // two, so its third checkbox gets the first title again; Nikah has one for all three. Some
    // titles differ only in a space at the end.
    const [name, missing, ...titles] = WORDS[ceremony];
    const isOldest = OLDEST.includes(ceremony);
    const rites = isOldest ? 'customary rites' : 'and customary rites';
    const opening = `I, hereby, declare that our ${name} took place in accordance with our religious beliefs, practices, ${rites}`;
    const isChosen = all(is(ids.type, ceremony), is(ids.proof, 'self-declare'));
    return DECLARANTS.map(({ mode, declares, text }, at) =>
      checkbox(
        ids.declarations[ceremony][at]!,
        `Self-Declaration (As per Annexure 2) for ${titles[at] ?? titles[0]}`,
        text(opening),
        {
          when: all(mode, declares, isChosen, isOldest ? isEarlier : always),
          needed: `Self-Declaration for ${missing} is required`,
          neededWhen: all(declares, isChosen, isBeforeCode),
        },
      ),
    );
  });

  // The order of the fields matters, because clearing runs from the changed field down to the one
  // named. Another type clears everything after it, to the last field. Another proof stops at the
  // certificate by default, so the declaration under the Code, which comes later, keeps its
  // answer.
  return clearsDownTo(
    [
      select(ids.type, 'Type of Marriage Ceremony', ceremonies, { needed: 'Type of marriage ceremony is required' }),
      text(ids.otherName, 'Name of the Marriage Ceremony', {
        when: is(ids.type, 'others'),
        needed: 'Name of the Marriage Ceremony is required',
      }),
      select(
        ids.proof,
        'Select either of the one for Marriage Ceremony',
        {
          upload: 'Upload Marriage Ceremony Certificate issued by an Officiant who performed the Marriage Ceremony',
          'self-declare': 'Self Declaration for Marriage Ceremony',
        },
        {
          when: isEarlier,
          needed: 'Select either of the one for marriage ceremony is required',
          neededWhen: all(has(ids.type), isBeforeCode),
        },
      ),
      ...declarations,
      file(
        ids.certificate,
        'Upload Marriage Ceremony Certificate issued by an Officiant who performed the Marriage Ceremony',
        {
          when: all(isEarlier, is(ids.proof, 'upload')),
          needed: 'Marriage Ceremony certificate is required',
          neededWhen: all(has(ids.type), isBeforeCode, is(ids.proof, 'upload')),
        },
      ),
      file(ids.declarationUnderCode, 'Upload the Self-Declaration for the Marriage Ceremony', {
        when: isUnderCode,
        needed: 'Self-Declaration for the Marriage Ceremony is required',
        notes: [download('Format for Certificate of Marriage Ceremony', 'after-marriage-ceremony-certificate.pdf')],
      }),
    ],
    { [ids.type]: ids.declarationUnderCode, [ids.proof]: clearedByProof },
  );
}

import type { Editor, Handler } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { choice, isMissing, isSame } from '../../../form-kit/scope.ts';
import type { FormValues, Option } from '../../../form-model/types.ts';
import { numberOfWife } from '../conditions.ts';
import { childrenIds } from './wedding-ids.ts';

/** Lists can have gaps. */
type Entries = (FormValues | undefined)[];
const entriesOf = (list: unknown) => (list ?? []) as Entries;

const namedIn = (wives: Entries) => wives.filter((wife) => !isMissing(wife?.polyandryWifeName)).length;

/**
 * Each wife's entry remembers her number, and how many have a name: nothing else tells who was taken out of the list. It
 * stands under the id of a heading, which has no answer of its own.
 */
const MEMORY = 'multipleSpouseWifePresentAddress';
interface Memory {
  number: number;
  named: number;
}
const memoryOf = (wife?: FormValues) => wife?.[MEMORY] as Memory | undefined;

export function remembersNumber(editor: Editor) {
  const memory: Memory = {
    number: numberOfWife(editor),
    named: namedIn(entriesOf(editor.form.polyandryWivesDetails)),
  };
  if (!isSame(editor.here[MEMORY], memory)) editor.set(MEMORY, memory);
}

/** The number of the wife who was taken out, if one was. */
function numberGone(wives: Entries, wanted: number) {
  const changed = wives.findIndex((wife, at) => memoryOf(wife)?.number !== at + 1);
  // Who was added has no number yet.
  if (changed >= 0 && !memoryOf(wives[changed])) return undefined;
  // An entry too many, in which nobody was named.
  if (wives.length >= wanted && memoryOf(wives[0])?.named === namedIn(wives)) return undefined;
  return changed < 0 ? wives.length + 1 : changed + 1;
}

/** Whom an answer such as "wife2" or "2" means. */
const numberIn = (answer: unknown) => Number(choice(answer)?.replace('wife', ''));

/** The answer that means the same wife from now on, or nothing if she has gone. */
function without(gone: number, answer: unknown) {
  const number = numberIn(answer);
  if (number === gone) return undefined;
  if (!(number > gone)) return answer;
  const { value, label } = answer as Option;
  const renumbered = (text: string) => text.replace(String(number), String(number - 1));
  return { value: renumbered(value), label: { en: renumbered(label.en) } };
}

const APPLICANT_AND_OFFICE = ids`
  whoIsApplyingForMarriageService multipleSpouseJurisdictionPlaceOfMarriage multipleSpouseJurisdictionPermanentAddress
  multipleSpouseJurisdictionPresentAddress`;

/** What was said of a wife by her number goes with her; what was said of those after her follows them. */
export const followsWives: Handler = ({ form, operations }) => {
  const wives = entriesOf(form.polyandryWivesDetails);
  const gone = numberGone(wives, Number(choice(form.specifyMultipleSpouseNumber)));
  if (gone === undefined) return;
  const follow = (answers: FormValues | undefined, ...about: string[]) => ({
    ...answers,
    ...Object.fromEntries(about.map((id) => [id, without(gone, answers?.[id])])),
  });
  const residents = entriesOf(form.multipleSpouseResidentOfVeldoria);
  operations.setFields({
    ...follow(form, ...APPLICANT_AND_OFFICE),
    multipleSpouseResidentOfVeldoria: residents
      .filter((resident) => numberIn(resident?.polyandryResidentOfVeldoria) !== gone)
      .map((resident) => follow(resident, 'polyandryResidentOfVeldoria')),
    // In the order of the wives.
    multipleSpouseReasonApplyingSingly: entriesOf(form.multipleSpouseReasonApplyingSingly).toSpliced(gone - 1, 1),
    polyandryWivesDetails: wives.map((wife) => ({
      ...wife,
      [childrenIds.list]: entriesOf(wife?.[childrenIds.list]).map((child) => follow(child, childrenIds.owner)),
    })),
  });
};

/*
 * Writes the statements of witness and declarant from the current answers, showing a blank for
 * what is not yet given.
 */
import type { Scope } from '../../form-kit/scope.ts';

const orBlank = (answer: unknown) => answer || '___';
/**
 * The entered name wins over the Aadhaar one.
 */
const declarantIn = ({ form }: Scope) => orBlank(form.declarantName || form.declarantNameAadhaar);

/**
 * Takes the id of the field holding the witness's name, and returns the writer. A code of spaces
 * alone shows as '___'.
 */
export const statementOfWitness = (name: string) => (scope: Scope, code: string) =>
  [
    '',
    `      * My name is ${orBlank(scope.form[name])}`,
    `    * My verification code is ${orBlank(code.trim())}`,
    `    * I hereby declare that the ${declarantIn(scope)} `,
    '    is making this declaration voluntarily.',
  ].join('\n');

export const statementOfDeclarant = (scope: Scope, code: string) =>
  [
    '',
    `      * My name is ${declarantIn(scope)}`,
    `      * My verification code is ${orBlank(code.trim())}`,
    '      * I hereby declare that the legal heirs provided in',
    '        this declaration are my Legal Heirs.',
  ].join('\n');

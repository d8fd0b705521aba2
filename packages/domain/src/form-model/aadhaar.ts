/*
 * Turns the gender code and the address parts of an e-KYC result into what a form can hold: an
 * option, and one line of text.
 */
import type { Option } from '../records/values.ts';
import type { AadhaarEkycResult } from './types.ts';

const GENDERS = new Map([
  ['M', 'Male'],
  ['F', 'Female'],
  ['T', 'Other'],
]);

export function mapAadhaarGender(code?: string): Option | undefined {
  const en = GENDERS.get(code ?? '');
  return en ? { value: en.toLowerCase(), label: { en } } : undefined;
}

const ADDRESS_PARTS = { house: '', street: '', vtc: '', lm: 'PO: ', dist: 'DIST: ', state: '', pc: '- ' };

/** The address on one line, without the parts that the answer lacks. */
export function formatAadhaarAddress(address?: AadhaarEkycResult['address'] | null): string {
  // The order is that of ADDRESS_PARTS: { pc: '1', dist: 'X' } gives "DIST: X, - 1".
  const parts = Object.entries(ADDRESS_PARTS).map(([key, prefix]) => address?.[key] && prefix + address[key]);
  return parts.filter(Boolean).join(', ');
}

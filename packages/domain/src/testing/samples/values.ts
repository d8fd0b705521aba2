/*
 * Builds the small values that sample answers consist of: options with an English label, and
 * descriptions of files.
 */
import { placesOf } from './places.ts';

export const option = (value: string, en: string) => ({ value, label: { en } });
export const no = option('no', 'No');

/**
 * Takes the first place of that name at the level and throws if there is none: Kaldesh as a state
 * gives the value ST08.
 */
export const place = (level: string, name: string) =>
  option(placesOf(level).find(({ nameEnglish }) => nameEnglish === name)!.uid, name);

export const file = (filename: string, mimeType: string) => ({
  id: filename,
  bucket: 'shared-files',
  filename,
  mimeType,
});
export const paper = (name: string) => file(`${name}.pdf`, 'application/pdf');
export const photo = (name: string) => file(`${name}.png`, 'image/png');

export const AADHAAR_ADDRESS = '12, Station Road, Devantal, PO: Devantal, DIST: Devantal, Veldoria, - 263001';

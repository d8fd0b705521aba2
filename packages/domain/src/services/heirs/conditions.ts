/*
 * Names the conditions on the type of declarant, the residence of a foreign national and the
 * chosen sub-registrar, so that the sections of the form test the same answers in the same way.
 */
import { all, is } from '../../form-kit/conditions.ts';

export const isResident = is('typeOfDeclaration', 'resident-of-veldoria');
/** An Indian citizen who lives elsewhere. */
export const isNonResident = is('typeOfDeclaration', 'indian-citizen-who-is-not-in-india');
export const isForeign = is('typeOfDeclaration', 'foreign-national-estate-in-veldoria');
/**
 * Until the question of residence is answered, a foreign national is neither this nor isAbroad, so
 * not(isAbroad) still holds.
 */
export const isForeignResident = all(isForeign, is('isForeignNationalResidingVd', 'yes'));
/** Has no Aadhaar number, and no address in the country. */
export const isAbroad = all(isForeign, is('isForeignNationalResidingVd', 'no'));

/**
 * This and the next two test one answer, so at most one of them holds, and none before a choice.
 */
export const isOverPermanentAddress = is('declarantSelectSubRegistrar', 'sub-registrar-over-permanent-address-in-vd');
export const isOverPresentAddress = is('declarantSelectSubRegistrar', 'sub-registrar-over-present-address-in-vd');
export const isOverEstate = is('declarantSelectSubRegistrar', 'sub-registrar-over-an-estate-in-vd');

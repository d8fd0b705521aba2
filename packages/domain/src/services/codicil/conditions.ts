/*
 * Builds the condition on which party registers the codicil.
 */
import { is } from '../../form-kit/conditions.ts';

export const isCodicilBy = (...parties: string[]) => is('codocilDesigntatedPartyToRegister', ...parties);

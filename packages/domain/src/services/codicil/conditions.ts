import { is } from '../../kit/conditions.ts';

export const isCodicilBy = (...parties: string[]) => is('codocilDesigntatedPartyToRegister', ...parties);

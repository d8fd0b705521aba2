import { is } from '../../form-kit/conditions.ts';

export const isOpenAccess = is('selectRequestCategory', 'openAccess');
export const isRestrictedAccess = is('selectRequestCategory', 'restrictedAccess');
export const searchesWill = is('selectRequestCategory', 'lastTestamentaryDocument');
export const searchesLegalHeirs = is('selectRequestCategory', 'declarationOfLegalHeir');

export const isCertifiedExtract = is('typeOfReport', 'obtainCertifiedExtract');

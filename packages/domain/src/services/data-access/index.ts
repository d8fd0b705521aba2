/*
 * Assembles the configuration of the data request form from three parts: subforms built by the
 * imported functions, steps that group those subforms by id, and the rules from asks(). The
 * request category answered in the first step decides through the conditions which later steps
 * apply. A subform and its step are linked by the id string alone, so the two have to agree.
 */
import type { Condition } from '../../form-kit/conditions.ts';
import { type Step, serviceForm } from '../../form-kit/service-form.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { isOpenAccess, isRestrictedAccess, searchesLegalHeirs, searchesWill } from './conditions.ts';
import { dataFields } from './data-fields.ts';
import { declarations } from './declarations.ts';
import { formats } from './formats.ts';
import { openAccessSubsets, reportRange } from './open-access.ts';
import { request } from './request.ts';
import { man, restrictedAccessSubsets, woman } from './restricted-access.ts';
import { asks } from './rules.ts';
import { declarant, legalHeirApplicant, testator, willApplicant } from './searches.ts';
import { subRegistrar } from './sub-registrar.ts';

/**
 * The name is used a second time as the description. A step made without a condition, like the
 * first and the declaration step, has `when` undefined.
 */
const step = (id: string, name: string, subforms: string[], when?: Condition): Step => ({
  id,
  name,
  description: name,
  subforms,
  when,
});

/**
 * Renaming a subform id in its builder means changing it in the steps here too, and in the
 * resetsSubforms lists that name it. The default state matters because the state field in
 * sub-registrar.ts is disabled, so people can't choose it themselves.
 */
export const dataAccessFormConfig = serviceForm(() => ({
  formats: formats(),
  subforms: [
    request(),
    subRegistrar(),
    openAccessSubsets(),
    reportRange(),
    dataFields(),
    woman(),
    man(),
    restrictedAccessSubsets(),
    testator(),
    willApplicant(),
    declarant(),
    legalHeirApplicant(),
    declarations(),
  ],
  steps: [
    step('access-to-data-subform', 'Details for Access type', ['access-type', 'sub-registrar-address']),
    step(
      'subsets-for-open-access-subform',
      'Subsets for Open Access',
      ['subsets-for-open-access', 'report-range', 'selection-data-fields'],
      isOpenAccess,
    ),
    step(
      'restricted-access-details-subform',
      'Restricted Access Details',
      ['woman-general-information', 'man-general-information'],
      isRestrictedAccess,
    ),
    step(
      'subsets-for-restricted-access-subform',
      'Subsets for Restricted Access',
      ['subsets-for-restricted-access'],
      isRestrictedAccess,
    ),
    step(
      'last-testamentary-details-subform',
      'Search Registered last Testamentary Statement/Document',
      ['last-testamentary-details', 'last-testamentary-general-information'],
      searchesWill,
    ),
    step(
      'legal-heir-details-subform',
      'Search Registered Declaration of Legal Heir(s)',
      ['legal-heir-details', 'legal-heir-general-information'],
      searchesLegalHeirs,
    ),
    step('declaration-subform', 'Declaration', ['declaration']),
  ],
  asks: asks(),
  defaults: { subRegistrarPresentState: HOME_STATE_OPTION },
}));

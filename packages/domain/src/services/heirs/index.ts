/*
 * Assembles the whole declaration form from its section builders, formats and rules, then groups
 * the sections into steps. Steps point to sections by id alone, so an id written here has to equal
 * the one its builder returns. The two lists are ordered independently: heirs follow the
 * declarations among the subforms but come second among the steps.
 */
import { type Step, serviceForm } from '../../form-kit/service-form.ts';
import { declarant } from './declarant.ts';
import { permanentAddressOfDeclarant, presentAddress } from './declarant-address.ts';
import { declarations } from './declarations.ts';
import { estate } from './estate.ts';
import { formats, required } from './formats.ts';
import { heirs } from './heirs.ts';
import { jurisdiction } from './jurisdiction.ts';
import { asks } from './rules.ts';
import { witnesses } from './witnesses.ts';

/**
 * Without a list the step holds the one section that shares its id: 'declaration' gives subforms
 * ['declaration'].
 */
const step = (id: string, name: string, subforms = [id]): Step => ({ id, name, description: name, subforms });

export const intestateSuccessionFormConfig = serviceForm(() => ({
  formats: formats(),
  required,
  asks: asks(),
  subforms: [
    jurisdiction(),
    estate(),
    declarant(),
    witnesses(),
    declarations(),
    heirs(),
    presentAddress(),
    permanentAddressOfDeclarant(),
  ],
  steps: [
    step('details-of-declarant', 'Details of Declarants', [
      'jurisdiction-details',
      'estate-details-jurisdiction',
      'registration-details',
      'present-address-declarant',
      'permanent-address-declarant',
    ]),
    step('details-of-legal-heirs', 'Details of Legal Heirs'),
    step('details-of-witnesses', 'Details of Witnesses'),
    step('declaration', 'Declaration'),
  ],
}));

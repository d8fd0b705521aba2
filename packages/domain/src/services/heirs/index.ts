import { serviceForm } from '../../form-kit/service-form.ts';
import { declarant } from './declarant.ts';
import { permanentAddressOfDeclarant, presentAddress } from './declarant-address.ts';
import { declaration } from './declaration.ts';
import { estate } from './estate.ts';
import { formats } from './formats.ts';
import { heirs } from './heirs.ts';
import { jurisdiction } from './jurisdiction.ts';
import { witnesses } from './witnesses.ts';

export const intestateSuccessionFormConfig = serviceForm(() => ({
  formats: formats(),
  subforms: [
    jurisdiction(),
    estate(),
    declarant(),
    witnesses(),
    declaration(),
    heirs(),
    presentAddress(),
    permanentAddressOfDeclarant(),
  ],
  steps: [
    {
      id: 'details-of-declarant',
      name: 'Details of Declarants',
      description: 'Details of Declarants',
      subforms: [
        'jurisdiction-details',
        'estate-details-jurisdiction',
        'registration-details',
        'present-address-declarant',
        'permanent-address-declarant',
      ],
    },
    {
      id: 'details-of-legal-heirs',
      name: 'Details of Legal Heirs',
      description: 'Details of Legal Heirs',
      subforms: ['details-of-legal-heirs'],
    },
    {
      id: 'details-of-witnesses',
      name: 'Details of Witnesses',
      description: 'Details of Witnesses',
      subforms: ['details-of-witnesses'],
    },
    { id: 'declaration', name: 'Declaration', description: 'Declaration', subforms: ['declaration'] },
  ],
}));

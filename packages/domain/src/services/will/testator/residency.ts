import { is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { heading, radio, select, YES_NO } from '../../../form-kit/fields.ts';
import { resetsSubforms } from '../../../form-kit/handlers.ts';
import { cascade, onlyWhen } from '../../../form-kit/revise.ts';
import { benefit } from './benefit.ts';
import { employmentByCentre, employmentByState, permanentResidence } from './certificates.ts';
import { yearOfResidence } from './year-of-residence.ts';

/** Whether the testator lives in the state, on which ground, and what proves it. */
export const residency = (): Field[] =>
  cascade(
    ['whetherTestatorResidentOfVeldoria', 'willResidentTestatorCategory'],
    [
      select('whetherTestatorResidentOfVeldoria', 'Whether the Testator is Resident of Veldoria?', YES_NO, {
        needed: 'Please provide Testator residency status',
        onChange: resetsSubforms('permanent-address-testator'),
      }),
      ...onlyWhen(is('whetherTestatorResidentOfVeldoria', 'yes'), [
        heading('willResidencyTestatorCategory', 'In which category of residency does the Testator fall?'),
        radio(
          'willResidentTestatorCategory',
          'Resident Testator Category',
          {
            category1:
              'Is eligible to be a permanent resident under the notification issued by the State Government in this regard, or',
            category2: 'Is a permanent employee of the State Government or its undertakings/entities, or',
            category3:
              'Is a permanent employee of the Central Government or its undertakings/entities, employed within the territory of the State, or',
            category4: 'Has been residing in the State for not less than one year, or',
            category5:
              'Is a beneficiary of any scheme of the State Government or the Central Government, applicable in the State.',
          },
          { needed: 'Please provide Testator residency category' },
        ),
        ...onlyWhen(is('willResidentTestatorCategory', 'category1'), permanentResidence()),
        ...onlyWhen(is('willResidentTestatorCategory', 'category2'), employmentByState()),
        ...onlyWhen(is('willResidentTestatorCategory', 'category3'), employmentByCentre()),
        ...onlyWhen(is('willResidentTestatorCategory', 'category4'), yearOfResidence()),
        ...onlyWhen(is('willResidentTestatorCategory', 'category5'), benefit()),
      ]),
    ],
  );

import type { Subform } from '../../../../form-kit/compile.ts';
import { is } from '../../../../form-kit/conditions.ts';
import type { Field } from '../../../../form-kit/field.ts';
import { entries, heading, select, YES_NO } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { cascade } from '../../../../form-kit/revise.ts';
import type { Wards } from './address.ts';
import { farm } from './agricultural.ts';
import { commercialProperty } from './commercial.ts';
import { otherProperty } from './other.ts';
import { property } from './property.ts';
import { residence } from './residential.ts';

const listOf = (category: string, id: string, name: string, needed: string, fields: Field[]): Field =>
  entries(id, name, fields, { when: is('categoryOfImmovableEstate', category), optional: true, needed });

export const immovableEstate = (wards: Wards = 'chosen'): Subform => ({
  id: 'details-of-immovable-estate',
  name: 'Details Of Immovable Property',
  fields: [
    heading('immovableEstateHeading', 'Assests of Testator'),
    select('doesTheTestatorHasAnyImmovableEstate', 'Does the Testator has any Immovable Property', YES_NO, {
      needed: 'Please provide the details of immovable estate',
      onChange: clears('categoryOfImmovableEstateDetails'),
    }),
    entries(
      'categoryOfImmovableEstateDetails',
      'Category of Immovable Property',
      [
        select(
          'categoryOfImmovableEstate',
          'Category of Immovable Property',
          {
            'residential-estates': 'Residential Property',
            'commercial-estates': 'Commercial Property',
            'agricultural-estates': 'Agricultural Property',
            other: 'Other Property',
          },
          {
            needed: 'Please select category of immovable estate',
            onChange: clears('residentialEstates', 'commercialEstates', 'agriculturalEstates', 'otherEstates'),
          },
        ),
        listOf(
          'residential-estates',
          'residentialEstates',
          'Residential Property',
          'Please provide the details of residential estate',
          property(residence(), wards),
        ),
        listOf(
          'commercial-estates',
          'commercialEstates',
          'Commercial Property',
          'Please provide the details of commercial estate',
          commercialProperty(wards),
        ),
        listOf(
          'agricultural-estates',
          'agriculturalEstates',
          'Agricultural Property',
          'Please provide the details of agricultural estate',
          cascade(['agricultureEstateTypeSpecify'], property(farm(), wards)),
        ),
        listOf(
          'other',
          'otherEstates',
          'Other Property',
          'Please provide the details of other estate',
          property(otherProperty(), wards),
        ),
      ],
      {
        when: is('doesTheTestatorHasAnyImmovableEstate', 'yes'),
        optional: true,
        needed: 'Please select atleast category of immovable estate',
      },
    ),
  ],
});

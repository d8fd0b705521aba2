/*
 * Builds the part of the will that lists the testator's immovable property. A yes to the first
 * question opens a list of categories, and the category chosen in it opens one of four lists of
 * estates. A change of either answer clears what was entered beneath it. The wards argument passes
 * unchanged to the address of whichever kind of property is built.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { entries, type Field, heading, type Subform, select, YES_NO } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import type { Wards } from './address.ts';
import { agriculturalProperty } from './agricultural.ts';
import { commercialProperty } from './commercial.ts';
import { otherProperty } from './other.ts';
import { property } from './property.ts';
import { residence } from './residential.ts';

export function immovableEstate(wards: Wards = 'chosen'): Subform {
  // One tuple drives the option, the list's id, its condition, its message and what gets cleared,
  // so a new category needs just a new row. Choosing 'commercial-estates', for example, opens
  // commercialEstates, whose message reads "Please provide the details of commercial estate".
  const categories: [value: string, label: string, list: string, estate: string, fields: Field[]][] = [
    ['residential-estates', 'Residential Property', 'residentialEstates', 'residential', property(residence(), wards)],
    ['commercial-estates', 'Commercial Property', 'commercialEstates', 'commercial', commercialProperty(wards)],
    [
      'agricultural-estates',
      'Agricultural Property',
      'agriculturalEstates',
      'agricultural',
      agriculturalProperty(wards),
    ],
    ['other', 'Other Property', 'otherEstates', 'other', property(otherProperty(), wards)],
  ];
  // Object.fromEntries reads the first two members of a tuple, value and label, and ignores the
  // others.
  return {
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
          select('categoryOfImmovableEstate', 'Category of Immovable Property', Object.fromEntries(categories), {
            needed: 'Please select category of immovable estate',
            onChange: clears(...categories.map(([, , list]) => list)),
          }),
          ...categories.map(([value, label, list, estate, fields]) =>
            entries(list, label, fields, {
              when: is('categoryOfImmovableEstate', value),
              optional: true,
              needed: `Please provide the details of ${estate} estate`,
            }),
          ),
        ],
        {
          when: is('doesTheTestatorHasAnyImmovableEstate', 'yes'),
          optional: true,
          needed: 'Please select atleast category of immovable estate',
        },
      ),
    ],
  };
}

import type { Subform } from '../../../../form-kit/compile.ts';
import { is } from '../../../../form-kit/conditions.ts';
import { entries, heading, select, YES_NO } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { agriculturalProperty } from './agricultural.ts';
import { commercialProperty } from './commercial.ts';
import { otherProperty } from './other.ts';
import { residentialProperty } from './residential.ts';

const ofCategory = (category: string, needed: string) =>
  ({ when: is('categoryOfImmovableEstate', category), optional: true, needed }) as const;

export const immovableProperty = (): Subform => ({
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
        entries('residentialEstates', 'Residential Property', residentialProperty(), {
          ...ofCategory('residential-estates', 'Please provide the details of residential estate'),
        }),
        entries('commercialEstates', 'Commercial Property', commercialProperty(), {
          ...ofCategory('commercial-estates', 'Please provide the details of commercial estate'),
        }),
        entries('agriculturalEstates', 'Agricultural Property', agriculturalProperty(), {
          ...ofCategory('agricultural-estates', 'Please provide the details of agricultural estate'),
        }),
        entries('otherEstates', 'Other Property', otherProperty(), {
          ...ofCategory('other', 'Please provide the details of other estate'),
        }),
      ],
      {
        when: is('doesTheTestatorHasAnyImmovableEstate', 'yes'),
        optional: true,
        needed: 'Please select atleast category of immovable estate',
      },
    ),
  ],
});

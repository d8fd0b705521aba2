/*
 * Builds the subform for a testator's immovable property out of four category descriptions. A
 * yes/no question opens a list of entries; each entry picks a category, and the picked value
 * decides which nested list of properties shows in it. The same table feeds the options, the
 * conditions and the ids to clear, so these three cannot drift apart. The ward setting is handed
 * down to the builders of each category, and what comes back is either shown as it is or also
 * reordered for telling missing answers.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { entries, type Field, heading, type Subform, select, YES_NO } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { moved } from '../../../../form-kit/revise.ts';
import { demands } from '../../../../form-kit/rules.ts';
import type { Wards } from './address.ts';
import { agriculturalProperty } from './agricultural.ts';
import { commercialProperty } from './commercial.ts';
import { otherProperty } from './other.ts';
import { type Property, property } from './property.ts';
import { residence } from './residential.ts';

interface Category {
  /**
   * Serves twice: as the option's text in the choice of category and as the title of the nested
   * list.
   */
  label: string;
  /**
   * Id of the nested list, which is also passed to the handler that clears lists when the category
   * changes.
   */
  list: string;
  /** As messages name it. */
  estate: string;
  /**
   * The order on screen, and the order of telling as well when `told` is left out.
   */
  fields: Field[];
  /** The fields in the order in which missing answers are told, if it isn't their own. */
  told?: Field[];
}

/** The ward is told ahead of the body that has it. */
function withWardTold(own: Property, wards: Wards) {
  // Built once, so that the shown order and the told order come from the same questions.
  const fields = property(own, wards);
  return { fields, told: moved(fields, own.address.ward, own.address.municipalArea) };
}

/**
 * The keys are the values that the category question stores and that the conditions compare with,
 * so a renamed key no longer matches answers given before. Their order here is the order of the
 * options.
 */
const categoriesOf = (wards: Wards): Record<string, Category> => {
  const agricultural = agriculturalProperty(wards);
  return {
    'residential-estates': {
      label: 'Residential Property',
      list: 'residentialEstates',
      estate: 'residential',
      ...withWardTold(residence(), wards),
    },
    'commercial-estates': {
      label: 'Commercial Property',
      list: 'commercialEstates',
      estate: 'commercial',
      fields: commercialProperty(wards),
    },
    'agricultural-estates': {
      label: 'Agricultural Property',
      list: 'agriculturalEstates',
      estate: 'agricultural',
      fields: agricultural,
      told: moved(agricultural, 'agricultureEstateAnimalLiveStock', 'agricultureEstateAnimalFarmOtherCategory'),
    },
    other: {
      label: 'Other Property',
      list: 'otherEstates',
      estate: 'other',
      ...withWardTold(otherProperty(), wards),
    },
  };
};

/**
 * For example, 'commercial-estates' shows `commercialEstates` alone, and since that category has
 * no `told`, its `fields` go to `demands`. A change of category hands the ids of all four lists to
 * `clears`.
 */
export function immovableEstate(wards: Wards = 'chosen'): Subform {
  const categories = Object.entries(categoriesOf(wards));
  const labels = Object.fromEntries(categories.map(([value, { label }]) => [value, label]));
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
          select('categoryOfImmovableEstate', 'Category of Immovable Property', labels, {
            needed: 'Please select category of immovable estate',
            onChange: clears(...categories.map(([, { list }]) => list)),
          }),
          ...categories.map(([value, { label, list, estate, fields, told = fields }]) =>
            entries(list, label, fields, {
              when: is('categoryOfImmovableEstate', value),
              optional: true,
              needed: `Please provide the details of ${estate} estate`,
              asks: [demands(told)],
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

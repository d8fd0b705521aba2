/*
 * Builds the movable property subform by gathering the category objects and deriving three things
 * from that one array: the options of the category select, the list ids to clear when the choice
 * changes, and the fields made by listOf. A yes/no question comes first and governs whether the
 * entries are asked for.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { entries, heading, type Subform, select, YES_NO } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { bankAccounts } from './accounts.ts';
import { otherItems, pets, vehicles } from './belongings.ts';
import { listOf } from './category.ts';
import { companyShares, partnershipFirms } from './companies.ts';
import { electronicDevices } from './electronics.ts';
import { jewellery } from './jewellery.ts';
import { royalties } from './royalties.ts';
import { bonds, cryptocurrencies, dematAccounts } from './securities.ts';
import { valuableItems } from './valuables.ts';

/**
 * The flag reaches companyShares alone; the other categories are built without arguments.
 */
export function movableEstate(companiesAtOnce?: true): Subform {
  // Array order is the order of both the options and the fields below them. A category added here
  // joins the select, the clearing and the fields together.
  const categories = [
    ...[partnershipFirms(), companyShares(companiesAtOnce), bankAccounts(), vehicles(), jewellery(), valuableItems()],
    ...[electronicDevices(), dematAccounts(), bonds(), royalties(), cryptocurrencies(), pets(), otherItems()],
  ];
  // Pairs of value and label, which Object.fromEntries turns into options such as bonds: 'Bonds'.
  // Values must be unique, since a repeated one would keep just the later label.
  const labels = categories.map(({ value, label }) => [value, label]);
  return {
    id: 'details-of-movable-estate',
    name: 'Details Of Movable Property',
    fields: [
      heading('movableEstateHeading', 'Assests of Testator'),
      select('doesTheTestatorHasAnyMovableEstate', 'Does the Testator has any Movable Property', YES_NO, {
        needed: 'Please provide the details of movable estate',
        onChange: clears('movableEstate'),
      }),
      entries(
        'movableEstate',
        'Details of Movable Property',
        [
          heading('movableHeadingHeading', 'Movable Property'),
          select('movablePropertyCategory', 'Category of Movable Property', Object.fromEntries(labels), {
            needed: 'Please select the movable property category',
            onChange: clears(...categories.map(({ list }) => list)),
          }),
          ...categories.map(listOf),
        ],
        {
          when: is('doesTheTestatorHasAnyMovableEstate', 'yes'),
          optional: true,
          needed: 'Please provide the details of movable estate',
        },
      ),
    ],
  };
}

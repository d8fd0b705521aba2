import { z } from 'zod';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';

export { immovableEstate } from './immovable/immovable.ts';
export { movableEstate } from './movable/movable.ts';
export { othersEstate } from './others.ts';
export { testatorsEstate } from './testators/testators.ts';

/** What the answers about the estate may hold beyond their fields' types. */
export const estateFormats = (): Formats => [
  [
    z
      .number()
      .refine((typed) => String(typed).length === 10, 'Mobile Number must be exactly 10 digits')
      .positive('Mobile Number is required!'),
    ids`companySharesContactNumber`,
  ],
  [z.email(), ids`companySharesMailId`],
  [z.iso.datetime(), ids`royaltiesCreationYear`],
  [z.any(), ids`otherEstateLegateeSelection`],
  // Nothing is stored of these buttons.
  [z.any().transform(() => undefined), ids`companyShareDinActionButton vehicalPropertydistributionEqually`],
];

/** The lists of the estate and of those who receive it in which an entry can be missing. */
export const sparse = ids`
  detailsOfLegatees
  categoryOfImmovableEstateDetails residentialEstates commercialEstates personal propritorshipFirm agriculturalEstates
  otherEstates commercialPropertyDistributionForLegatee propritorshipFirmDistributionForLegatee
  agriculturePropertyDistributionForLegatee immovableOtherPropertyDistributionForLegatee
  partnershipFirm shareInCompany bankAccount vehicles jewellery valuableItems electronicAppliancesDevices dematAc bonds
  royaltiesFromCreativeWorksOrInventions cryptocurrencyHoldings pets other
  partnershipFirmPropertyDistributionForLegatee companySharePropertyDistributionForLegatee
  bankAccountPropertyDistributionForLegatee vehicalPropertyDistributionForLegatee
  jewelleryPropertyDistributionForLegatee valuableItemDistributionForLegatee electronicDeviceDistributionForLegatee
  dematAccountDistributionForLegatee bondsDistributionForLegatee royaltiesDistributionForLegatee
  cryptocurrencyHoldingDistributionForLegatee petsDistributionForLegatee otherMovableDistributionForLegatee
  othersEstate otherEstateDistributionForLegatee`;

/*
 * Holds the wording, options and conditions in which the testator's estate departs from the
 * movable estate, keyed by field id. testatorsEstate hands the whole record to amend after it has
 * put its fields together, so a key does its work by matching an id in that form. The shared
 * changes come first and the single ones after them. A later key replaces an earlier one whole,
 * without merging: dematSharesCompanyName has to repeat optional: true beside its name, and
 * petDocument takes both its name and its optional from the 'Document (if any)' group.
 */
import { choices } from '../../../../form-kit/fields.ts';
import { ids } from '../../../../form-kit/ids.ts';
import { alike, type Differences, relabelled } from '../../../../form-kit/revise.ts';

/**
 * Without an entry here, rightsOn words the question from the field id, so bankAccountAnyLiability
 * would read "associated with this bankAccount?". The option keys of bankAccountLocation below are
 * tied to code as well: testatorsEstate shows its three account groups on exactly 'bank',
 * 'post-office' and 'other'. Changing a label there is harmless to that link, but changing a key
 * leaves its group with a condition that no choice can meet. An entry with when: undefined still
 * carries that key, which is different from leaving it out when objects are spread.
 */
const onAccount = 'Is there any outstanding liabilities or debts associated with this Bank Account?';

/** How the questions differ from those of the movable estate. */
export const differences: Differences = {
  ...alike(
    ids`
      bankAccountTypeCategory bankAccountTypeStatus vehicleCategorySelection jewelleryMaterialSelect
      valuableItemTypeSelection watchBrandName watchMaterialType antiquesName antiquesType artWorkName artWorkType
      preciousStonesWeight solidMetalWeight dematSharesCompanyName petDocument bondsDocument otherImmovableDocuments`,
    { optional: true },
  ),
  ...alike(ids`jewelleryCarate preciousStonesCarate solidMetalCarate`, { name: 'Carate', optional: true }),
  ...alike(ids`dematDocument royaltiesDocument petDocument bondsDocument otherImmovableDocuments`, {
    name: 'Document (if any)',
    optional: true,
  }),
  ...alike(ids`postOfficeAccountNumber otherBankAccountNumber`, { name: 'Account Number' }),
  ...alike(ids`vehicleDetailsOtherDetails valuableItemDetailsOtherDetails royaltiesDetailsOtherDetails`, {
    name: 'Other Details (if any)',
  }),
  bankAccountLocation: {
    name: 'Select the location',
    optional: true,
    options: choices({ bank: 'Bank', 'post-office': 'Post office', other: 'Other' }),
  },
  bankAccountUploadDocument: {
    name: 'Upload the Documents (Bank Statement or Front Page of the Passbook)',
    when: undefined,
  },
  vehicleSpecifyDetails: { name: 'Specify the Details of Vehicle' },
  vehicleModle: { name: 'Model of vehicle' },
  vehicleRegistrationNumber: { name: 'Vehicle Registration number' },
  vehicleUploadRc: { name: 'Upload Vehicle RC' },
  postOfficeBranchName: { name: 'Name of Post OfficerBranch' },
  otherBankAccountName: { name: 'Name' },
  otherBankAccountBranchName: { name: 'Branch' },
  bankAccountAnyLiability: { name: onAccount },
  jewelleryAnyLiability: { name: onAccount },
  vehicleAnyLiability: { name: 'Is there any outstanding liabilities or debts associated with this Vehicle?' },
  otherImmovableHeadingLegatee: { name: 'Selection of Legatee for Other Immovable Estate' },
  vehicleLiabilitySpecifyDetails: { name: 'Other details (if any)' },
  jewelleryWeightApprox: { name: 'Weight of Jewellery (approximate)' },
  preciousStonesType: { name: 'preciousStonesType', optional: true },
  solidMetalType: { name: 'Type of Stones or Solid Metal', optional: true },
  electronicDeviceType: {
    optional: true,
    options: choices({
      'consumer-electronics': 'Consumer electronics (Mobile/laptop)',
      'home-appliances': 'Home Appliances',
      'audio-equipment': 'Audio Equipment',
      'cameras-photography-equipment': 'Cameras/Photography Equipment',
      'gaming-consoles': 'Gaming Consoles',
      'wearable-devices': 'Wearable Devices',
      other: 'Other',
    }),
  },
  electronicDeviceOtherSpecify: { name: 'Specify the type of Electronic appliances/Devices' },
  electronicDeviceSpecifyDetails: {
    type: 'string',
    name: 'Specify the Electronic appliances/Devices',
    options: undefined,
    when: undefined,
  },
  dematSecuritiesHeld: relabelled({ 'mutual-fund-units': 'Mutual Fund Units' }),
  dematAccountNumber: { name: 'Demat Acc Number (Need to look for Integration)/BOID' },
  dematSharesCompanyName: { name: 'Name of the company of which shares are held', optional: true },
  royaltiesCateogry: { name: 'Category of Royalties', optional: true },
  royaltiesOtherCategorySpecify: { name: 'Specify the Category of Royalties' },
  royaltiesName: { name: 'Name of the category of Royalty' },
  royaltiesRoyaltySource: {
    options: choices({
      'publishing-house': 'Publishing House',
      'streaming-service': 'Streaming Service',
      'technology-company': 'Technology Company',
      'production-house': 'Production House',
      other: 'Other',
    }),
  },
  cryptoDocument: { name: 'cryptoDocument' },
};

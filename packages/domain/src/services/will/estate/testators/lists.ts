import { ids, idsFor } from '../../../../form-kit/ids.ts';

export const rightIds = idsFor([
  ...(['heading', 'legatees', 'distribution', 'liabilities'] as const),
  ...(['question', 'loan', 'details', 'otherDetails'] as const),
]);

export interface List {
  id: string;
  name: string;
  /** Of what the movable estate asks, too. */
  asks: string[];
  rights?: ReturnType<typeof rightIds>;
  /** What the things are called where legatees are chosen, and where the liabilities of one are told. */
  called?: [things: string, thing: string];
}

export const jewelleryAndValuableItems: List[] = [
  {
    id: 'jewellery',
    name: 'Jewellery',
    asks: ids`
      jewelleryMaterialSelect jewelleryMaterialOtherSpecify jewelleryTypeSelection jewelleryOtherTypeSpecify
      jewelleryCarate jewelleryWeightApprox`,
    rights: rightIds`
      jewelleryHeadingLegatee jewelleryLegateeSelection jewelleryDistribution jewelleryLiabilityHeading
      jewelleryAnyLiability jewelleryLoanType jewelleryLiabilitySpecifyDetails jewelleryDetailsOtherDetails`,
    called: ['Jewellery', 'Bank Account'],
  },
  {
    id: 'valuableItems',
    name: 'Valuable items',
    asks: ids`
      valuableItemTypeSelection valuableItemOtherSpecify watchBrandName watchMaterialType antiquesName antiquesType
      artWorkName artWorkType preciousStonesType preciousStonesCarate preciousStonesWeight
      solidMetalType solidMetalCarate solidMetalWeight`,
    rights: rightIds`
      valuableItemHeadingLegatee valuableItemLegateeSelection valuableItemDistribution valuableItemLiabilityHeading
      valuableItemAnyLiability valuableItemLoanType valuableItemLiabilitySpecifyDetails
      valuableItemDetailsOtherDetails`,
    called: ['Valuable Items', 'valuableItem'],
  },
];

/** By the values of their categories. */
export const lists: Record<string, List> = {
  'banks-accounts': {
    id: 'bankAccount',
    name: 'Bank Account',
    asks: ids`
      bankAccountTypeCategory bankAccountSpecifyOther bankAccountTypeStatus bankAccountLocation
      bank postOffice other bankAccountUploadDocument`,
    rights: rightIds`
      bankAccountHeadingLegatee bankAccountLegateeSelection bankAccountDistribution bankAccountLiabilityHeading
      bankAccountAnyLiability bankAccountLoanType bankAccountLiabilitySpecifyDetails bankAccountDetailsOtherDetails`,
    called: ['Bank Account', 'Bank Account'],
  },
  vehicles: {
    id: 'vehicles',
    name: 'Vehicles',
    asks: ids`
      vehicleCategorySelection vehicleCategoryOtherSpecify vehicleSpecifyDetails vehicleBrandName vehicleModle
      vehicleRegistrationNumber vehicleUploadRc`,
    rights: rightIds`
      vehicleHeadingLegatee vehicleLegateeSelection vehicleDistribution vehicleLiabilityHeading vehicleAnyLiability
      vehicleLoanType vehicleLiabilitySpecifyDetails vehicleDetailsOtherDetails`,
    called: ['Vehicles', 'Vehicle'],
  },
  'jewellry-and-valuable-items': {
    id: 'jewelleryAndValuableItems',
    name: 'Jewellery and Valuable items',
    asks: ids`jewelleryCategorySelect jewellery valuableItems`,
  },
  'electronic-appliances-devices': {
    id: 'electronicAppliancesDevices',
    name: 'Electronic Appliances/Devices',
    asks: ids`
      electronicDeviceType electronicDeviceOtherSpecify electronicDeviceSpecifyDetails electronicDeviceBrand
      electronicDeviceModel`,
    rights: rightIds`
      electronicDeviceHeadingLegatee electronicDeviceLegateeSelection electronicDeviceDistribution
      electronicDeviceLiabilityHeading electronicDeviceAnyLiability electronicDeviceLoanType
      electronicDeviceLiabilitySpecifyDetails electronicDeviceDetailsOtherDetails`,
    called: ['Electronic Appliances/Devices', 'electronicDevice'],
  },
  'demat-ac': {
    id: 'dematAc',
    name: 'Demat A/c',
    asks: ids`
      dematSecuritiesHeld dematSpecifyOtherSecurity dematAccountNumber dematBrokerageFirm dematSharesCompanyName
      dematSharesQuantity dematDocument`,
    rights: rightIds`
      dematHeadingLegatee dematLegateeSelection dematDistribution dematLiabilityHeading dematAnyLiability dematLoanType
      dematLiabilitySpecifyDetails dematDetailsOtherDetails`,
    called: ['Demat A/c', 'demat'],
  },
  'royalties-from-creative-works-or-inventions': {
    id: 'royaltiesFromCreativeWorksOrInventions',
    name: 'Royalties from Creative Works or Inventions',
    asks: ids`
      royaltiesCateogry royaltiesOtherCategorySpecify royaltiesName royaltiesCreationYear royaltiesRoyaltySource
      royaltiesOtherRoyaltySourceSpecify royaltiesOwnershipStatus royaltiesDocument`,
    rights: rightIds`
      royaltiesHeadingLegatee royaltiesLegateeSelection royaltiesDistribution royaltiesLiabilityHeading
      royaltiesAnyLiability royaltiesLoanType royaltiesLiabilitySpecifyDetails royaltiesDetailsOtherDetails`,
    called: ['Royalties from Creative Work or Inventions', 'royalties'],
  },
  'cryptocurrency-holdings': {
    id: 'cryptocurrencyHoldings',
    name: 'Cryptocurrency holdings',
    asks: ids`cryptoName cryptoExchangeName cryptoAccountNumber cryptoQuantity cryptoDocument`,
    rights: rightIds`
      cryptoHeadingLegatee cryptoLegateeSelection cryptoDistribution cryptoLiabilityHeading cryptoAnyLiability
      cryptoLoanType cryptoLiabilitySpecifyDetails cryptoDetailsOtherDetails`,
    called: ['Crypto Holding', 'crypto'],
  },
  pets: {
    id: 'pets',
    name: 'Pets',
    asks: ids`petSpecifyDetails petDocument`,
    rights: rightIds`
      petHeadingLegatee petLegateeSelection petDistribution petLiabilityHeading petAnyLiability petLoanType
      petLiabilitySpecifyDetails petDetailsOtherDetails`,
    called: ['Pet Holding', 'pet'],
  },
  bonds: {
    id: 'bonds',
    name: 'Bonds',
    asks: ids`bondsSpecifyDetails bondsQuantity bondsDocument`,
    rights: rightIds`
      bondsHeadingLegatee bondsLegateeSelection bondsDistribution bondsLiabilityHeading bondsAnyLiability bondsLoanType
      bondsLiabilitySpecifyDetails bondsDetailsOtherDetails`,
    called: ['Bonds Holding', 'bonds'],
  },
  other: {
    id: 'other',
    name: 'Other',
    asks: ids`otherImmovableSpecifyDetails otherImmovableDocuments`,
    rights: rightIds`
      otherImmovableHeadingLegatee otherImmovableLegateeSelection otherImmovableDistribution
      otherImmovableLiabilityHeading otherImmovableAnyLiability otherImmovableLoanType
      otherImmovableLiabilitySpecifyDetails otherImmovableDetailsOtherDetails`,
    called: ['Other Immovable Estate', 'otherImmovable'],
  },
};

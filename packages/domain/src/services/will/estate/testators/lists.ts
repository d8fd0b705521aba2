import { ids } from '../../../../form-kit/ids.ts';

export type RightIds = [string, string, string, string, string, string, string, string];

/** What is asked of the things in a list, and last the eight ids of who receives one and what is owed on it. */
const list = (text: TemplateStringsArray) => {
  const own = ids(text);
  return { asks: own.slice(0, -8), rights: own.slice(-8) as RightIds };
};

export const lists = {
  bankAccount: list`
    bankAccountTypeCategory bankAccountSpecifyOther bankAccountTypeStatus bankAccountLocation
    bank postOffice other bankAccountUploadDocument
    bankAccountHeadingLegatee bankAccountLegateeSelection bankAccountDistribution bankAccountLiabilityHeading
    bankAccountAnyLiability bankAccountLoanType bankAccountLiabilitySpecifyDetails bankAccountDetailsOtherDetails`,
  vehicles: list`
    vehicleCategorySelection vehicleCategoryOtherSpecify vehicleSpecifyDetails vehicleBrandName vehicleModle
    vehicleRegistrationNumber vehicleUploadRc
    vehicleHeadingLegatee vehicleLegateeSelection vehicleDistribution vehicleLiabilityHeading vehicleAnyLiability
    vehicleLoanType vehicleLiabilitySpecifyDetails vehicleDetailsOtherDetails`,
  jewellery: list`
    jewelleryMaterialSelect jewelleryMaterialOtherSpecify jewelleryTypeSelection jewelleryOtherTypeSpecify
    jewelleryCarate jewelleryWeightApprox
    jewelleryHeadingLegatee jewelleryLegateeSelection jewelleryDistribution jewelleryLiabilityHeading
    jewelleryAnyLiability jewelleryLoanType jewelleryLiabilitySpecifyDetails jewelleryDetailsOtherDetails`,
  valuableItems: list`
    valuableItemTypeSelection valuableItemOtherSpecify watchBrandName watchMaterialType antiquesName antiquesType
    artWorkName artWorkType preciousStonesType preciousStonesCarate preciousStonesWeight
    solidMetalType solidMetalCarate solidMetalWeight
    valuableItemHeadingLegatee valuableItemLegateeSelection valuableItemDistribution valuableItemLiabilityHeading
    valuableItemAnyLiability valuableItemLoanType valuableItemLiabilitySpecifyDetails valuableItemDetailsOtherDetails`,
  electronicAppliancesDevices: list`
    electronicDeviceType electronicDeviceOtherSpecify electronicDeviceSpecifyDetails electronicDeviceBrand
    electronicDeviceModel
    electronicDeviceHeadingLegatee electronicDeviceLegateeSelection electronicDeviceDistribution
    electronicDeviceLiabilityHeading electronicDeviceAnyLiability electronicDeviceLoanType
    electronicDeviceLiabilitySpecifyDetails electronicDeviceDetailsOtherDetails`,
  dematAc: list`
    dematSecuritiesHeld dematSpecifyOtherSecurity dematAccountNumber dematBrokerageFirm dematSharesCompanyName
    dematSharesQuantity dematDocument
    dematHeadingLegatee dematLegateeSelection dematDistribution dematLiabilityHeading dematAnyLiability dematLoanType
    dematLiabilitySpecifyDetails dematDetailsOtherDetails`,
  royaltiesFromCreativeWorksOrInventions: list`
    royaltiesCateogry royaltiesOtherCategorySpecify royaltiesName royaltiesCreationYear royaltiesRoyaltySource
    royaltiesOtherRoyaltySourceSpecify royaltiesOwnershipStatus royaltiesDocument
    royaltiesHeadingLegatee royaltiesLegateeSelection royaltiesDistribution royaltiesLiabilityHeading
    royaltiesAnyLiability royaltiesLoanType royaltiesLiabilitySpecifyDetails royaltiesDetailsOtherDetails`,
  cryptocurrencyHoldings: list`
    cryptoName cryptoExchangeName cryptoAccountNumber cryptoQuantity cryptoDocument
    cryptoHeadingLegatee cryptoLegateeSelection cryptoDistribution cryptoLiabilityHeading cryptoAnyLiability
    cryptoLoanType cryptoLiabilitySpecifyDetails cryptoDetailsOtherDetails`,
  pets: list`
    petSpecifyDetails petDocument
    petHeadingLegatee petLegateeSelection petDistribution petLiabilityHeading petAnyLiability petLoanType
    petLiabilitySpecifyDetails petDetailsOtherDetails`,
  bonds: list`
    bondsSpecifyDetails bondsQuantity bondsDocument
    bondsHeadingLegatee bondsLegateeSelection bondsDistribution bondsLiabilityHeading bondsAnyLiability bondsLoanType
    bondsLiabilitySpecifyDetails bondsDetailsOtherDetails`,
  other: list`
    otherImmovableSpecifyDetails otherImmovableDocuments
    otherImmovableHeadingLegatee otherImmovableLegateeSelection otherImmovableDistribution
    otherImmovableLiabilityHeading otherImmovableAnyLiability otherImmovableLoanType
    otherImmovableLiabilitySpecifyDetails otherImmovableDetailsOtherDetails`,
};

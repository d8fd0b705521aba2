/*
 * Describes by field id alone what each list of the testator's estate consists of; the fields
 * themselves are made elsewhere. In testatorsEstate, listOf takes one entry by its key, fetches
 * the asked fields from those of the movable estate, and passes the rights to rightsOn, which
 * builds new fields under those ids. The key has to be the id of a list in the movable estate too,
 * because name and title are read from there. The ids are also the keys of differences, so
 * renaming one here means renaming it there.
 */
import { ids } from '../../../../form-kit/ids.ts';

/** Who receives a thing, and what is owed on it. */
export type RightIds = Record<
  'heading' | 'legatees' | 'distribution' | 'liabilities' | 'question' | 'loan' | 'details' | 'otherDetails',
  string
>;

/**
 * The order of asks is the order in which the questions appear, ahead of those about rights. Each
 * id is looked up in a map with an asserted hit, and asks is typed as plain strings, so a misspelt
 * id compiles and puts undefined among the fields. The ids bank, postOffice and other under
 * bankAccount are not single questions but groups, which accountAt registers in that map before
 * the list is built.
 */
interface List {
  /** What is asked of the things in the list. */
  asks: string[];
  /**
   * All eight ids must be given, since the record type has no optional keys. The question id does
   * double duty: rightsOn removes 'AnyLiability' from it to name the thing, so 'petAnyLiability'
   * gives 'pet', while an id without that part would appear whole in the text. The legatees id is
   * read again to decide whether a distribution is asked for, and the question id to decide on the
   * loan type and the details.
   */
  rights: RightIds;
}

/**
 * With satisfies, the entries are checked against List while the object keeps its exact keys, so
 * listOf accepts only these names and a mistyped one fails to compile. The keys differ from the
 * codes of the category question: bankAccount is shown for 'banks-accounts' and dematAc for
 * 'demat-ac', and the pairing is made in testatorsEstate. The order of the entries has no effect
 * on the form, which follows the order of the listOf calls. jewellery and valuableItems share one
 * category there and are told apart by a second select.
 */
export const lists = {
  bankAccount: {
    asks: ids`
      bankAccountTypeCategory bankAccountSpecifyOther bankAccountTypeStatus bankAccountLocation bank postOffice
      other bankAccountUploadDocument`,
    rights: {
      heading: 'bankAccountHeadingLegatee',
      legatees: 'bankAccountLegateeSelection',
      distribution: 'bankAccountDistribution',
      liabilities: 'bankAccountLiabilityHeading',
      question: 'bankAccountAnyLiability',
      loan: 'bankAccountLoanType',
      details: 'bankAccountLiabilitySpecifyDetails',
      otherDetails: 'bankAccountDetailsOtherDetails',
    },
  },
  vehicles: {
    asks: ids`
      vehicleCategorySelection vehicleCategoryOtherSpecify vehicleSpecifyDetails vehicleBrandName vehicleModle
      vehicleRegistrationNumber vehicleUploadRc`,
    rights: {
      heading: 'vehicleHeadingLegatee',
      legatees: 'vehicleLegateeSelection',
      distribution: 'vehicleDistribution',
      liabilities: 'vehicleLiabilityHeading',
      question: 'vehicleAnyLiability',
      loan: 'vehicleLoanType',
      details: 'vehicleLiabilitySpecifyDetails',
      otherDetails: 'vehicleDetailsOtherDetails',
    },
  },
  jewellery: {
    asks: ids`
      jewelleryMaterialSelect jewelleryMaterialOtherSpecify jewelleryTypeSelection jewelleryOtherTypeSpecify
      jewelleryCarate jewelleryWeightApprox`,
    rights: {
      heading: 'jewelleryHeadingLegatee',
      legatees: 'jewelleryLegateeSelection',
      distribution: 'jewelleryDistribution',
      liabilities: 'jewelleryLiabilityHeading',
      question: 'jewelleryAnyLiability',
      loan: 'jewelleryLoanType',
      details: 'jewelleryLiabilitySpecifyDetails',
      otherDetails: 'jewelleryDetailsOtherDetails',
    },
  },
  valuableItems: {
    asks: ids`
      valuableItemTypeSelection valuableItemOtherSpecify watchBrandName watchMaterialType antiquesName antiquesType
      artWorkName artWorkType preciousStonesType preciousStonesCarate preciousStonesWeight solidMetalType
      solidMetalCarate solidMetalWeight`,
    rights: {
      heading: 'valuableItemHeadingLegatee',
      legatees: 'valuableItemLegateeSelection',
      distribution: 'valuableItemDistribution',
      liabilities: 'valuableItemLiabilityHeading',
      question: 'valuableItemAnyLiability',
      loan: 'valuableItemLoanType',
      details: 'valuableItemLiabilitySpecifyDetails',
      otherDetails: 'valuableItemDetailsOtherDetails',
    },
  },
  electronicAppliancesDevices: {
    asks: ids`
      electronicDeviceType electronicDeviceOtherSpecify electronicDeviceSpecifyDetails electronicDeviceBrand
      electronicDeviceModel`,
    rights: {
      heading: 'electronicDeviceHeadingLegatee',
      legatees: 'electronicDeviceLegateeSelection',
      distribution: 'electronicDeviceDistribution',
      liabilities: 'electronicDeviceLiabilityHeading',
      question: 'electronicDeviceAnyLiability',
      loan: 'electronicDeviceLoanType',
      details: 'electronicDeviceLiabilitySpecifyDetails',
      otherDetails: 'electronicDeviceDetailsOtherDetails',
    },
  },
  dematAc: {
    asks: ids`
      dematSecuritiesHeld dematSpecifyOtherSecurity dematAccountNumber dematBrokerageFirm dematSharesCompanyName
      dematSharesQuantity dematDocument`,
    rights: {
      heading: 'dematHeadingLegatee',
      legatees: 'dematLegateeSelection',
      distribution: 'dematDistribution',
      liabilities: 'dematLiabilityHeading',
      question: 'dematAnyLiability',
      loan: 'dematLoanType',
      details: 'dematLiabilitySpecifyDetails',
      otherDetails: 'dematDetailsOtherDetails',
    },
  },
  royaltiesFromCreativeWorksOrInventions: {
    asks: ids`
      royaltiesCateogry royaltiesOtherCategorySpecify royaltiesName royaltiesCreationYear royaltiesRoyaltySource
      royaltiesOtherRoyaltySourceSpecify royaltiesOwnershipStatus royaltiesDocument`,
    rights: {
      heading: 'royaltiesHeadingLegatee',
      legatees: 'royaltiesLegateeSelection',
      distribution: 'royaltiesDistribution',
      liabilities: 'royaltiesLiabilityHeading',
      question: 'royaltiesAnyLiability',
      loan: 'royaltiesLoanType',
      details: 'royaltiesLiabilitySpecifyDetails',
      otherDetails: 'royaltiesDetailsOtherDetails',
    },
  },
  cryptocurrencyHoldings: {
    asks: ids`cryptoName cryptoExchangeName cryptoAccountNumber cryptoQuantity cryptoDocument`,
    rights: {
      heading: 'cryptoHeadingLegatee',
      legatees: 'cryptoLegateeSelection',
      distribution: 'cryptoDistribution',
      liabilities: 'cryptoLiabilityHeading',
      question: 'cryptoAnyLiability',
      loan: 'cryptoLoanType',
      details: 'cryptoLiabilitySpecifyDetails',
      otherDetails: 'cryptoDetailsOtherDetails',
    },
  },
  pets: {
    asks: ids`petSpecifyDetails petDocument`,
    rights: {
      heading: 'petHeadingLegatee',
      legatees: 'petLegateeSelection',
      distribution: 'petDistribution',
      liabilities: 'petLiabilityHeading',
      question: 'petAnyLiability',
      loan: 'petLoanType',
      details: 'petLiabilitySpecifyDetails',
      otherDetails: 'petDetailsOtherDetails',
    },
  },
  bonds: {
    asks: ids`bondsSpecifyDetails bondsQuantity bondsDocument`,
    rights: {
      heading: 'bondsHeadingLegatee',
      legatees: 'bondsLegateeSelection',
      distribution: 'bondsDistribution',
      liabilities: 'bondsLiabilityHeading',
      question: 'bondsAnyLiability',
      loan: 'bondsLoanType',
      details: 'bondsLiabilitySpecifyDetails',
      otherDetails: 'bondsDetailsOtherDetails',
    },
  },
  other: {
    asks: ids`otherImmovableSpecifyDetails otherImmovableDocuments`,
    rights: {
      heading: 'otherImmovableHeadingLegatee',
      legatees: 'otherImmovableLegateeSelection',
      distribution: 'otherImmovableDistribution',
      liabilities: 'otherImmovableLiabilityHeading',
      question: 'otherImmovableAnyLiability',
      loan: 'otherImmovableLoanType',
      details: 'otherImmovableLiabilitySpecifyDetails',
      otherDetails: 'otherImmovableDetailsOtherDetails',
    },
  },
} satisfies Record<string, List>;

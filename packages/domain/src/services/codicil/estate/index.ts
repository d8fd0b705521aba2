import { is } from '../../../form-kit/conditions.ts';
import type { Subform } from '../../../form-kit/fields.ts';
import { ids } from '../../../form-kit/ids.ts';
import { alike, amend, type Differences, relabelled } from '../../../form-kit/revise.ts';
import * as will from '../../former-will/estate/index.ts';

/** The will's subform, where less is marked as required, and with what else differs. */
const revised = (subform: Subform, unmarked: string[], differences: Differences): Subform => ({
  ...subform,
  fields: amend(amend(subform.fields, alike(unmarked, { optional: true })), differences),
});

export const immovableEstate = () =>
  revised(
    will.immovableEstate('typed'),
    ids`
      doesTheTestatorHasAnyImmovableEstate categoryOfImmovableEstate
      typeOfResidentialEstate residentialIndependentHouseTotalLandArea residentialTypeOfApartment
      residentialLegateeName residentialPropertyDistribution
      residentialPropertyAnyLiability residentialPropertyLoanType
      typeOfCommercialEstate commercialEsatePersonalCategorySelect commercialEstatePersonalLandArea
      commercialPropertyLegateeName commercialPropertyDistribution
      commercialPersonalPropertyAnyLiability commercialPersonalPropertyLoanType
      commercialEsatePropritorshipCategorySelect commercialEstatePropritorshipLandArea
      propritorshipFirmLegateeName propritorshipFirmDistribution
      commercialPropritorshipPropertyAnyLiability commercialPropritorshipPropertyLoanType
      agricultureEstateTypeSpecify agricultureEstateAnimalFarmCategory agricultureEstateTotalArea
      agricultureEstateCoveredArea agricultureEstateKhasraNo agricultureEstateAnimalLiveStock
      agricultureEstateAnimalHusbandrySelectProofOfOwnership
      agriculturePropertyLegateeName agriculturePropertyDistribution
      livestockAnimalHusbAnyLiability livestockAnimalHusbLoanType
      immovableOtherEstateTotalLand immovableOtherEstatePropertyPaperUpload
      immovableOtherPropertyLegateeName immovableOtherPropertyDistribution
      immovableOtherEstateAnyLiability immovableOtherEstateLoanType`,
    {
      residentialPropertyMunicipalWardNumber: { name: 'Municipal Ward Number' },
      // Firms and farms ask for it by one id; only a farm's is marked.
      commercialEstatePropritorshipJointShare: ({ name }) => ({ optional: name !== 'Shares in Joint Farm' }),
    },
  );

export const movableEstate = () =>
  revised(
    will.movableEstate(({ entry }) => `Failed to fetch Company details  at index ${entry?.split('.').at(-1)}`),
    ids`
      doesTheTestatorHasAnyMovableEstate movablePropertyCategory
      partnershipfirmRegistrationNumber partnershipfirmName partnershipfirmSharesOwned partnershipfirmRegisteredAddress
      partnershipfirmContactNumber partnershipfirmUploadPartnershipDeed
      companySharesDINNumber companySharesCINNumber companySharesNameOfCompany companySharesContactNumber
      companySharesRegisteredAddressOfComapny companySharesTypeOfCompany companySharesRegistrationNumberOfCompany
      companySharesOwned companySharesUploadShareCertificate
      bankAccountTypeCategory bankAccountTypeStatus bankAccountLocation postOfficerIfscCode
      vehicleCategorySelection jewelleryMaterialSelect
      valuableItemTypeSelection watchBrandName watchMaterialType antiquesName antiquesType artWorkName artWorkType
      preciousStonesType preciousStonesCarate preciousStonesWeight solidMetalType solidMetalCarate solidMetalWeight
      electronicDeviceType consumerElectronicOtherSpecifyDetail categoryOfHomeAppliance
      dematSharesCompanyName royaltiesCateogry
      partnershipfirmAccountAnyLiability partnershipfirmTypeOfLoan`,
    {
      companySharesContactNumber: { maxLength: undefined },
      bankAccountUploadDocument: { when: is('bankAccountLocation', 'other') },
      otherValuableItemPhotograph: undefined,
      electronicDeviceSpecifyDetails: relabelled({ ipad: 'iPad' }),
      bondsOtherDetails: { optional: false },
      partnershipfirmTypeOfLoan: { name: 'Type of loan ' },
    },
  );

export const othersEstate = () => revised(will.othersEstate(), [], { otherEstateLoanType: { name: 'Type of loan ' } });

/*
 * Derives the codicil's three estate subforms from those of the will. revisedEstate does the
 * common work: it first makes the listed fields optional and then applies the individual
 * differences, so that these have the last word. In the movable estate, two photo ids are
 * exchanged before any of this. photosExchanged makes the same exchange in answers, so that what
 * was stored under the will's ids fits the codicil's fields.
 */
import { is } from '../../../form-kit/conditions.ts';
import type { Field, Subform } from '../../../form-kit/fields.ts';
import { clears, inTurn } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { alike, amend, type Differences, relabelled } from '../../../form-kit/revise.ts';
import * as will from '../../will/estate/index.ts';

/** The will's subform, where less is marked as required, and with what else differs. */
const revisedEstate = (subform: Subform, unmarked: string[], differences: Differences): Subform => ({
  ...subform,
  fields: amend(amend(subform.fields, alike(unmarked, { optional: true })), differences),
});

/**
 * The ids in the list only become optional and stay otherwise as in the will. Anything more
 * specific goes into the object after it, where a difference is either an object of changes or a
 * function that gets the field and returns them.
 */
export const immovableEstate = () =>
  revisedEstate(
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
      // A function is needed here to get hold of the handler that the field already has. That one
      // runs first and the other village is cleared after it; a bare onChange would take its
      // place.
      agricultureEstateTypeSpecify: ({ onChange }) => ({
        onChange: inTurn(onChange, clears('agricultureEstateCityOtherVillage')),
      }),
      // Firms and farms ask for it by one id; only a farm's is marked.
      commercialEstatePropritorshipJointShare: ({ name }) => ({ optional: name !== 'Shares in Joint Farm' }),
    },
  );

/**
 * Holds the exchange in both directions, so making it twice gives the first ids back. An id that
 * is not a key here is kept as it is.
 */
const PHOTOS: Record<string, string> = {
  antiquesUploadPhoto: 'artWorkUploadPhoto',
  artWorkUploadPhoto: 'antiquesUploadPhoto',
};
/** The photos of an antique and of an artwork bear each other's id. */
const withPhotosExchanged = (fields: Field[]): Field[] =>
  fields.map((each) => ({
    ...each,
    id: PHOTOS[each.id] ?? each.id,
    ...(each.fields && { fields: withPhotosExchanged(each.fields) }),
  }));

/** The same of what a registered will tells of them. */
export function photosExchanged(answer: unknown): unknown {
  // Repeated entries come as arrays, so each item is walked in turn and the order is kept.
  if (Array.isArray(answer)) return answer.map(photosExchanged);
  // Strings, numbers and undefined end the descent. Null needs a test of its own, because its
  // typeof is 'object' and Object.entries would throw on it.
  if (typeof answer !== 'object' || answer === null) return answer;
  // A new object is built and the given one stays untouched. All keys are renamed in one pass, so
  // when both photos are present neither overwrites the other: { antiquesUploadPhoto: 'a',
  // artWorkUploadPhoto: 'b' } becomes { artWorkUploadPhoto: 'a', antiquesUploadPhoto: 'b' }.
  return Object.fromEntries(Object.entries(answer).map(([id, inner]) => [PHOTOS[id] ?? id, photosExchanged(inner)]));
}

export function movableEstate(): Subform {
  const estate = will.movableEstate(true);
  // The exchange comes before the amending, so a photo id added to the list or the differences
  // below would mean the field that bears it after the exchange. An undefined in place of a
  // difference drops the whole field, as for otherValuableItemPhotograph, whereas { maxLength:
  // undefined } keeps the field and lifts only its limit. partnershipfirmTypeOfLoan stands in both
  // places: it becomes optional first and is then renamed.
  return revisedEstate(
    { ...estate, fields: withPhotosExchanged(estate.fields) },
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
}

/**
 * The empty list means that no field becomes optional here; only the name of the loan type
 * differs.
 */
export const othersEstate = () =>
  revisedEstate(will.othersEstate(), [], { otherEstateLoanType: { name: 'Type of loan ' } });

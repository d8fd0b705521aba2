import { ids } from '../../form-kit/ids.ts';
import { once } from '../../form-kit/once.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { createFormUpdationConfig } from '../../form-model/create.ts';
import { marriageForm } from './form.ts';
import { registration } from './variant.ts';

export const marriageRegistrationFormConfig = serviceForm(() => marriageForm(registration()));

/** What can be corrected in a registered marriage. */
export const editableIds = ids`
  wifeMobileNumber wifeParentsMobileNumber husbandMobileNumber wifeNationality husbandNationality
  husbandParentsMobileNumber wifeMailId husbandMailId wifeReligion wifeSpecifyReligion husbandReligion
  husbandSpecifyReligion

  husbandState husbandVDDistrict husbandTehsil husbandArea husbandBlock husbandGramPanchayat husbandVillage
  husbandMunicipalArea husbandCantonmentBoard husbandVDPinCode husbandVDFullAddress husbandVDLandmark

  husbandPermanentAddressSameAsPresent husbandPermanentState husbandPermanentVDDistrict husbandPermanentTehsil
  husbandPermanentArea husbandPermanentBlock husbandPermanentGramPanchayat husbandPermanentVillage
  husbandPermanentMunicipalArea husbandPermanentCantonmentBoard husbandPermanentVDPinCode

  wifeState wifeVDDistrict wifeTehsil wifeArea wifeBlock wifeGramPanchayat wifeVillage wifeMunicipalArea
  wifeCantonmentBoard wifeVDPinCode wifeVDFullAddress wifeVDLandmark

  couplechildrenDetails`;

export const marriageRegistrationUpdationFormConfig = once(() =>
  createFormUpdationConfig(marriageRegistrationFormConfig(), editableIds),
);

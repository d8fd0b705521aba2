import { ids } from '../../form-kit/ids.ts';
import { createFormUpdationConfig } from '../../form-model/create.ts';
import type { ServiceConfig } from '../../form-model/types.ts';

/** What can be corrected in a registered marriage. */
const editableIds = ids`
  wifeMobileNumber wifeParentsMobileNumber husbandMobileNumber wifeNationality husbandNationality
  husbandParentsMobileNumber wifeMailId husbandMailId wifeReligion wifeSpecifyReligion husbandReligion
  husbandSpecifyReligion

  husbandState husbandVDDistrict husbandTehsil husbandArea husbandBlock husbandGramPanchayat husbandVillage
  husbandMunicipalArea husbandCantonmentBoard husbandVDPinCode husbandVDFullAddress husbandVDLandmark

  husbandPermanentAddressSameAsPresent husbandPermanentState husbandPermanentVDDistrict husbandPermanentTehsil
  husbandPermanentArea husbandPermanentBlock husbandPermanentGramPanchayat husbandPermanentVillage
  husbandPermanentMunicipalArea husbandPermanentCantonmentBoard husbandPermanentVDPinCode

  wifeState wifeVDDistrict wifeTehsil wifeArea wifeBlock wifeGramPanchayat wifeVillage wifeMunicipalArea
  wifeCantonmentBoard wifeVDPinCode wifeVDFullAddress wifeVDLandmark`;

/** A first child would stand behind a registered "no", where nobody sees it. */
const children = ids`coupleHaveAnyChild couplechildrenDetails`;

/** Without these a corrected address would lose its ward and street for good. */
const restOfAddresses = ids`
  husbandPresentVdNagarPalika husbandPresentVdNagarPanchayat husbandPresentVdNagarNigam husbandPresentVdWardNumber
  husbandPermanentVdNagarPalika husbandPermanentVdNagarPanchayat husbandPermanentVdNagarNigam
  husbandPermanentVdWardNumber husbandPermanentVDFullAddress husbandPermanentVDLandmark
  wifePresentVdNagarPalika wifePresentVdNagarPanchayat wifePresentVdNagarNigam wifePresentVdWardNumber`;

/** The form in which a registered marriage is corrected. */
export function correctionOf(form: ServiceConfig) {
  const asked = [...children, ...restOfAddresses];
  const correction = createFormUpdationConfig(form, [...editableIds, ...asked]);
  const fields = form.formConfig.subforms.flatMap((subform) => subform.fields);
  // They show where the application's own form asks for them.
  const hidden = new Map(fields.filter(({ id }) => asked.includes(id)).map((field) => [field.id, field.hidden]));
  // Only her present address can be corrected, and after a move her tick would call both the same for good. What a
  // condition hides is left out; what `true` hides would be kept as it was registered.
  hidden.set('wifePermanentAddressSameAsPresent', () => true);
  const subforms = correction.formConfig.subforms.map((subform) => ({
    ...subform,
    fields: subform.fields.map((field) => (hidden.has(field.id) ? { ...field, hidden: hidden.get(field.id) } : field)),
  }));
  return { ...correction, formConfig: { ...correction.formConfig, subforms } };
}

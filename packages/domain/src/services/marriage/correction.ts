import { YES_NO } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { createFormUpdationConfig } from '../../form-model/create.ts';
import type { FieldConfig, ServiceConfig } from '../../form-model/types.ts';
import { childrenIds } from './children.ts';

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
  wifeCantonmentBoard wifeVDPinCode wifeVDFullAddress wifeVDLandmark

  couplechildrenDetails`;

const [yes, no] = YES_NO;

/** Here the list alone is open: it answers whether there are children. */
const answersForChildren = (list: FieldConfig): FieldConfig => ({
  ...list,
  onChange(operations, entry) {
    const children = (operations.getField(list.id) ?? []) as unknown[];
    operations.setField(childrenIds.haveAny, children.length > 0 ? yes : no);
    list.onChange?.(operations, entry);
  },
});

/** The form in which a registered marriage is corrected. */
export function correctionOf(form: ServiceConfig) {
  const correction = createFormUpdationConfig(form, editableIds);
  const subforms = correction.formConfig.subforms.map((subform) => ({
    ...subform,
    fields: subform.fields.map((field) => (field.id === childrenIds.list ? answersForChildren(field) : field)),
  }));
  return { ...correction, formConfig: { ...correction.formConfig, subforms } };
}

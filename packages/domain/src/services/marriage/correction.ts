import { YES_NO } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { createFormUpdationConfig } from '../../form-model/create.ts';
import type { FieldConfig, ServiceConfig } from '../../form-model/types.ts';
import { childrenIds } from './children.ts';
import { wifeIds } from './spouse/ids.ts';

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

/** Her permanent address isn't open here: whoever chose a wrong nationality could not give it again. */
const keepsPermanentAddress = (nationality: FieldConfig): FieldConfig => ({
  ...nationality,
  onChange(operations, entry) {
    const before = operations.getData();
    nationality.onChange?.(operations, entry);
    for (const id of [...Object.values(wifeIds.permanent), wifeIds.sameAsPresent]) {
      if (operations.getField(id) !== before[id]) operations.setField(id, before[id]);
    }
  },
});

const CHANGES: Record<string, (field: FieldConfig) => FieldConfig> = {
  [childrenIds.list]: answersForChildren,
  [wifeIds.nationality.nationality]: keepsPermanentAddress,
};

/** The form in which a registered marriage is corrected. */
export function correctionOf(form: ServiceConfig) {
  const correction = createFormUpdationConfig(form, editableIds);
  const subforms = correction.formConfig.subforms.map((subform) => ({
    ...subform,
    fields: subform.fields.map((field) => CHANGES[field.id]?.(field) ?? field),
  }));
  return { ...correction, formConfig: { ...correction.formConfig, subforms } };
}

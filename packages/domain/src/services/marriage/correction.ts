import { YES_NO } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { createFormUpdationConfig } from '../../form-model/create.ts';
import type { FieldConfig, ServiceConfig } from '../../form-model/types.ts';
import { childrenIds } from './children.ts';
import { husbandIds, wifeIds } from './spouse/ids.ts';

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

/** These addresses can be corrected as a whole. */
const addressIds = [husbandIds.present, husbandIds.permanent, wifeIds.present].flatMap((ids) => Object.values(ids));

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

/** Her permanent address isn't open here: it stays where it was, when she has moved. */
const leavesPermanentAddress = (field: FieldConfig): FieldConfig => ({
  ...field,
  onChange(operations, entry) {
    field.onChange?.(operations, entry);
    if (operations.getField(wifeIds.sameAsPresent)) operations.setField(wifeIds.sameAsPresent, undefined);
  },
});

const CHANGES: Record<string, (field: FieldConfig) => FieldConfig> = {
  [childrenIds.list]: answersForChildren,
  ...Object.fromEntries(Object.values(wifeIds.present).map((id) => [id, leavesPermanentAddress])),
};

/** The form in which a registered marriage is corrected. */
export function correctionOf(form: ServiceConfig) {
  const correction = createFormUpdationConfig(form, [...editableIds, ...addressIds]);
  /** Levels that are not in the list show where the address asks for them, as in the application. */
  const asked = form.formConfig.subforms
    .flatMap(({ fields }) => fields)
    .filter(({ id }) => addressIds.includes(id) && !editableIds.includes(id));
  const hidden = new Map(asked.map((field) => [field.id, field.hidden]));
  const subforms = correction.formConfig.subforms.map((subform) => ({
    ...subform,
    fields: subform.fields.map((field) => {
      const shown = hidden.has(field.id) ? { ...field, hidden: hidden.get(field.id) } : field;
      return CHANGES[field.id]?.(shown) ?? shown;
    }),
  }));
  return { ...correction, formConfig: { ...correction.formConfig, subforms } };
}

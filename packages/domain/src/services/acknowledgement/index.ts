import { createFormUpdationConfig } from '../../form-model/create.ts';
import { marriageForm } from '../marriage/form.ts';
import { editableIds } from '../marriage/index.ts';
import { acknowledgement } from './variant.ts';

export const {
  config: marriageAcknowledgementFormConfig,
  rules: {
    refineRegistrationDetailsSubform: refineRegistrationDetailsSubform2,
    refineJurisdictionSubform: refineJurisdictionSubform2,
    refineWivesDetailsSubform: refineWivesDetailsSubform2,
    refineWifeDetailsSubform: refineWifeDetailsSubform2,
    refineHusbandDetailsSubform: refineHusbandDetailsSubform2,
    refineMarriageRegistrationDetailsSubform: refineMarriageRegistrationDetailsSubform2,
    refineChildDetailsSubform: refineChildDetailsSubform2,
    refineWitnessSubform: refineWitnessSubform2,
    refineDocumentsSubform: refineDocumentsSubform2,
    refineDeclarationSubform: refineDeclarationSubform2,
  },
} = marriageForm(acknowledgement);
export const marriageAcknowledgementSchema = marriageAcknowledgementFormConfig.validationSchema;
export const marriageAcknowledgementUpdationFormConfig = createFormUpdationConfig(
  marriageAcknowledgementFormConfig,
  editableIds,
);

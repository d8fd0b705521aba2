import { z } from 'zod';
import { SUPREME_COURT } from '../../form-kit/blocks/decree.ts';
import { amend } from '../../form-kit/fields.ts';
import { type Rule, reworded } from '../../form-kit/rules.ts';
import { schemaOf } from '../../form-kit/schema.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import type { FormValues } from '../../form-model/types.ts';
import { dateTimeText, HOME_STATE_OPTION } from '../../records/values.ts';
import { childrenDetails, refineChildDetailsSubform } from './children.ts';
import { declarations } from './declaration.ts';
import { formats } from './formats.ts';
import { jurisdiction, refineJurisdictionSubform } from './jurisdiction.ts';
import { notice } from './notice.ts';
import { registrationDetails } from './registration/details.ts';
import { husband } from './spouse/husband.ts';
import { wife } from './spouse/wife.ts';
import { steps } from './steps.ts';
import type { Variant } from './variant.ts';
import {
  documents,
  marriageRegistrationDetails,
  refineDocumentsSubform,
  religiousLeaderDetails,
} from './wedding/subforms.ts';
import { refineWitnessSubform, witnessDetails } from './witnesses.ts';
import { statusIds } from './wives/ids.ts';
import { wives } from './wives/wives.ts';

const [supremeCourt] = SUPREME_COURT;

const defaults: FormValues = {
  wifeGender: { value: 'female', label: { en: 'Female' } },
  husbandGender: { value: 'male', label: { en: 'Male' } },
  polygamyFirstHusbandMarriagePlaceVD: HOME_STATE_OPTION,
  marriagePlaceVD: HOME_STATE_OPTION,
  divorceeSupremeCourtName: supremeCourt,
  nullitySupremeCourtName: supremeCourt,
  wifeDivorceeSupremeCourtNameSelection: supremeCourt,
  wifeNullitySupremeCourtNameSelection: supremeCourt,
  husbandDivorceeSupremeCourtNameSelection: supremeCourt,
  husbandNullitySupremeCourtNameSelection: supremeCourt,
};

/** The registration of a marriage, or what is nearly the same form, with its rules by name. */
export function marriageForm(variant: Variant) {
  const onlyWife = wife(variant);
  const severalWives = wives(variant);
  const theHusband = husband(variant);
  const registration = registrationDetails(variant, [...onlyWife.previousStatus, ...theHusband.previousStatus]);
  const marriage = marriageRegistrationDetails(variant);
  const declaration = declarations(variant.statements);

  const [wifeDetails, ...aboutWife] = onlyWife.subforms;
  const subforms = [
    registration.subform,
    jurisdiction,
    wifeDetails!,
    severalWives.subform,
    ...aboutWife,
    ...theHusband.subforms,
    marriage.subform,
    religiousLeaderDetails,
    childrenDetails,
    notice,
    ...witnessDetails,
    documents,
    declaration.subform,
  ].map((subform) => ({
    ...subform,
    name: variant.names[subform.id] ?? subform.name,
    fields: amend(subform.fields, variant.fields),
  }));

  const inItsWords = (rule: Rule) => reworded(variant.messages, rule);
  /** In the order in which they speak. */
  const rules = {
    refineRegistrationDetailsSubform: inItsWords(registration.refineRegistrationDetailsSubform),
    refineJurisdictionSubform: inItsWords(refineJurisdictionSubform),
    refineWivesDetailsSubform: inItsWords(severalWives.refineWivesDetailsSubform),
    refineWifeDetailsSubform: inItsWords(onlyWife.refineWifeDetailsSubform),
    refineHusbandDetailsSubform: inItsWords(theHusband.refineHusbandDetailsSubform),
    refineMarriageRegistrationDetailsSubform: inItsWords(marriage.refineMarriageRegistrationDetailsSubform),
    refineChildDetailsSubform: inItsWords(refineChildDetailsSubform),
    refineWitnessSubform: inItsWords(refineWitnessSubform),
    refineDocumentsSubform: inItsWords(refineDocumentsSubform),
    refineDeclarationSubform: inItsWords(declaration.refineDeclarationSubform),
  };

  const schema = schemaOf(subforms, {
    formats: formats(variant),
    // An unticked box is no wrong kind: that would silence all rules.
    kinds: { checkbox: z.boolean(), date: dateTimeText },
    sparse: ['polyandryWivesDetails', 'multipleSpouseCouplechildrenDetails'],
    demanded: ['marriageHasMultipleSpouse'],
    rules: Object.values(rules),
    namedApart: [statusIds.annulled.date],
  });
  return { config: serviceForm({ subforms, steps, schema, defaults }), rules };
}

/*
 * Assembles the marriage form for one variant. The subforms are gathered in order, then each is
 * renamed and has its fields amended as the variant says. Only after that does asks() get them, so
 * it works from the fields the form ends up with.
 */
import { z } from 'zod';
import { SUPREME_COURT } from '../../form-kit/blocks/court.ts';
import { amend } from '../../form-kit/revise.ts';
import type { ServiceForm } from '../../form-kit/service-form.ts';
import type { FormValues } from '../../form-model/types.ts';
import { dateTimeText, HOME_STATE_OPTION } from '../../records/values.ts';
import { childrenDetails } from './children.ts';
import { declarations } from './declarations.ts';
import { formats } from './formats.ts';
import { jurisdiction } from './jurisdiction.ts';
import { notice } from './notice.ts';
import { registrationDetails } from './registration/details.ts';
import { asks } from './rules.ts';
import { husband } from './spouse/husband.ts';
import { wife } from './spouse/wife.ts';
import { steps } from './steps.ts';
import type { Variant } from './variant.ts';
import { documents, marriageRegistrationDetails, religiousLeaderDetails } from './wedding/subforms.ts';
import { witnessDetails } from './witnesses.ts';
import { wives } from './wives/wives.ts';

/**
 * The first option of the list, preset in six fields below.
 */
const [supremeCourt] = SUPREME_COURT;

/**
 * One object shared by the forms of all variants, so a change made to it through one form would
 * show in the others.
 */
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

/** The registration of a marriage, or what is nearly the same form. */
export function marriageForm(variant: Variant): ServiceForm {
  // The first of the wife's subforms goes before wives(variant), the others after it. wife() has
  // to return at least one: the `!` checks nothing, and an undefined subform would throw in the
  // map below.
  const [wifeDetails, ...aboutWife] = wife(variant);
  const subforms = [
    registrationDetails(variant),
    jurisdiction(),
    wifeDetails!,
    wives(variant),
    ...aboutWife,
    ...husband(variant),
    marriageRegistrationDetails(variant),
    religiousLeaderDetails(),
    childrenDetails(),
    notice(),
    ...witnessDetails(),
    documents(),
    declarations(variant.statements),
  ].map((subform) => ({
    ...subform,
    name: variant.names?.[subform.id] ?? subform.name,
    fields: amend(subform.fields, variant.fields),
  }));
  // z.boolean() accepts an unticked box as well; a demand for the tick has to come from elsewhere,
  // such as mustBeTicked in formats.ts.
  return {
    subforms,
    steps,
    formats: formats(variant),
    required: variant.required,
    kinds: { checkbox: z.boolean(), date: dateTimeText },
    sparse: ['polyandryWivesDetails', 'multipleSpouseCouplechildrenDetails'],
    asks: asks(subforms, variant),
    defaults,
  };
}

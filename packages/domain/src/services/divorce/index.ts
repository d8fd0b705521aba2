/*
 * Puts the whole form for registering a divorce or nullity together: formats, rules, subforms,
 * steps and defaults. The other modules of this folder supply builders, and each call builds its
 * fields anew; `asks` calls some of them a second time to derive demands from the same fields that
 * are shown. Steps refer to subforms by id alone, so an id renamed in its builder has to be
 * renamed in `steps` too. The second config, for updating, is derived from the first.
 */
import { z } from 'zod';
import { SUPREME_COURT } from '../../form-kit/blocks/court.ts';
import type { Condition } from '../../form-kit/conditions.ts';
import { choices, image, type Subform } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { once } from '../../form-kit/once.ts';
import { demands, eachEntry, given, type Rule, wrong } from '../../form-kit/rules.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { createFormUpdationConfig } from '../../form-model/create.ts';
import { readDate } from '../../form-model/dates.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { asksOfAddresses, permanentAddressOf, presentAddress } from './addresses.ts';
import { asksOfChildren, children, newChildren } from './children.ts';
import { canBeGiven, isRegistered, isUnregistered } from './conditions.ts';
import { asksOfDeclarations, declarations } from './declarations.ts';
import { asksOfDecree, decree } from './decree.ts';
import { formats } from './formats.ts';
import { placeOfMarriage, residencyOfMarriage } from './from-marriage.ts';
import { jurisdiction } from './jurisdiction.ts';
import { notice } from './notice.ts';
import { registration } from './registration.ts';
import { typedResidency } from './residency.ts';
import { husband, wife } from './spouse.ts';

/**
 * The two photos are optional as far as these fields say; `asks` demands them by id, and
 * formats.ts checks what they hold.
 */
const documents = (): Subform => ({
  id: 'documents',
  name: 'Documents',
  fields: [image('wifePhoto', "Wife's Passport Size Photo"), image('husbandPhoto', "Husband's Passport Size Photo")],
});

/** Sixty days after the Code came into force, a decree may have become final too long ago to be registered in time. */
const SIXTY_DAYS_LATER = new Date(2025, 2, 28);

/**
 * Decides whether the step with the complaint details is shown.
 */
const canBeLate: Condition = ({ form: { dateOnWhichDecreeBecameFinal: date } }) => {
  // While no date is given, today stands in for it, so the step shows from the start and may
  // vanish once an early date is entered.
  const final = date === undefined ? new Date() : readDate(date);
  // A date that cannot be read counts as not late. The comparison is strict, and the limit is
  // midnight local time at the start of its day; its month, 2, is March, as JavaScript counts
  // months from zero.
  return final !== undefined && final > SIXTY_DAYS_LATER;
};

/**
 * `choices` gives a list, and destructuring takes its first option, so the default has the same
 * shape as a picked answer. It serves both the marriage's id and the divorce's own.
 */
const [female] = choices({ female: 'Female' });
const [male] = choices({ male: 'Male' });
/**
 * The first option of the shared list is preset for all three questions that name this court.
 */
const [supremeCourt] = SUPREME_COURT;
/**
 * Preset for `decreePassedVDState`, for which formats.ts expects an option.
 */
const [homeState] = choices({ veldoria: 'Veldoria' });

/**
 * Only an answer that is missing altogether is wrong here; null or an empty text gets past this
 * rule. `here` is the level at which the rule runs, so inside `eachEntry` it looks at one child's
 * entry at a time.
 */
const isThere = (id: string): Rule => wrong(id, REQUIRED, ({ here }) => here[id] === undefined);

/** What is asked, in the order in which people are told. */
const asks = (): Rule[] => [
  ...ids`
    finalDateOfDecreePassed applicationSubmittedJointlyOrSingly
    wifeNationality wifeState wifeVDDistrict wifeTehsil wifeVDFullAddress
    husbandNationality husbandState husbandVDDistrict husbandTehsil husbandVDFullAddress
    wifePhoto husbandPhoto`.map(isThere),
  given(canBeGiven, eachEntry('couplechildrenDetails', isThere('doesPartyHaveAnyChild'))),
  demands(registration().fields),
  given(isUnregistered, demands(typedResidency().fields)),
  demands(wife().fields),
  ...asksOfAddresses('wife'),
  demands(husband().fields),
  ...asksOfAddresses('husband'),
  asksOfDeclarations(),
  ...asksOfChildren(),
  ...asksOfDecree(),
];

/**
 * The config is described in a callback and fetched by calling the constant, as the updation
 * config below does. A step with a `when` of its own, such as the marriage details, is hidden as a
 * whole if that fails, while subforms like `residencyOfMarriage` carry their own condition within
 * a step that stays.
 */
export const divorceRegistrationFormConfig = serviceForm(() => ({
  formats: formats(),
  asks: asks(),
  // The declarations are demanded where they show.
  kinds: { checkbox: z.any() },
  subforms: [
    registration(),
    residencyOfMarriage(),
    typedResidency(),
    wife(),
    presentAddress('wife'),
    permanentAddressOf('wife'),
    husband(),
    presentAddress('husband'),
    permanentAddressOf('husband'),
    decree(),
    children(),
    newChildren(),
    notice(),
    jurisdiction(),
    declarations(),
    documents(),
    placeOfMarriage(),
  ],
  steps: [
    {
      id: 'registration-details',
      name: 'Registration Details',
      description: 'Provide the details for Decree of Divorce or Nullity of Marriage',
      subforms: ['registration-details', 'resident-of-veldoria', 'divorce-resident-of-veldoria'],
    },
    {
      id: 'wife-details',
      name: 'Wife Details',
      description: "Wife's Personal details for Decree of Divorce or Nullity of Marriage",
      subforms: ['wife-details', 'wife-present-address', 'wife-permanent-address'],
    },
    {
      id: 'husband-details',
      name: 'Husband Details',
      description: "Husband's Personal details for Decree of Divorce or Nullity of Marriage",
      subforms: ['husband-details', 'husband-present-address', 'husband-permanent-address'],
    },
    {
      id: 'marriage-registration-details',
      name: 'Marriage Registration Details',
      description: 'Specify marriage details including Marriage type, and Marriage Place',
      subforms: ['marriage-registration-details'],
      when: isRegistered,
    },
    {
      id: 'divorce-nullity-details',
      name: 'Divorce Nullity Details',
      description: 'Details of Decree of Divorce or Nullity of Marriage',
      subforms: ['decree-details'],
    },
    {
      id: 'children-details',
      name: 'Details of Children',
      description: 'Details of Children',
      subforms: ['children-details', 'divorce-children-details'],
    },
    {
      id: 'jurisdiction-details',
      name: 'Jurisdiction Details',
      description: 'Details of Jurisdiction',
      subforms: ['jurisdiction-details'],
    },
    {
      id: 'complaint-details',
      name: 'Complaint Details',
      description: 'Complaint Details',
      subforms: ['complaint-details'],
      when: canBeLate,
    },
    { id: 'documents', name: 'Documents', description: "Partner's Photo", subforms: ['documents'] },
    { id: 'declaration-details', name: 'Declaration', description: 'Declaration', subforms: ['declaration-details'] },
  ],
  defaults: {
    wifeGender: female,
    divorceWifeGender: female,
    husbandGender: male,
    divorceHusbandGender: male,
    decreePassedVDState: homeState,
    divorceNullitySupremeCourtName: supremeCourt,
    appealFiledSupremeCourtName: supremeCourt,
    petetionSupremeCourtNameSelection: supremeCourt,
  },
}));

/**
 * Starts from the full registration config, so changes to its subforms or rules reach this one as
 * well. The ids are the marriage's own, without the `divorce` prefix, and have to match those of
 * the fields in that config.
 */
export const divorceRegistrationUpdationFormConfig = once(() =>
  createFormUpdationConfig(
    divorceRegistrationFormConfig(),
    ids`wifeReligion wifeSpecifyReligion wifeMobileNumber wifeMailId husbandReligion husbandSpecifyReligion`,
  ),
);

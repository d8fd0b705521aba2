/*
 * Assembles the rules that demand answers across the subforms of a marriage. Fields are collected
 * by the id of their subform, put in order by lists of ids and wrapped in demands, and the
 * sequence of the returned rules carries over to the messages. Several orders are read from the
 * same builders that make the fields, so a field added there finds its place without a change
 * here.
 */
import type { Subform } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { idsIn } from '../../form-kit/revise.ts';
import { demands, given, inOrder, type Rule } from '../../form-kit/rules.ts';
import { hasOneWife } from './conditions.ts';
import { reason } from './registration/reason.ts';
import { residentSpouses } from './registration/residency.ts';
import { certificateNameIds, husbandIds, type SpouseIds, wifeIds } from './spouse/ids.ts';
import { askedOf, withAddress } from './spouse/order.ts';
import { previousStatus } from './spouse/previous-status.ts';
import type { Variant } from './variant.ts';
import { placeIds } from './wedding/subforms.ts';

/** Which status a spouse had is asked after the nationality, and proven before. */
function statusOf(person: 'Wife' | 'Husband') {
  // The fields are built only to read their ids. The split depends on their sequence: the first
  // two belong to the status and the rest to its proof, so a field inserted at the front would
  // shift the border.
  const asked = idsIn(previousStatus(person));
  return { status: asked.slice(0, 2), previousStatus: asked.slice(2) };
}

/**
 * Unlike the husband's order, this one includes the names on the certificate and the fields of a
 * present address.
 */
const ofWife = (consent: string) =>
  askedOf({
    ids: wifeIds,
    consent,
    certificateName: Object.values(certificateNameIds),
    ...statusOf('Wife'),
    present: ids`wifeState wifeTehsil wifeVDDistrict wifeVDFullAddress`,
  });

/**
 * The permanent address is optional: a variant without one passes undefined on to askedOf.
 */
const ofHusband = (consent: string, permanent?: string[]) =>
  askedOf({ ids: husbandIds, consent, ...statusOf('Husband'), present: [], permanent });

/** What is asked of a marriage, in the order in which people are told. */
export function asks(
  subforms: Subform[],
  { consents, earlier, statements, husbandsPermanentAddress }: Variant,
): Rule[] {
  // The result follows the order of the subforms and not that of the names, and a name without a
  // subform adds nothing.
  const fieldsOf = (...names: string[]) =>
    subforms.filter(({ id }) => names.includes(id)).flatMap(({ fields }) => fields);
  const detailsOf = (spouse: SpouseIds) => fieldsOf(...Object.values(spouse.subforms).map(({ id }) => id));
  // Used twice below, as the fields to demand and as the source of their own order.
  const wedding = fieldsOf('marriage-registration-details');
  // The wives' list, the husband and the witnesses are demanded however many wives there are. The
  // wife's own details, the wedding, the religious leader, the children and the documents count
  // only with one wife. In the first rule the general questions precede the reason and the
  // residents, which is the order the registration tests expect.
  return [
    demands(
      inOrder(fieldsOf('registration-details'), [
        ...ids`
          marriageHasMultipleSpouse dateOfMarriage specifyMultipleSpouseNumber uploadStatutoryProvision
          marriageApplicationSubmitted whoIsApplyingForMarriageService`,
        ...idsIn(earlier.act),
        ...idsIn(reason()),
        ...idsIn(residentSpouses()),
        ...ids`multipleSpouseReasonApplyingSingly multipleSpouseResidentOfVeldoria`,
      ]),
    ),
    demands(fieldsOf('sub-registrar-jurisdiction')),
    demands(fieldsOf('wives-details')),
    given(hasOneWife, demands(inOrder(detailsOf(wifeIds), ofWife(consents.wife)))),
    demands(inOrder(detailsOf(husbandIds), ofHusband(consents.husband, husbandsPermanentAddress))),
    given(
      hasOneWife,
      demands(inOrder(wedding, withAddress(idsIn(wedding), placeIds.address))),
      demands(fieldsOf('religious-leader-details')),
      demands(fieldsOf('children-details')),
    ),
    demands(fieldsOf('witness-details-1', 'witness-details-2')),
    given(hasOneWife, demands(fieldsOf('documents'))),
    demands(
      inOrder(
        fieldsOf('declaration'),
        statements.flatMap(([, texts]) => Object.keys(texts)),
      ),
    ),
  ];
}

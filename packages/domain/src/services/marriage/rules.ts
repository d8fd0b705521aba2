import type { Subform } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { idsIn } from '../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../form-kit/rules.ts';
import { hasOneWife } from './conditions.ts';
import { reason } from './registration/reason.ts';
import { residentSpouses } from './registration/residency.ts';
import { husbandIds, wifeIds } from './spouse/ids.ts';
import { askedOf, withAddress } from './spouse/order.ts';
import { previousStatus } from './spouse/previous-status.ts';
import { husbandStatusIds, wifeStatusIds } from './spouse/status-ids.ts';
import type { Variant } from './variant.ts';
import { placeIds } from './wedding/subforms.ts';

const [wifesStatus, husbandsStatus] = [wifeStatusIds, husbandStatusIds].map((ids) => [ids.status, ids.statusUnderCode]);

const ofWife = (consent: string) =>
  askedOf({
    ids: wifeIds,
    consent,
    certificateName: ids`
      wifeNameOnMarriageCertificateSelection wifeSurnameForMarriageCertificate wifeNameForMarriageCertificate`,
    previousStatus: idsIn(previousStatus(wifeStatusIds, 'Wife')).slice(2),
    status: wifesStatus,
    present: ids`wifeState wifeTehsil wifeVDDistrict wifeVDFullAddress`,
  });

const ofHusband = (consent: string, permanent?: string[]) =>
  askedOf({
    ids: husbandIds,
    consent,
    previousStatus: idsIn(previousStatus(husbandStatusIds, 'Husband')).slice(2),
    status: husbandsStatus,
    present: [],
    permanent,
  });

/** What is asked of a marriage, in the order in which people are told. */
export function asks(
  subforms: Subform[],
  { consents, earlier, statements, husbandsPermanentAddress }: Variant,
): Rule[] {
  const fieldsOf = (...names: string[]) =>
    subforms.filter(({ id }) => names.includes(id)).flatMap(({ fields }) => fields);
  const wedding = fieldsOf('marriage-registration-details');
  return [
    demands(fieldsOf('registration-details'), [
      ...ids`
        marriageHasMultipleSpouse dateOfMarriage specifyMultipleSpouseNumber uploadStatutoryProvision marriageApplicationSubmitted
        whoIsApplyingForMarriageService`,
      ...idsIn(earlier.act),
      ...idsIn(reason()),
      ...idsIn(residentSpouses()),
      ...ids`multipleSpouseReasonApplyingSingly multipleSpouseResidentOfVeldoria`,
    ]),
    demands(fieldsOf('sub-registrar-jurisdiction')),
    demands(fieldsOf('wives-details')),
    given(hasOneWife, demands(fieldsOf(...Object.values(wifeIds.subforms).map(({ id }) => id)), ofWife(consents.wife))),
    demands(
      fieldsOf(...Object.values(husbandIds.subforms).map(({ id }) => id)),
      ofHusband(consents.husband, husbandsPermanentAddress),
    ),
    given(
      hasOneWife,
      demands(wedding, withAddress(idsIn(wedding), placeIds.address)),
      demands(fieldsOf('religious-leader-details')),
      demands(fieldsOf('children-details')),
    ),
    demands(fieldsOf('witness-details-1', 'witness-details-2')),
    given(hasOneWife, demands(fieldsOf('documents'))),
    demands(
      fieldsOf('declaration'),
      statements.flatMap(([, texts]) => Object.keys(texts)),
    ),
  ];
}

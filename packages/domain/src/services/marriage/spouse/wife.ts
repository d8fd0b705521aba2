import { religions } from '../../../form-kit/blocks/nationality.ts';
import { inPeriod, is, not } from '../../../form-kit/conditions.ts';
import type { Subform } from '../../../form-kit/fields.ts';
import { nationalities } from '../../../form-kit/loaders.ts';
import { wrong } from '../../../form-kit/rules.ts';
import { applies } from '../conditions.ts';
import type { Variant } from '../variant.ts';
import { certificateName } from './certificate-name.ts';
import { certificateNameIds, wifeIds } from './ids.ts';
import { previousStatus } from './previous-status.ts';
import { spouseSubforms } from './subforms.ts';

/** The one wife of a marriage. */
export const wife = (variant: Variant): Subform[] =>
  spouseSubforms({
    variant,
    ids: wifeIds,
    person: 'Wife',
    gender: { female: 'Female' },
    given: ['wifePhoto'],
    religions: religions(),
    certificateName: certificateName(certificateNameIds, 'wifeName', applies('wife')),
    previousStatus: previousStatus('Wife'),
    addresses: {
      parents: {
        levels: {
          district: { list: 'districts' },
          municipalArea: { type: 'async-select' },
          nagarNigam: { needs: [] },
          cantonmentBoard: { list: 'Cantonment Boards.' },
        },
      },
      present: { levels: { district: { list: 'districts.' }, tehsil: { list: 'tehsils.' } } },
      permanent: { levels: { cantonmentBoard: { list: 'Cantonment Boards.' } } },
    },
    fields: {
      wifeGender: { rules: [wrong('wifeGender', variant.maleWife, is('wifeGender', 'male'))] },
      wifeAge: { placeholder: 'Age of wife' },
      wifeAadhaarAddress: { needed: 'Address is required' },
      wifeNationality: { load: nationalities('Error occurred while fetching nationalities') },
      wifeUploadExtractOfPassport: { optional: true },
      wifeMaritalStatusAtMarriage: {
        needed: 'Wife previous relationship status is required',
        neededWhen: not(inPeriod('dateOfMarriage', 'AFTER_2024')),
      },
      wifeMaritalRelationStatusAtMarriage: {
        name: "Wife's previous relationship status at the time of marriage",
        needed: 'Wife previous relationship status is required',
        neededWhen: inPeriod('dateOfMarriage', 'AFTER_2024'),
      },
      wifeCnrDivorceCaseStatus: { placeholder: 'Case Statue' },
      wifeDivorceAcknowledgementNumber: { needed: 'Acknowledgement number is required' },
      wifeCustomaryLawDissolvedOrganizationName: { needed: 'Organization name is required' },
      wifeCustomaryLawDissolvedOrganizationAddress: { needed: 'Organization address is required' },
      wifeCnrNullityFilingDate: { placeholder: undefined },
      wifeAnnulledCNRNumber: { name: 'CNR Number on the Decree of Nullity of marriage' },
      wifeAnnulledAcknowledgementNumber: { needed: 'Acknowledgement number is required' },
      wifeCustomaryLawNullifiedOrganizationName: { needed: 'Organization name is required' },
      wifeCustomaryLawNullifiedOrganizationAddress: { needed: 'Organization address is required' },
      wifeWidowDeceasedRegistrationNo: { needed: 'Death certificate registration number is required' },
      wifeWidowDeceasedDateOfDeath: { placeholder: 'Deceased DDO' },
      wifeLiveInDeceasedName: { placeholder: undefined },
      wifeMailId: { placeholder: 'Email ID of Wife' },
      wifeGuardiansArea: { needed: 'State is required' },
      wifeGuardiansMunicipalArea: { needed: 'Area is required' },
      wifeGuardiansVdWardNumber: { needed: 'Ward is required' },
    },
  });

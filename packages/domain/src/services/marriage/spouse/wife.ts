import { is } from '../../../form-kit/conditions.ts';
import { given, needs, wrong } from '../../../form-kit/rules.ts';
import { applies, hasOneWife } from '../applicant.ts';
import type { Variant } from '../variant.ts';
import { certificateName } from './certificate-name.ts';
import { wifeIds } from './ids.ts';
import { previousStatus } from './previous-status.ts';
import { wifeStatusIds } from './status-ids.ts';
import { spouseSubforms } from './subforms.ts';

const certificate = certificateName(
  {
    question: 'wifeNameOnMarriageCertificateSelection',
    surname: 'wifeSurnameForMarriageCertificate',
    fullName: 'wifeNameForMarriageCertificate',
  },
  'wifeName',
  applies('wife'),
);

/** The one wife of a marriage. */
export function wife(variant: Variant) {
  const { rule, ...about } = spouseSubforms({
    variant,
    ids: wifeIds,
    person: 'Wife',
    gender: { female: 'Female' },
    nationalities: { failure: 'Error occurred while fetching nationalities' },
    certificateName: certificate,
    previousStatus: previousStatus(wifeStatusIds, 'Wife', {
      divorced: {
        judgement: 'judgement-number-decree-of-divorce',
        certificate: 'certificate-number-decree-of-divorce',
      },
      annulled: {
        decree: 'decree-of-nullity-of-marriage',
        customary: 'customary-laws-nullity-of-marriage',
        judgement: 'judgement-number-decree-of-nullity',
        certificate: 'certificate-number-decree-of-nullity',
      },
    }),
    levels: {
      parents: {
        district: { list: 'districts' },
        municipalArea: { type: 'async-select' },
        nagarNigam: { needs: [] },
        cantonmentBoard: { list: 'Cantonment Boards.' },
      },
      present: { district: { list: 'districts.' }, tehsil: { list: 'tehsils.' } },
      permanent: { cantonmentBoard: { list: 'Cantonment Boards.' } },
    },
    demands: [
      needs({
        wifeName: 'Name of wife is required',
        wifeBirthDate: 'Date of birth is required',
        wifeAge: 'Age is required',
        wifeGender: 'Gender is required',
      }),
      wrong('wifeGender', variant.maleWife, is('wifeGender', 'male')),
      needs({
        wifeGuardianType: 'Guardian type is required',
        wifeNationality: 'Nationality is required',
        wifeReligion: 'Religion is required',
        wifeState: 'State is required',
        wifeTehsil: 'Tehsil is required',
        wifeVDDistrict: 'District is required',
        wifeVDFullAddress: 'Full address is required',
      }),
    ],
    fields: {
      wifeAge: { placeholder: 'Age of wife' },
      wifeUploadExtractOfPassport: { optional: true },
      wifeMaritalRelationStatusAtMarriage: { name: "Wife's previous relationship status at the time of marriage" },
      wifeCnrDivorceCaseStatus: { placeholder: 'Case Statue' },
      wifeCnrNullityFilingDate: { placeholder: undefined },
      wifeAnnulledCNRNumber: { name: 'CNR Number on the Decree of Nullity of marriage' },
      wifeWidowDeceasedDateOfDeath: { placeholder: 'Deceased DDO' },
      wifeLiveInDeceasedRegistrationNo: {
        name: 'Death Registration Certificate Number of deceased Male Live-in Partner',
      },
      wifeLiveInDeceasedName: { placeholder: undefined },
      wifeMailId: { placeholder: 'Email ID of Wife' },
    },
    messages: {
      wifeAadhaarAddress: 'Address is required',
      wifeDivorceAcknowledgementNumber: 'Acknowledgement number is required',
      wifeCustomaryLawDissolvedOrganizationName: 'Organization name is required',
      wifeCustomaryLawDissolvedOrganizationAddress: 'Organization address is required',
      wifeAnnulledAcknowledgementNumber: 'Acknowledgement number is required',
      wifeCustomaryLawNullifiedOrganizationName: 'Organization name is required',
      wifeCustomaryLawNullifiedOrganizationAddress: 'Organization address is required',
      wifeWidowDeceasedRegistrationNo: 'Death certificate registration number is required',
      wifeMaritalStatusAtMarriage: 'Wife previous relationship status is required',
      wifeMaritalRelationStatusAtMarriage: 'Wife previous relationship status is required',
      wifeGuardiansArea: 'State is required',
      wifeGuardiansMunicipalArea: 'Area is required',
      wifeGuardiansVdWardNumber: 'Ward is required',
    },
  });
  return { ...about, refineWifeDetailsSubform: given(hasOneWife, rule) };
}

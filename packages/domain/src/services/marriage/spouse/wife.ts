import { all, is } from '../../../form-kit/conditions.ts';
import { given, needs, wrong } from '../../../form-kit/rules.ts';
import { applies, hasOneWife } from '../applicant.ts';
import type { Variant } from '../variant.ts';
import { certificateName } from './certificate-name.ts';
import { wifeIds } from './ids.ts';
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
  const { subforms, rule } = spouseSubforms({
    variant,
    ids: wifeIds,
    person: 'Wife',
    gender: { female: 'Female' },
    nationalities: { failure: 'Error occurred while fetching nationalities' },
    certificateName: certificate,
    previousStatus: { fields: [], rules: [], question: () => {} },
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
    isStateFixed: {
      present: all(
        is('marriageSubRegistrarSelection', 'place-of-present-address-with-in-veldoria'),
        is('marriageSpecifyWhichPartyHasPresentAddress', 'place-of-present-address-of-wife'),
      ),
      permanent: all(
        is('marriageSubRegistrarSelection', 'place-of-permanent-address-with-in-veldoria'),
        is('marriageSpecifyWhichPartyHasPermanentAddress', 'place-of-permanent-address-of-wife'),
      ),
    },
    demands: [
      needs({
        wifeName: 'Name of wife is required',
        wifeBirthDate: 'Date of birth is required',
        wifeAge: 'Age is required',
        wifeGender: 'Gender is required',
      }),
      wrong('wifeGender', 'Wife Gender cannot be male', is('wifeGender', 'male')),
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
      wifeMailId: { placeholder: 'Email ID of Wife' },
    },
    messages: {
      wifeAadhaarAddress: 'Address is required',
      wifeGuardiansArea: 'State is required',
      wifeGuardiansMunicipalArea: 'Area is required',
      wifeGuardiansVdWardNumber: 'Ward is required',
    },
  });
  return { subforms, refineWifeDetailsSubform: given(hasOneWife, rule) };
}

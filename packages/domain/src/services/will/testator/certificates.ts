/*
 * Builds three small groups of fields for proving permanent residence or government employment. In
 * each, a select names the kind of proof and its answer brings up the one upload that matches. The
 * helper for uploads is shared with the neighbouring questions on schemes and on a year's
 * residence, so a change to it reaches those as well.
 */
import { type Condition, is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { file, select } from '../../../form-kit/fields.ts';
import { cascade } from '../../../form-kit/revise.ts';

/** A paper that is demanded although it bears no mark. */
export const paper = (id: string, name: string, when: Condition, needed: string): Field =>
  file(id, name, { when, optional: true, needed });

const RESIDENCE = 'willSelectPermanentResidencyTestatorProof';
/**
 * State and Centre offer the same option values, so separate ids are what keeps an answer to one
 * from opening the uploads of the other.
 */
const STATE = 'willSelectPermanentEmployeeStateTestatorProof';
const CENTRE = 'willSelectPermanentEmployeeCentralTestatorProof';

const asked = { needed: 'Please provide Testator residency proof' };
/**
 * Both employment selects use these options, and the upload conditions compare against the keys as
 * literal strings. Renaming a key means changing those conditions in both functions.
 */
const employment = {
  'employer-certificate': 'Certificate from Employer',
  'other-proof': 'Other Documentary Proof of Employment',
};

/**
 * Choosing domicile shows the domicile upload and permanent-resident shows the other; before a
 * choice neither condition holds.
 */
export const permanentResidence = (): Field[] =>
  cascade(
    [RESIDENCE],
    [
      select(
        RESIDENCE,
        'Select Proof of Permanent Residency',
        { domicile: 'Domicile Certificate', 'permanent-resident': 'Permanent Resident Certificate' },
        asked,
      ),
      paper(
        'testatorUploadDomicileCertificate',
        'Upload Domicile Certificate',
        is(RESIDENCE, 'domicile'),
        'Please upload domicile certificate',
      ),
      paper(
        'testatorUploadStatePermanentCertificate',
        'Upload Permanent Resident Certificate',
        is(RESIDENCE, 'permanent-resident'),
        'Please upload state permanent certificate',
      ),
    ],
  );

export const employmentByState = (): Field[] =>
  cascade(
    [STATE],
    [
      select(STATE, 'Select Proof of permanent employment State Government', employment, asked),
      paper(
        'testatorUploadEmployerCertificate',
        'Upload Certificate from Employer',
        is(STATE, 'employer-certificate'),
        'Please upload employer certificate',
      ),
      paper(
        'testatorUploadOtherEmployementProof',
        'Upload other Documentary Proof of Employment',
        is(STATE, 'other-proof'),
        'Please upload other employment proof',
      ),
    ],
  );

/**
 * Mirrors the questions for the State but tests the Centre's select and stores its uploads under
 * ids of their own, so the two groups can share one form.
 */
export const employmentByCentre = (): Field[] =>
  cascade(
    [CENTRE],
    [
      select(CENTRE, 'Select Proof of Permanent Employee in the Central Government', employment, asked),
      paper(
        'testatorUploadCentralEmployerCertificate',
        'Upload Certificate from Employer',
        is(CENTRE, 'employer-certificate'),
        'Please upload central employer certificate',
      ),
      paper(
        'testatorUploadCentralOtherEmployementProof',
        'Upload other Documentary proof of Employment',
        is(CENTRE, 'other-proof'),
        'Please upload other employment proof',
      ),
    ],
  );

import { residency } from '../../../form-kit/blocks/residency.ts';
import { categories } from '../../../form-kit/blocks/residency-terms.ts';
import { is, not } from '../../../form-kit/conditions.ts';
import { type Field, select } from '../../../form-kit/fields.ts';
import { resetsSubforms } from '../../../form-kit/handlers.ts';
import { amend, cascade, onlyWhen } from '../../../form-kit/revise.ts';
import { appliesWithout, hasOneWife } from '../conditions.ts';
import { forgetsOrigin, presetsOrigin } from '../home-state.ts';
import { ofSpouses } from '../party-presets.ts';
import { husbandIds, wifeIds } from '../spouse/ids.ts';
import { residencyIdsOf } from './ids.ts';

const isResident = (party: string) => is('residentOfVeldoria', party, 'both');

const residencyOf = (party: 'wife' | 'husband', person: string) =>
  onlyWhen(
    isResident(party),
    residency({
      ids: residencyIdsOf[party],
      person,
      categories: categories(`marriage-resident-${party}-category`),
      asksProof: not(appliesWithout(party)),
    }),
  );

const wife = () =>
  amend(residencyOf('wife', 'Wife'), residencyIdsOf.wife, {
    stateEmployer: { optional: true },
    yearProof: { name: 'Select Proof of  Residency' },
    bill: { optional: true },
    passport: { name: 'Upload Relevant extracts of Passport ', optional: true },
  });

const husband = () =>
  amend(residencyOf('husband', 'Husband'), residencyIdsOf.husband, {
    permanentCertificate: { optional: true },
    stateOther: { optional: true },
    centralOther: { optional: true },
  });

/** Which spouses of a marriage with one wife live in the state, and how they prove it. */
export const residentSpouses = (): Field[] =>
  onlyWhen(
    hasOneWife,
    cascade(
      ['residentOfVeldoria'],
      [
        select(
          'residentOfVeldoria',
          'Which of the parties to Marriage is a resident of Veldoria?',
          { wife: 'Wife', husband: 'Husband', both: 'Both' },
          {
            needed: 'Which of the parties is a resident of Veldoria is required',
            onChange: [
              ofSpouses(forgetsOrigin),
              resetsSubforms('sub-registrar-jurisdiction'),
              presetsOrigin(wifeIds, isResident('wife')),
              presetsOrigin(husbandIds, isResident('husband')),
            ],
          },
        ),
        ...wife(),
        ...husband(),
      ],
    ),
  );

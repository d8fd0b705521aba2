import { entries, type Subform, select, text } from '../form-kit/fields.ts';
import { ids } from '../form-kit/ids.ts';
import type { Formats } from '../form-kit/schema.ts';
import { serviceForm } from '../form-kit/service-form.ts';
import type { FormValues } from '../form-model/types.ts';

const types = { individual: 'Individual', trust: 'Trust', ngo: 'NGO', others: 'Others' };

/** What an estate asks of the legatees, who stand in a subform of somebody else's. */
const legatees = (): Subform => ({
  id: 'legatees',
  name: 'Legatees',
  fields: [
    entries('detailsOfLegatees', 'Legatees', [
      select('typeOfLegatee', 'Type', types, { needed: 'A type is needed' }),
      ...ids`
        individualName individualAadharNumber individualMobileNumber trustName trustRegistrationNumber
        nameOfNGO darpanUniqueIdOfNGO companyName companyRegistrationNumber
        institutionName institutionRegistrationNumber institutionContactNumber
        specifyDetailOfotherTypeOfLegatee contactNumberOtherTypeOfLegatee`.map((id) =>
        text(id, id, { needed: 'An answer is needed' }),
      ),
    ]),
  ],
});

/** The subforms of an estate as a form of their own, with legatees; one of them stands in no step. */
export const estateForm = (estate: Subform[], formats: Formats) =>
  serviceForm(() => {
    const subforms = [legatees(), ...estate];
    const shown = subforms.filter(({ id }) => id !== 'details-of-testators-estate');
    return { subforms, formats, steps: shown.map(({ id, name }) => ({ id, name, subforms: [id] })) };
  })();

export const companyShares = (...shareInCompany: FormValues[]) => ({
  doesTheTestatorHasAnyMovableEstate: 'yes',
  movableEstate: [{ movablePropertyCategory: 'share-in-company', shareInCompany }],
});

/*
 * Describes the children's part of the marriage form by handing a table of ids to a shared block
 * and then adjusting a few of the resulting fields. The table has one set for children born before
 * the marriage and one for those born after it. Within a set, the "found" ids take the details
 * from a birth record, while the plain ones such as `name` and `age` are for details given by
 * hand. The ids of the two sets don't follow one pattern, so one can't be derived from the other.
 */
import { type ChildrenOfMarriage, childrenOfMarriage } from '../../form-kit/blocks/children.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';

/** A registered marriage holds its children under these ids. */
export const childrenIds: ChildrenOfMarriage = {
  haveAny: 'coupleHaveAnyChild',
  list: 'couplechildrenDetails',
  kind: 'doesPartyHaveAnyChild',
  owner: 'beforeMarriageChildBelongToWhom',
  before: {
    adoptedOrBorn: 'coupleChildBeforeAdoptOrBorn',
    mode: 'selectModeBornChildDetails',
    certificateNumber: 'coupleChildBornBeforeBirthRegistrationNo',
    button: 'coupleChildBornBeforeBirthActionButton',
    foundName: 'coupleChildBornBeforeChildName',
    foundMother: 'coupleChildBornBeforeMotherName',
    foundFather: 'coupleChildBornBeforeFatherName',
    foundGender: 'coupleChildBornBeforeChildGender',
    foundBirthDate: 'coupleChildBornBeforeChildBirthDate',
    foundAge: 'coupleChildBornBeforeChildAge',
    foundPlace: 'coupleChildBornBeforeChildBirthPlace',
    source: 'coupleChildBeforeSourceOfAdoption',
    adoptionNumber: 'coupleChildAdoptBeforeBirthRegistrationNo',
    name: 'coupleChildBeforeChildName',
    gender: 'coupleChildBeforeChildGender',
    birthDate: 'coupleChildBeforeChildBirthDate',
    age: 'coupleChildBeforeChildAge',
    birthPlace: 'coupleChildBeforeChildBirthPlace',
    birthCertificate: 'coupleChildBeforeChildCertificate',
    adoptionCertificate: 'coupleChildBeforeChildAdoptCertificate',
  },
  between: {
    adoptedOrBorn: 'coupleChildBetweenAdoptOrBorn',
    mode: 'selectModeBetweenBornChildDetails',
    certificateNumber: 'coupleChildBetweenBirthCertificateNo',
    button: 'coupleChildBornBetweenBirthActionButton',
    foundName: 'coupleChildBornBetweenChildName',
    foundMother: 'coupleChildBornBetweenMotherName',
    foundFather: 'coupleChildBornBetweenFatherName',
    foundGender: 'coupleChildBornBetweenChildGender',
    foundBirthDate: 'coupleChildBornBetweenChildBirthDate',
    foundAge: 'coupleChildBornBetweenChildAge',
    foundPlace: 'coupleChildBornBetweenChildBirthPlace',
    source: 'coupleChildBetweenSourceOfAdoption',
    adoptionNumber: 'coupleChildBetweenAdoptCertificateNo',
    name: 'coupleChildBetweenChildName',
    gender: 'coupleChildBetweenChildGender',
    birthDate: 'coupleChildBetweenChildBirthDate',
    age: 'coupleChildBetweenChildAge',
    birthPlace: 'coupleChildBetweenChildBirthPlace',
    birthCertificate: 'coupleChildBetweenChildCertificate',
    adoptionCertificate: 'coupleChildBetweenChildAdoptCertificate',
  },
};

/**
 * Written out as undefined so that it overrides the block's own placeholder; an empty object would
 * change nothing.
 */
const withoutHint = { placeholder: undefined };

/**
 * The changes are keyed by the final ids, not by names such as `foundAge`, so an id renamed in
 * `childrenIds` has to be renamed here as well. The two sets are adjusted differently:
 * `coupleChildBetweenChildAge` isn't listed and stays as the block made it, unlike its "Before"
 * counterpart.
 */
export const childrenDetails = (): Subform => ({
  id: 'children-details',
  name: 'Details of Children',
  fields: amend(childrenOfMarriage(childrenIds), {
    coupleChildBornBeforeChildBirthDate: withoutHint,
    coupleChildBornBeforeChildAge: withoutHint,
    coupleChildBeforeChildAge: withoutHint,
    coupleChildBeforeChildBirthPlace: { colSpan: 6 },
    coupleChildBornBetweenChildBirthDate: withoutHint,
    coupleChildBornBetweenChildAge: withoutHint,
  }),
});

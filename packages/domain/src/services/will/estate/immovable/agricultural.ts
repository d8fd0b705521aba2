/*
 * Describes a farm as a Property and turns it into form fields. The description holds the
 * questions, the ids for address, shares and liability, and the messages; property builds the list
 * of fields from it. That list then passes through clearsDownTo, which ties later answers to the
 * type of farm, and through moved, which settles the place of the loan statement. Both find their
 * fields by id, so the ids named there must be the ones used in the description.
 */
import { all, is } from '../../../../form-kit/conditions.ts';
import { area, type Field, file, heading, select, text } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { clearsDownTo, moved } from '../../../../form-kit/revise.ts';
import type { Wards } from './address.ts';
import { owners, type Property, property } from './property.ts';

/**
 * Decides whether the farm's category, its livestock and the heading for an animal farm are shown.
 * The value is the option's key in the type select, with the same spelling, and not its label; a
 * key changed in one place alone would hide these fields for good. The free text for another
 * category combines this condition with the category, so a leftover 'other' can't show it for an
 * agriculture-farm.
 */
const isAnimalFarm = is('agricultureEstateTypeSpecify', 'animal-husbandary-farm');
/**
 * The paper has to be a key of the proof select. Choosing khasra shows the upload for the khasra,
 * and choosing registry the one for the registry. A change of proof clears both uploads, so a file
 * given for the first choice doesn't stay behind, out of sight, once the second is made.
 */
const provenBy = (paper: string) => is('agricultureEstateAnimalHusbandrySelectProofOfOwnership', paper);

/**
 * The description is joined up by ids: one in clears, gated, messages or differences has to match
 * a field's id exactly. The joint share's id, for one, stands in the ownership's onChange, its own
 * field, gated and messages, and a rename has to reach all four. A new farm category clears the
 * ownership status too, not just the free text. With isProvenEverywhere, a farm in ST05 is still
 * asked for proofs, legatees and liabilities, where a house there is not. keepsCity goes with the
 * city spared when the type of farm changes.
 */
const farm = (): Property => ({
  kind: select('agricultureEstateTypeSpecify', 'Specify the type of Agriculture Property', {
    'agriculture-farm': 'Agriculture Farm',
    'animal-husbandary-farm': 'Animal Husbandary Farm',
  }),
  about: [
    select(
      'agricultureEstateAnimalFarmCategory',
      'Category of Farm',
      {
        'dairy-farming': 'Dairy Farming',
        'poultry-farming': 'Poultry Farming',
        'fish-farming': 'Fish Farming',
        'bee-farming': 'Bee Farming',
        piggery: 'Piggery Farm',
        other: 'Other',
      },
      {
        when: isAnimalFarm,
        onChange: clears('agricultureEstateAnimalFarmOtherCategory', 'agricultureEstateOwnershipStatus'),
      },
    ),
    text('agricultureEstateAnimalFarmOtherCategory', 'Please specify', {
      when: all(isAnimalFarm, is('agricultureEstateAnimalFarmCategory', 'other')),
      placeholder: 'Please sPecify',
    }),
    select('agricultureEstateOwnershipStatus', 'Ownership Status', owners, {
      onChange: clears('commercialEstatePropritorshipJointShare'),
    }),
    text('commercialEstatePropritorshipJointShare', 'Shares in Joint Farm', {
      when: is('agricultureEstateOwnershipStatus', 'joint-ownership'),
      placeholder: 'Shares in the Joint Farm',
    }),
    area('agricultureEstateTotalArea', 'Total Land Area as per revenue record'),
    text('agricultureEstateCoveredArea', 'Covered Area (in Sq. m)'),
    text('agricultureEstateKhasraNo', 'Khasra Number'),
    text('agricultureEstateAnimalLiveStock', 'Provide Live stock details', {
      when: isAnimalFarm,
      placeholder: 'Provide Live Stock details',
    }),
    heading('addressOfAnimalHusbandryFarmHeading', 'Address of Animal Husbandry Farm', { when: isAnimalFarm }),
    heading('agriculturepropertyAddressHeading', 'Address of Agriculture property', {
      when: is('agricultureEstateTypeSpecify', 'agriculture-farm'),
    }),
  ],
  address: {
    state: 'agricultureEstateState',
    district: 'agricultureEstateDistrictVd',
    tehsil: 'agricultureEstateTehsilVd',
    city: 'agricultureEstateCityOtherVillage',
    area: 'agricultureEstateTAreaVd',
    block: 'agricultureEstateBlockVd',
    gramPanchayat: 'agricultureEstateGPVd',
    village: 'agricultureEstateVillageVd',
    municipalArea: 'agricultureEstateMunicipalVd',
    nagarPalika: 'agricultureEstateNagarPalika',
    nagarPanchayat: 'agricultureEstateNagarPachayat',
    nagarNigam: 'agricultureEstateNagarNigam',
    wardNumber: 'agricultureEstateWardNumber',
    municipalWardNumber: 'agricultureEstateMunicipalWardNumber',
    ward: 'agricultureEstateWard',
    cantonmentBoard: 'agricultureEstateCantonmentVd',
    pinCode: 'agricultureEstatePinVd',
    fullAddress: 'agricultureEstateAddressVd',
    landmark: 'agricultureEstateLandmarkVd',
  },
  proofs: [
    select(
      'agricultureEstateAnimalHusbandrySelectProofOfOwnership',
      'Select the type of Proof of Ownership',
      { khasra: 'Copy of Khasra/Khatauni', registry: 'Copy of Registry' },
      {
        onChange: clears(
          'agricultureEstateAnimalHusbandryUploadKhasra',
          'agricultureEstateAnimalHusbandryUploadRegistry',
        ),
      },
    ),
    file('agricultureEstateAnimalHusbandryUploadKhasra', 'Upload Copy of Khasra/Khatauni', {
      when: provenBy('khasra'),
    }),
    file('agricultureEstateAnimalHusbandryUploadRegistry', 'Upload Copy of registry', { when: provenBy('registry') }),
  ],
  shares: {
    heading: 'agriculturePropertyHeadingLegatee',
    legatees: 'agriculturePropertyLegateeSelection',
    shares: 'agriculturePropertyDistributionForLegatee',
    name: 'agriculturePropertyLegateeName',
    share: 'agriculturePropertyDistribution',
    split: 'agriculturePropertydistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Agriculture Property',
  liability: {
    heading: 'livestockAnimalHusbLiabilityHeading',
    question: 'livestockAnimalHusbAnyLiability',
    loan: 'livestockAnimalHusbLoanType',
    details: 'livestockAnimalHusbLiabilitySpecifyDetails',
    statement: 'agricultureEstateAnimalHusbandryUploadLoanStatement',
  },
  otherDetails: ['livestockAnimalHusbOtherDeails', 'Other Details (if any)'],
  gated: [
    'commercialEstatePropritorshipJointShare',
    'livestockAnimalHusbLoanType',
    'livestockAnimalHusbLiabilitySpecifyDetails',
    'agricultureEstateAnimalHusbandryUploadLoanStatement',
  ],
  keepsCity: true,
  isProvenEverywhere: true,
  messages: {
    agricultureEstateTypeSpecify: 'Please specify type of agricultural estate',
    agricultureEstateAnimalFarmCategory: 'Please provide the details of animal husbandry farm',
    agricultureEstateAnimalFarmOtherCategory: 'Please specify other category of animal husbandry farm',
    agricultureEstateAnimalLiveStock: 'Please provide the details of animal livestock',
    agricultureEstateOwnershipStatus: 'Please select ownership status',
    commercialEstatePropritorshipJointShare: 'Please provide joint share of property',
    agricultureEstateCoveredArea: 'Please provide the covered area of property as per registry',
    agricultureEstateKhasraNo: 'Please provide the khasra number',
    agricultureEstateAnimalHusbandrySelectProofOfOwnership: 'Please select type of proof of ownership',
    agricultureEstateAnimalHusbandryUploadKhasra: 'Please upload copy of khasra/khatauni',
    agricultureEstateAnimalHusbandryUploadRegistry: 'Please upload copy of registry',
  },
  differences: {
    livestockAnimalHusbAnyLiability: {
      name: 'Is there any outstanding liabilities or debts associated with this estate?"',
    },
  },
});

/** The loan's statement is asked for before its details. Another kind of farm leaves the city and the ward. */
export const agriculturalProperty = (wards: Wards): Field[] =>
  moved(
    clearsDownTo(property(farm(), wards), { agricultureEstateTypeSpecify: 'livestockAnimalHusbOtherDeails' }, [
      'agricultureEstateCityOtherVillage',
      'agricultureEstateWard',
    ]),
    'agricultureEstateAnimalHusbandryUploadLoanStatement',
    'livestockAnimalHusbLoanType',
  );

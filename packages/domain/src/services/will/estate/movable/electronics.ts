/*
 * Describes one kind of movable asset as data: which questions to ask, which ids hold the division
 * among legatees, and which message belongs to which field. The first select steers the rest:
 * 'consumer-electronics' and 'home-appliances' each lead to a second select, while 'other' leads
 * to a free-text name. Both second selects have an 'other' of their own with a further text field
 * behind it. The closing questions on details, brand and model carry no condition. The conditions
 * travel inside the field options, and movableEstate collects the finished object.
 */
import { all, is } from '../../../../form-kit/conditions.ts';
import { select, text } from '../../../../form-kit/fields.ts';
import type { Category } from './category.ts';

/**
 * Ties a condition to the first select, so the argument must equal one of its option keys, such as
 * 'home-appliances', and not the label 'Home Appliances'. A misspelt key still compiles, because
 * the parameter is a plain string.
 */
const ofType = (type: string) => is('electronicDeviceType', type);

/**
 * The name fields behind the two second selects pair a when on that select alone with a neededWhen
 * that also checks the device type. With type 'home-appliances' and 'other' still held in
 * electronicDeviceSpecifyDetails, the combined condition is false, so
 * consumerElectronicOtherSpecifyDetail isn't demanded. Without ofType inside all(), an answer left
 * in the abandoned branch could demand a name. Keys in messages repeat field ids letter for
 * letter, apart from the first, which is the list id; renaming a field therefore means changing
 * its message and the conditions that name it.
 */
export const electronicDevices = (): Category => ({
  value: 'electronic',
  label: 'Electronic Appliances/Devices',
  list: 'electronicAppliancesDevices',
  name: 'Electronic Appliances/Devices',
  fields: [
    select('electronicDeviceType', 'Type of Electronic appliances/Devices', {
      'consumer-electronics': 'Consumer electronics',
      'home-appliances': 'Home Appliances',
      other: 'Other',
    }),
    text('electronicDeviceOtherSpecify', 'Name of the Electronic Appliances/Devices', {
      when: ofType('other'),
      placeholder: 'Name of Device',
    }),
    select(
      'electronicDeviceSpecifyDetails',
      'Category of Consumer Electronics',
      {
        mobile: 'Mobile',
        computer: 'Computer',
        laptop: 'Loptop',
        ipad: 'Tablet',
        camera: 'Camera/Photography Equipment',
        audio: 'Audio Equipment',
        'gaming-console': 'Gaming Console',
        'wearable-device': 'Wearable Device',
        other: 'Other',
      },
      { when: ofType('consumer-electronics') },
    ),
    text('consumerElectronicOtherSpecifyDetail', 'Name of Consumer Electronic Device', {
      when: is('electronicDeviceSpecifyDetails', 'other'),
      neededWhen: all(ofType('consumer-electronics'), is('electronicDeviceSpecifyDetails', 'other')),
      placeholder: 'Name of Device',
    }),
    select(
      'categoryOfHomeAppliance',
      'Category of Home Appliance',
      {
        'air-conditioner': 'Air Conditioner',
        television: 'Television',
        'washing-machine': 'Washing Machine',
        refrigerator: 'Refrigerator',
        dishwasher: 'Dish-washer',
        microwave: 'Microwave',
        oven: 'Oven',
        'food-processor': 'Food Processor',
        'audio-equipment': 'Audio Equipment',
        other: 'Other',
      },
      { when: ofType('home-appliances') },
    ),
    text('homeApplianceSpecifyOther', 'Name of Home Appliance', {
      when: is('categoryOfHomeAppliance', 'other'),
      neededWhen: all(ofType('home-appliances'), is('categoryOfHomeAppliance', 'other')),
    }),
    text('detailOfElectronicDevice', 'Details of Electronic Appliances/Devices', { placeholder: 'Details' }),
    text('electronicDeviceBrand', 'Brand'),
    text('electronicDeviceModel', 'Model'),
    text('electronicDeviceOtherDetails', 'Other Details', { optional: true }),
  ],
  shares: {
    heading: 'electronicDeviceHeadingLegatee',
    legatees: 'electronicDeviceLegateeSelection',
    shares: 'electronicDeviceDistributionForLegatee',
    name: 'electronicDeviceLegateeName',
    share: 'electronicDeviceDistribution',
    split: 'electronicDevicedistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Electronic Appliances/Devices',
  otherDetails: ['partnershipfirmOtherDetails', 'Other Details', 'Other Details'],
  messages: {
    electronicAppliancesDevices: 'Please provide the electronic appliances details',
    electronicDeviceType: 'Please select the type of electronic appliances/device',
    electronicDeviceOtherSpecify: 'Please enter the name of electronic appliances/devices',
    electronicDeviceSpecifyDetails: 'Please provide the electronic device details',
    consumerElectronicOtherSpecifyDetail: 'Please specify the electronic device details',
    categoryOfHomeAppliance: 'Please select the category of home appliance',
    homeApplianceSpecifyOther: 'Please specify the category of home appliance',
    detailOfElectronicDevice: 'Please provide the detail of electronic device',
    electronicDeviceBrand: 'Please provide the brand of electronic device',
    electronicDeviceModel: 'Please provide the model of electronic device',
  },
  differences: {
    partnershipfirmAccountAnyLiability: { optional: false },
    partnershipfirmTypeOfLoan: { optional: false },
  },
});

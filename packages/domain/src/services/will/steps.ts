/*
 * Lays out the will's form as an ordered list of steps, each naming the subforms it holds and,
 * where it depends on earlier answers, a condition. The conditions come from the modes of
 * registration: a will is filled in, recorded or uploaded, and an uploaded one also depends on who
 * registers it. Steps without a condition open and close the list whatever the mode. The function
 * builds a new array on each call, and the place of a step in it is its place in the form.
 */
import { all, any } from '../../form-kit/conditions.ts';
import type { Step } from '../../form-kit/layout.ts';
import {
  isFilledIn,
  isRecorded,
  isRegisteredBy,
  isRegisteredByAnother,
  isRegisteredByTestator,
  isUploaded,
} from './modes.ts';

/**
 * An uploaded will with no registrant named yet meets neither testator condition, so it shows just
 * the video step between the fixed ones. Naming the executor then adds designated-testator-details
 * and executor-details, while a filled-in will reaches executor-details through the other half of
 * its any(). The two legatee steps share a title but need different modes, so they don't appear
 * together. Subform ids are plain strings that must match the id of the subform meant, as
 * testator-details does; the two testator address ids are also named in the handler that resets
 * them when the nationality changes.
 */
export const steps = (): Step[] => [
  {
    id: 'registration-details',
    name: 'Registration Details',
    description: 'Provide basic details to draft the Will',
    subforms: ['registration-details'],
  },
  {
    id: 'jurisdiction-details',
    name: 'Jurisdiction Details',
    description: 'Details of Jurisdiction',
    subforms: ['jurisdiction-details'],
  },
  {
    id: 'testator-details',
    name: 'Testators Details',
    description: 'Provide the personal details of the Testator',
    subforms: ['testator-details', 'present-address-of-testator', 'permanent-address-testator'],
    when: isRegisteredByTestator,
  },
  {
    id: 'designated-testator-details',
    name: 'Testators Details',
    description: 'Provide the personal details of the Testator',
    subforms: ['designatedPartyOtherTestatorDetails'],
    when: isRegisteredByAnother,
  },
  {
    id: 'executor-details',
    name: 'Executors Details',
    description: 'Provide the personal details of Executor',
    subforms: ['executor-details', 'present-address-of-executor', 'permanent-address-executor'],
    when: any(isRegisteredBy('executor'), isFilledIn),
  },
  {
    id: 'details-of-legatees',
    name: 'Details of Legatees',
    description: 'Provide the details of Legatees',
    subforms: ['legateeDetails'],
    when: all(isUploaded, isRegisteredBy('legatee')),
  },
  {
    id: 'details-of-legatees-for-filling-form',
    name: 'Details of Legatees',
    description: 'Provide the details of Legatees',
    subforms: ['details-of-legatees-for-filling-form'],
    when: isFilledIn,
  },
  {
    id: 'authorized-person-details-for-filling-form',
    name: 'Details of Authorized Person',
    description: 'Provide the Details of Authorized Person',
    subforms: ['authorized-person-details', 'authorisedPersonPresentAddress', 'authorisedPersonPermanentAddress'],
    when: all(isUploaded, isRegisteredBy('other')),
  },
  {
    id: 'immovable-estate',
    name: 'Details of Immovable Estate',
    description: "Provide the details of Testator's Estate",
    subforms: ['details-of-immovable-estate'],
    when: isFilledIn,
  },
  {
    id: 'movable-estate',
    name: 'Details of Movable Estate',
    description: "Provide the details of Testator's Estate",
    subforms: ['details-of-movable-estate'],
    when: isFilledIn,
  },
  {
    id: 'others-estate',
    name: 'Details of Other Property',
    description: "Provide the details of Testator's Property",
    subforms: ['details-of-others-estate'],
    when: isFilledIn,
  },
  {
    id: 'recordTheVideo',
    name: 'Upload/Record Will',
    description: 'Upload or Record Will as per the selected choice',
    subforms: ['recordWillVideo'],
    when: any(isRecorded, isUploaded),
  },
  {
    id: 'other-details',
    name: 'Other Details',
    description: 'Provide other details',
    subforms: ['other-details'],
  },
  {
    id: 'witnesses-details',
    name: 'Witnesses Details',
    description: 'Provide the details of the Witnesses',
    subforms: ['witnesses-details'],
  },
  {
    id: 'documents',
    name: 'Upload Documents',
    description: 'Upload the relevant documents',
    subforms: ['documents'],
  },
  {
    id: 'declaration',
    name: 'Declaration',
    description: 'Confirm the accuracy of key details and provided information',
    subforms: ['declaration'],
  },
];

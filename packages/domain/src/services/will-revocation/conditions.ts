/*
 * Tests one answer for two values, so both never hold together.
 */
import { is } from '../../form-kit/conditions.ts';

export const isRevocation = is('doesTestatorWantsToRevokeOrRevive', 'revoke');
export const isRevival = is('doesTestatorWantsToRevokeOrRevive', 'revive');

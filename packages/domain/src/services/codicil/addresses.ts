import { is } from '../../form-kit/conditions.ts';
import type { Field, Subform } from '../../form-kit/fields.ts';
import { addressesOfAuthorisedPerson, addressesOfExecutor, addressesOfTestator } from '../former-will/addresses.ts';
import { revised, typedWards } from './typed.ts';

const failsWith =
  (failure: string) =>
  ({ load }: Field) => ({ load: { ...load!, failure } });

export function addresses() {
  const differences = {
    ...typedWards(),
    testatorPresentAddressState: { optional: true },
    executorPermanentAddressVdNagarPalika: ({ load }: Field) => ({ load: { ...load!, needs: [] } }),
    executorPermanentAddressVdNagarPachayat: failsWith('Failed to fetch Nagar Panchayat'),
    executorPermanentAddressVdNagarNigam: failsWith('Failed to fetch Nagar Nigam'),
    authorisedPersonVdPermanentPin: { optional: false },
  };
  const revise = (subform: Subform) => revised(subform, differences);
  const [executorPresent, executorPermanent] = addressesOfExecutor().map(revise);
  return {
    testator: addressesOfTestator().map(revise),
    executor: [{ ...executorPresent!, when: is('anyExecutorForWill', 'yes') }, executorPermanent!],
    authorisedPerson: addressesOfAuthorisedPerson().map(revise),
  };
}

import { startService } from '../local/service/service.ts';
import { ASHA } from '../local/service/state.ts';

const service = await startService({
  port: 4100,
  onOtp: (otp, mobileNumber) => console.log(`One-time password for ${mobileNumber}: ${otp}`),
});

console.log(`The local service answers at ${service.url}
Sign in with the HVN ID ${ASHA.user.hvnId} and the password ${ASHA.password}`);

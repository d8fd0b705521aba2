/*
 * Starts the local service on port 4100 with a freshly built app and the portal, then prints what
 * a person needs to try it: the address, a sign-in, and numbers to look up. The numbers come from
 * the sample registers and from the service's own state.
 */
import { createPortal } from '../local/portal/portal.ts';
import { ASHA } from '../local/service/data/people.ts';
import { startService } from '../local/service/service.ts';
import { registers } from '../packages/domain/src/testing/samples/registers.ts';
import { buildApp } from './build-app.ts';

const { url, state } = await startService({
  port: 4100,
  app: buildApp(),
  portal: createPortal,
  onOtp: (otp, mobileNumber) => console.log(`One-time password for ${mobileNumber}: ${otp}`),
});

console.log(`Open the app at ${url} (it is made for a phone: make the window narrow)
Sign in with the HVN ID ${ASHA.user.hvnId} and the password ${ASHA.password}; the one-time password appears here

Numbers that the forms can look up:`);
for (const [register, records] of Object.entries(registers)) {
  console.log(`  ${register}: ${Object.keys(records).join(', ')}`);
}
for (const { service, registrationNumber } of state.applications) {
  // Applications without a registration number have nothing to look up.
  if (registrationNumber) console.log(`  ${service.nameEnglish}: ${registrationNumber}`);
}
console.log();

import type { ApiClient } from '../contract/index.ts';
import type { AadhaarEkycResult, FormValues, StoredFile } from '../form-model/types.ts';

/** What the e-KYC has told, with the end of the number that it was asked about, such as "XXXXXXXX1234". */
export type Ekyc = AadhaarEkycResult & { maskedAadhaar: string };

/** What the server knows itself of the person who applies. */
export interface Known {
  /** Reaches the server's own lists and registers, with the rights of this person. */
  api: ApiClient;
  /** All that the e-KYC has told this person, and nobody else. */
  ekycs: Ekyc[];
  /** What the uploads of this person were answered with. Without it, files aren't compared. */
  uploads?: StoredFile[];
  /** For the answer to an officer's question: what was stored before. Whatever hasn't changed since stands. */
  accepted?: FormValues;
}

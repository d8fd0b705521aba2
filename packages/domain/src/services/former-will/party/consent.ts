/** What those agree to who register a will for its testator. */
export const CONSENT =
  'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for the Online Registration of will.';

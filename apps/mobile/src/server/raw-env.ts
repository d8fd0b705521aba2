/** Fixed when the app is built. The bundler only fills in names that are written out. */
export const rawEnv: unknown = {
  API_BASE_URL: process.env.EXPO_PUBLIC_API_BASE_URL,
  CRYPTO_PUBLIC_KEY: process.env.EXPO_PUBLIC_CRYPTO_PUBLIC_KEY,
  CLIENT_URL: process.env.EXPO_PUBLIC_CLIENT_URL,
};

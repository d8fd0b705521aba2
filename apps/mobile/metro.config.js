import { getDefaultConfig } from 'expo/metro-config';
import { withUniwindConfig } from 'uniwind/metro';

const config = getDefaultConfig(import.meta.dirname);

/** The validator's messages in some fifty other languages: a third of a megabyte that nobody reads. */
const isTranslations = (name, origin) =>
  name === '../locales/index.js' && /[\\/]node_modules[\\/]zod[\\/]/.test(origin);

config.resolver.resolveRequest = (context, name, platform) =>
  isTranslations(name, context.originModulePath) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

export default withUniwindConfig(config, { cssEntryFile: './src/theme.css', dtsFile: './src/uniwind-types.d.ts' });

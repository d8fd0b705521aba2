const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');

const config = getDefaultConfig(__dirname);

module.exports = withUniwindConfig(config, { cssEntryFile: './src/theme.css', dtsFile: './src/uniwind-types.d.ts' });

const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when its first use does, not when the app starts: screens cost nothing until they are opened.
// Both options are needed; inlineRequires alone switches itself off.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});

config.transformer.assetPlugins = [
  ...(config.transformer.assetPlugins ?? []),
  require.resolve('./tools/pictures/sharpInBrowsers'),
];

module.exports = config;

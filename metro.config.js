const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Evaluates each module on first use instead of at startup, so a screen costs nothing until it is opened.
// Both options are needed; inlineRequires has no effect on its own.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});

config.transformer.assetPlugins = [
  ...(config.transformer.assetPlugins ?? []),
  require.resolve('./tools/pictures/webAssetPlugin'),
];

// iOS cannot print, so its bundle leaves out the receipt encoder and its character tables.
config.resolver.resolveRequest = (context, moduleName, platform) =>
  platform === 'ios' && moduleName.endsWith('/encodeReceipt')
    ? {type: 'empty'}
    : context.resolveRequest(context, moduleName, platform);

module.exports = config;

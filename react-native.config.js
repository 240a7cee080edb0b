// Receipts are printed on Android only. On iOS these packages would link accessory and background APIs, which App
// Review expects an app to use.
const androidOnly = {platforms: {ios: null}};

module.exports = {
  dependencies: {
    'react-native-background-actions': androidOnly,
    'react-native-bluetooth-classic': androidOnly,
  },
};

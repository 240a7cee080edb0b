/** What Node and browsers have but Hermes lacks. Lint forbids these, and the phone bundles run without them. */
module.exports = {
  globals: ['Buffer', 'crypto', 'FinalizationRegistry', 'Iterator'],
  staticMembers: {
    Array: ['fromAsync'],
    Intl: ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
    Map: ['groupBy'],
    Object: ['groupBy'],
    RegExp: ['escape'],
    Uint8Array: ['fromBase64'],
  },
  arrayMethods: ['toSorted'],
};

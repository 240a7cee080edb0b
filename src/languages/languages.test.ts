/*
 * Checks the translations language by language, against the English texts and against rules that
 * the types can't express, such as script, spacing, width and digits. Each test reads the shared
 * `Strings` after `setLanguage` has switched it, while `english` stays fixed for comparison.
 * `violations` collects the offending texts by key, so an empty result means that the rule holds.
 */
import {en, type StringKey} from './en';
import {extra, extraStrings, type ExtraKey} from './extra';
import {Strings, type LanguageCode} from './strings';

type Key = StringKey | ExtraKey;

const languages = Object.keys(extra.BACK) as LanguageCode[];
/**
 * The spread copies the texts, so this stays English after `setLanguage` overwrites `Strings`.
 */
const english: Record<Key, string> = {...en, ...extraStrings('en')};
const allKeys = Object.keys(english) as Key[];

/**
 * Cut out before the script check; otherwise OTP in a Russian text would count as foreign letters.
 */
const untranslatedNames = /\b(OTP|UID|AWB|FSSAI|SFC|[LWH]|Bluetooth|Google|Facebook|Twitter|Apple)\b/g;
const nonLatin = /[^\p{Script=Latin}\p{Script=Common}]/u;
/**
 * Arabic also admits Inherited, the script that Unicode gives to combining vowel marks. Languages
 * without an entry fall back to `nonLatin`.
 */
const foreignLetters: Partial<Record<LanguageCode, RegExp>> = {
  ar: /[^\p{Script=Arabic}\p{Script=Common}\p{Script=Inherited}]/u,
  zh: /[^\p{Script=Han}\p{Script=Common}]/u,
  ru: /[^\p{Script=Cyrillic}\p{Script=Common}]/u,
};

/** The strings in each group are shown together or compared with back-end values, so they must differ. */
const distinctGroups: readonly (readonly Key[])[] = [
  ['ACTIVE_ORDERS', 'PAST_ORDERS', 'SCHEDULED_ORDERS', 'ACTIVERIDES', 'PASTRIDES'],
  ['BASIC_INFO', 'CHANGE_PASS', 'ADDRESS'],
  ['SORT_BY', 'BRANDS'],
  ['LOW_TO_HIGH', 'HIGH_TO_LOW', 'POPULARITY', 'MOST_PURCHASED'],
  ['DELIVERED', 'REJECTED'],
];

/** These are concatenated with another string and include the separating space. */
const withTrailingSpace: readonly Key[] = [
  'ALREADY_HAVE_AN_ACCOUNT',
  'RESEND_CODE_IN',
  'QTY',
  'SCHEDULE_RIDE_FOR',
];
const withLeadingSpace: readonly Key[] = ['ILLEGAL_ITESM', 'CANCELLATION_REASON'];

/** Screens, receipts and validation messages append their own colon or space to these. */
const withoutSeparator: readonly (readonly Key[])[] = [
  ['PLEASE_ENTER', 'PLEASE_SELECT', 'NAME', 'EMAIL', 'PASSWORD', 'CONFIRM_PASSWORD', 'MESSAGE', 'UID'],
  ['ENTER_NEW_ADDRESS', 'ENTER_STREET', 'CITY', 'STATE', 'COUNTRY', 'PINCODE', 'PROMO_CODE'],
  ['ENTER_VENDOR_NAME', 'VENDOR_ADDRESS', 'CATEGORY', 'TABLE', 'SEAT_CAPACITY', 'ADDRESS'],
  ['TOTAL_ITEMS', 'TOTAL_AMOUNT', 'ORDER_ID', 'ORDER_STATUS', 'DATE_AND_TIME', 'PAYMENT'],
  ['DRIVER_DETAILS', 'FOUND_DEVICES', 'PAIRED', 'PAY', 'RENEW', 'PAYNOW'],
  ['CUSTOMER', 'ORDER_PLACE_ON', 'TOBE_PREPARED', 'DELIVERY'],
];

/** The width, in characters, that a receipt has for each string. */
const receiptWidths: Partial<Record<Key, number>> = {
  ITEM: 30,
  DELIVERY_FEE: 25,
  TOTAL: 16,
  DISCOUNT: 15,
  LOYALTY: 15,
  TAXES_FEES: 15,
  PAID_AMOUNT: 15,
  AMOUNT: 13,
};

/** Returns the strings that break a rule, by key, so that a failing test shows what to fix. */
const violations = (keys: readonly Key[], isValid: (text: string, key: Key) => boolean) =>
  Object.fromEntries(keys.filter(key => !isValid(Strings[key], key)).map(key => [key, Strings[key]]));

/**
 * Turns '24/7' into '247'. `\D` also drops Arabic-Indic digits, so a translation that uses them
 * fails the comparison with English.
 */
const digits = (text: string) => text.replace(/\D/g, '');

afterAll(() => Strings.setLanguage('en'));

describe.each(languages)('%s', language => {
  beforeEach(() => Strings.setLanguage(language));

  test('translates every string', () => {
    const foreign = foreignLetters[language] ?? nonLatin;
    // Two adjacent words of three or more letters mark an unchanged text as untranslated: 'Order
    // details' counts, while a single word such as 'Menu' may be the same in both languages.
    const isEnglish = (text: string, key: Key) =>
      language !== 'en' && text === english[key] && /[a-z]{3,}\W+[a-z]{3,}/i.test(text);
    expect(
      violations(
        allKeys,
        (text, key) =>
          /\S/.test(text) && !isEnglish(text, key) && !foreign.test(text.replace(untranslatedNames, '')),
      ),
    ).toEqual({});
  });

  test('uses distinct strings for labels that appear together', () => {
    // A set drops duplicates: five keys of which two share a text give size 4, and the test fails.
    for (const keys of distinctGroups) expect(new Set(keys.map(key => Strings[key])).size).toBe(keys.length);
  });

  test('has the right spacing in strings that are concatenated', () => {
    const isChinese = language === 'zh';
    // Chinese is written without spaces between words, so there the same keys must not have the
    // space that the other languages need.
    expect(violations(withTrailingSpace, text => (isChinese ? /\S$/ : /\S $/).test(text))).toEqual({});
    expect(violations(withLeadingSpace, text => (isChinese ? /^\S/ : /^ \S/).test(text))).toEqual({});
    expect(violations(withoutSeparator.flat(), text => text === text.trim() && !/[:：]$/.test(text))).toEqual(
      {},
    );
  });

  test('fits the column widths of a receipt', () => {
    expect(
      violations(Object.keys(receiptWidths) as Key[], (text, key) => text.length <= receiptWidths[key]!),
    ).toEqual({});
  });

  test('preserves numbers and line breaks', () => {
    const withDigits = allKeys.filter(key => digits(english[key]) && key !== 'AWB_NUMBER');
    expect(violations(withDigits, (text, key) => digits(text) === digits(english[key]))).toEqual({});
    const multiline: readonly Key[] = ['CUSTOM', 'ANYTIME_YOUR_CAR_BREAKS'];
    expect(violations(allKeys, (text, key) => !text.includes('\n') || multiline.includes(key))).toEqual({});
    // `CUSTOM` must contain a line break except in these four languages, where it must not.
    expect(Strings.CUSTOM.includes('\n')).toBe(!['ar', 'es', 'tr', 'sv'].includes(language));
  });

  test('marks required fields with an asterisk in the languages that use one', () => {
    const usesAsterisk = ['ar', 'tr', 'sv', 'zh', 'ru', 'pt'].includes(language);
    // The comparison works both ways: the six languages listed need ' *' at the end, and the
    // others must not have it.
    expect(violations(['YOUR_NAME', 'YOUR_EMAIL'], text => text.endsWith(' *') === usesAsterisk)).toEqual({});
  });
});

test('French receipts have no accents, which receipt printers garble', () => {
  Strings.setLanguage('fr');
  const lines: readonly Key[] = ['ORDER_DETAILS', 'CUSTOMER', 'ORDER_PLACE_ON', 'TOBE_PREPARED', 'DELIVERY'];
  const printed = [...lines, 'WELCOME_NEXT_TIME', ...Object.keys(receiptWidths)] as Key[];
  // The class spans space to tilde, the printable ASCII characters, so 'é' fails, and so do an
  // empty text and a line break.
  expect(violations(printed, text => /^[ -~]+$/.test(text))).toEqual({});
});

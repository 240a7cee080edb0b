import {en, type StringKey} from './en';
import {extra, extraTexts, type ExtraKey} from './extra';
import {Strings, type LanguageCode} from './strings';

type Key = StringKey | ExtraKey;

const languages = Object.keys(extra.BACK) as LanguageCode[];
const english: Record<Key, string> = {...en, ...extraTexts('en')};
const all = Object.keys(english) as Key[];

/** No screen reads these; some languages leave them in English. */
const unread: readonly Key[] = [
  'SELECT_VIA_MAP',
  'PLEASESELECTONECATEGORY',
  'DOYOUHAVECLEANINGMATERIAL',
  'SETPICKUPTIME',
];

const names = /\b(OTP|UID|AWB|FSSAI|SFC|[LWH]|Google|Facebook|Twitter|Apple)\b/g;
const latin = /[^\p{Script=Latin}\p{Script=Common}]/u;
const foreignLetters: Partial<Record<LanguageCode, RegExp>> = {
  ar: /[^\p{Script=Arabic}\p{Script=Common}\p{Script=Inherited}]/u,
  zh: /[^\p{Script=Han}\p{Script=Common}]/u,
  ru: /[^\p{Script=Cyrillic}\p{Script=Common}]/u,
};

/** They stand side by side, or are held against the back end's words: no two may read the same. */
const told: readonly (readonly Key[])[] = [
  ['ACTIVE_ORDERS', 'PAST_ORDERS', 'SCHEDULED_ORDERS', 'ACTIVERIDES', 'PASTRIDES'],
  ['BASIC_INFO', 'CHANGE_PASS', 'ADDRESS'],
  ['SORT_BY', 'BRANDS'],
  ['LOW_TO_HIGH', 'HIGH_TO_LOW', 'POPULARITY', 'MOST_PURCHASED'],
  ['DELIVERED', 'REJECTED'],
];

/** Another text follows at once, or goes before: the blank between them is part of these. */
const leadsOn: readonly Key[] = ['ALREADY_HAVE_AN_ACCOUNT', 'RESEND_CODE_IN', 'QTY', 'SCHEDULE_RIDE_FOR'];
const followsOn: readonly Key[] = ['ILLEGAL_ITESM', 'CANCELLATION_REASON'];

/** Screens, receipts and the form's messages set a colon or a blank of their own behind these. */
const bare: readonly (readonly Key[])[] = [
  ['PLEASE_ENTER', 'PLEASE_SELECT', 'NAME', 'EMAIL', 'PASSWORD', 'CONFIRM_PASSWORD', 'MESSAGE', 'UID'],
  ['ENTER_NEW_ADDRESS', 'ENTER_STREET', 'CITY', 'STATE', 'COUNTRY', 'PINCODE', 'PROMO_CODE'],
  ['ENTER_VENDOR_NAME', 'VENDOR_ADDRESS', 'CATEGORY', 'TABLE', 'SEAT_CAPACITY', 'ADDRESS'],
  ['TOTAL_ITEMS', 'TOTAL_AMOUNT', 'ORDER_ID', 'ORDER_STATUS', 'DATE_AND_TIME', 'PAYMENT'],
  ['DRIVER_DETAILS', 'FOUND_DEVICES', 'PAIRED', 'PAY', 'RENEW', 'PAYNOW'],
  ['CUSTOMER', 'ORDER_PLACE_ON', 'TOBE_PREPARED', 'DELIVERY'],
];

/** Characters that a receipt has for each. */
const columns: Partial<Record<Key, number>> = {
  ITEM: 30,
  DELIVERY_FEE: 25,
  TOTAL: 16,
  DISCOUNT: 15,
  LOYALTY: 15,
  TAXES_FEES: 15,
  PAID_AMOUNT: 15,
  AMOUNT: 13,
};

/** The texts that break a rule: a failure shows what to mend. */
const slips = (keys: readonly Key[], isSound: (text: string, key: Key) => boolean) =>
  Object.fromEntries(keys.filter(key => !isSound(Strings[key], key)).map(key => [key, Strings[key]]));

const digits = (text: string) => text.replace(/\D/g, '');

afterAll(() => Strings.setLanguage('en'));

describe.each(languages)('%s', language => {
  beforeEach(() => Strings.setLanguage(language));

  test('has its own text for everything that is read', () => {
    const foreign = foreignLetters[language] ?? latin;
    const isEnglish = (text: string, key: Key) =>
      language !== 'en' && text === english[key] && /[a-z]{3,}\W+[a-z]{3,}/i.test(text);
    const read = all.filter(key => !unread.includes(key));
    expect(
      slips(
        read,
        (text, key) => /\S/.test(text) && !isEnglish(text, key) && !foreign.test(text.replace(names, '')),
      ),
    ).toEqual({});
  });

  test('tells apart what stands side by side', () => {
    for (const keys of told) expect(new Set(keys.map(key => Strings[key])).size).toBe(keys.length);
  });

  test('joins its texts with one blank', () => {
    const isChinese = language === 'zh';
    expect(slips(leadsOn, text => (isChinese ? /\S$/ : /\S $/).test(text))).toEqual({});
    expect(slips(followsOn, text => (isChinese ? /^\S/ : /^ \S/).test(text))).toEqual({});
    expect(slips(bare.flat(), text => text === text.trim() && !/[:：]$/.test(text))).toEqual({});
  });

  test('fits on a receipt', () => {
    expect(slips(Object.keys(columns) as Key[], (text, key) => text.length <= columns[key]!)).toEqual({});
  });

  test('keeps numbers and lines', () => {
    const counted = all.filter(key => digits(english[key]) && key !== 'AWB_NUMBER');
    expect(slips(counted, (text, key) => digits(text) === digits(english[key]))).toEqual({});
    const broken: readonly Key[] = ['CUSTOM', 'ANYTIME_YOUR_CAR_BREAKS'];
    expect(slips(all, (text, key) => !text.includes('\n') || broken.includes(key))).toEqual({});
    expect(Strings.CUSTOM.includes('\n')).toBe(!['ar', 'es', 'tr', 'sv'].includes(language));
  });

  test('marks the fields that must be filled', () => {
    const isMarked = ['ar', 'tr', 'sv', 'zh', 'ru', 'pt'].includes(language);
    expect(slips(['YOUR_NAME', 'YOUR_EMAIL'], text => text.endsWith(' *') === isMarked)).toEqual({});
  });
});

test('French receipts go without accents, which printers spoil', () => {
  Strings.setLanguage('fr');
  const lines: readonly Key[] = ['ORDER_DETAILS', 'CUSTOMER', 'ORDER_PLACE_ON', 'TOBE_PREPARED', 'DELIVERY'];
  const printed = [...lines, 'WELCOME_NEXT_TIME', ...Object.keys(columns)] as Key[];
  expect(slips(printed, text => /^[ -~]+$/.test(text))).toEqual({});
});

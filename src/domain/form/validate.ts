import {Strings} from '@/languages/strings';

type Text = string | null | undefined;
type Form = {readonly [field: string]: Text};
type Check = (value: string, form: Form) => string | false | undefined;

const sentence = (...parts: string[]) => parts.join(' ');

/** Blanks alone are no text. The words are functions: they follow a change of language. */
const filled =
  (
    word: () => string,
    {your = true, least = 0, tooShort}: {your?: boolean; least?: number; tooShort?: () => string} = {},
  ): Check =>
  value => {
    const {length} = value.trim();
    if (length === 0) {
      return your
        ? sentence(Strings.PLEASE_ENTER, Strings.YOUR, word())
        : sentence(Strings.PLEASE_ENTER, word());
    }
    return length < least && (tooShort?.() ?? sentence(Strings.PLEASE_ENTER_VALID, word()));
  };

const chosen =
  (word: string): Check =>
  value =>
    value === '' && sentence(Strings.PLEASE_SELECT, word);

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/;
const PHONE = /^(0[1-9]|[1-9]\d{4,14})$/;

const name = filled(() => Strings.NAME, {least: 3});

/** In the order in which people are told what is missing. */
const checks = {
  username: name,
  name,
  address: filled(() => Strings.ENTER_NEW_ADDRESS),
  street: filled(() => Strings.ENTER_STREET),
  city: filled(() => Strings.CITY),
  states: filled(() => Strings.STATE),
  country: filled(() => Strings.COUNTRY),
  pincode: filled(() => Strings.PINCODE),
  email: (value, form) =>
    filled(() => Strings.EMAIL)(value, form) || (!EMAIL.test(value) && Strings.PLEASE_ENTER_VALID_EMAIL),
  phoneNumber: value =>
    value === ''
      ? Strings.PLEASE_ENTER_YOUR_PHONE_NUMBER
      : !PHONE.test(value) && Strings.PLEASE_ENTER_VALID_PHONE_NUMBER,
  otp: filled(() => Strings.OTP),
  password: filled(() => Strings.PASSWORD, {
    least: 6,
    tooShort: () => Strings.PASSWORD_REQUIRE_SIX_CHARACTRES,
  }),
  newPassword: filled(() => Strings.PASSWORD, {
    least: 6,
    tooShort: () => Strings.NEW_PASSWORD_REQUIRE_SIX_CHARACTRES,
  }),
  confirmPassword: (value, form) =>
    filled(() => Strings.CONFIRM_PASSWORD)(value, form) ||
    (value !== form.newPassword && Strings.PASSWORD_NOT_MATCH),
  message: filled(() => Strings.MESSAGE, {least: 6}),
  promocode: filled(() => Strings.PROMO_CODE, {least: 3}),
  vendorName: filled(() => Strings.ENTER_VENDOR_NAME, {your: false, least: 3}),
  vendorAddress: filled(() => Strings.VENDOR_ADDRESS, {your: false}),
  driverType: chosen('valid driver type'),
  driverTeam: chosen('valid driver team'),
  driverTransportDetails: filled(() => 'year, make , model', {your: false}),
  driverUID: filled(() => Strings.UID, {your: false}),
  driverLicencePlate: filled(() => 'valid Licence Plate', {your: false}),
  driverColor: filled(() => 'valid color name', {your: false}),
  driverTransportType: chosen('valid transport type'),
} satisfies Record<string, Check>;

type Field = keyof typeof checks;

/** A form as it stands. Only the fields that it holds are checked; `emptyValid` lets e-mail and phone pass. */
export type FormFields = {callingCode?: Text} & {[name in Field]?: Text};

export type Fault = {field: keyof FormFields; message: string};

/** The first thing that is wrong and where, or nothing when the form can be sent. */
export function firstFault(form: FormFields): Fault | undefined {
  for (const [field, check] of Object.entries(checks) as [Field, Check][]) {
    if (!(field in form)) continue;
    const value = form[field] ?? '';
    if (value === 'emptyValid' && (field === 'email' || field === 'phoneNumber')) continue;
    const message = check(value, form as Form);
    if (message) return {field, message};
  }
  return undefined;
}

export const validateForm = (form: FormFields): string | undefined => firstFault(form)?.message;

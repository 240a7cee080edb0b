import {Strings} from '@/languages/strings';

type FieldValue = string | null | undefined;
type Form = {readonly [field: string]: FieldValue};
type Validator = (value: string, form: Form) => string | false | undefined;

type TextOptions = {
  /** False leaves "your" out of "Please enter your …". */
  your?: boolean;
  minLength?: number;
};

const sentence = (...parts: string[]) => parts.join(' ');

/** Counts Chinese, Japanese and Korean characters twice: many names and short messages have only two to five. */
const lengthOf = (text: string) => text.replace(/[\u3040-\u30FF\u3400-\u9FFF\uAC00-\uD7AF]/g, '00').length;

/** Requires more than whitespace. Labels and messages are functions, so that they use the current language. */
const requiredText =
  (label: () => string, {your = true, minLength = 0}: TextOptions = {}): Validator =>
  value => {
    const length = lengthOf(value.trim());
    if (length === 0) {
      return your
        ? sentence(Strings.PLEASE_ENTER, Strings.YOUR, label())
        : sentence(Strings.PLEASE_ENTER, label());
    }
    return length < minLength && sentence(Strings.PLEASE_ENTER_VALID, label());
  };

const requiredPassword =
  (tooShort: () => string): Validator =>
  (value, form) =>
    requiredText(() => Strings.PASSWORD)(value, form) || (value.trim().length < 6 && tooShort());

const requiredSelection =
  (label: string): Validator =>
  value =>
    value === '' && sentence(Strings.PLEASE_SELECT, label);

const EMAIL_PATTERN = /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/;
const PHONE_PATTERN = /^(0[1-9]|[1-9]\d{4,14})$/;

const validateName = requiredText(() => Strings.NAME, {minLength: 3});

/** Fields are validated in this order, and only the first error is reported. */
const validators = {
  username: validateName,
  name: validateName,
  address: requiredText(() => Strings.ENTER_NEW_ADDRESS),
  street: requiredText(() => Strings.ENTER_STREET),
  city: requiredText(() => Strings.CITY),
  states: requiredText(() => Strings.STATE),
  country: requiredText(() => Strings.COUNTRY),
  pincode: requiredText(() => Strings.PINCODE),
  email: (value, form) =>
    requiredText(() => Strings.EMAIL)(value, form) ||
    (!EMAIL_PATTERN.test(value) && Strings.PLEASE_ENTER_VALID_EMAIL),
  phoneNumber: value =>
    value === ''
      ? Strings.PLEASE_ENTER_YOUR_PHONE_NUMBER
      : !PHONE_PATTERN.test(value) && Strings.PLEASE_ENTER_VALID_PHONE_NUMBER,
  otp: requiredText(() => Strings.OTP),
  password: requiredPassword(() => Strings.PASSWORD_REQUIRE_SIX_CHARACTRES),
  newPassword: requiredPassword(() => Strings.NEW_PASSWORD_REQUIRE_SIX_CHARACTRES),
  confirmPassword: (value, form) =>
    requiredText(() => Strings.CONFIRM_PASSWORD)(value, form) ||
    (value !== form.newPassword && Strings.PASSWORD_NOT_MATCH),
  message: requiredText(() => Strings.MESSAGE, {minLength: 6}),
  promocode: requiredText(() => Strings.PROMO_CODE, {minLength: 3}),
  vendorName: requiredText(() => Strings.ENTER_VENDOR_NAME, {your: false, minLength: 3}),
  vendorAddress: requiredText(() => Strings.VENDOR_ADDRESS, {your: false}),
  driverType: requiredSelection('valid driver type'),
  driverTeam: requiredSelection('valid driver team'),
  driverTransportDetails: requiredText(() => 'year, make , model', {your: false}),
  driverUID: requiredText(() => Strings.UID, {your: false}),
  driverLicencePlate: requiredText(() => 'valid Licence Plate', {your: false}),
  driverColor: requiredText(() => 'valid color name', {your: false}),
  driverTransportType: requiredSelection('valid transport type'),
} satisfies Record<string, Validator>;

type Field = keyof typeof validators;

/** Only the fields present are validated. To skip `email` or `phoneNumber`, pass the string 'emptyValid'. */
export type FormFields = {[name in Field]?: FieldValue};

type ValidationError = {field: Field; message: string};

/** Returns the first invalid field and its message, or undefined if the form is valid. */
export function findFirstError(form: FormFields): ValidationError | undefined {
  for (const [field, validator] of Object.entries(validators) as [Field, Validator][]) {
    if (!(field in form)) continue;
    const value = form[field] ?? '';
    if (value === 'emptyValid' && (field === 'email' || field === 'phoneNumber')) continue;
    const message = validator(value, form);
    if (message) return {field, message};
  }
  return undefined;
}

export const validateForm = (form: FormFields): string | undefined => findFirstError(form)?.message;

import type {StringKey} from '@/languages/en';

/** One entry of a sign-up form: how it is entered, and the name of its part in the request. */
export type SignupField = {part: string} & (
  | {kind: 'text' | 'email' | 'url' | 'password' | 'phone'; label: StringKey; placeholder?: StringKey}
  | {kind: 'picture'; label: StringKey}
  | {kind: 'flag'; label: StringKey}
  /** The form renders these itself. A `list` holds comma-separated values, sent as repeated parts. */
  | {kind: 'choice' | 'list'}
  /** These come from the phone field's country. */
  | {kind: 'callingCode' | 'cca2'}
);

// Both tables are in the order of the request. Fields that are validated have their validator's name.

export const vendorFields = {
  fullname: {part: 'full_name', kind: 'text', label: 'YOUR_NAME'},
  email: {part: 'email', kind: 'email', label: 'YOUR_EMAIL'},
  phoneNumber: {part: 'phone_number', kind: 'phone', label: 'YOUR_PHONE_NUMBER'},
  title: {part: 'title', kind: 'text', label: 'ENTER_TITLE'},
  callingCode: {part: 'dialCode', kind: 'callingCode'},
  password: {part: 'password', kind: 'password', label: 'ENTER_PASSWORD'},
  confirm_password: {part: 'confirm_password', kind: 'password', label: 'CONFIRM_PASSWORD'},
  vendor_name: {part: 'name', kind: 'text', label: 'VENDOR_NAME'},
  description: {part: 'vendor_description', kind: 'text', label: 'DESCRIPTION'},
  address: {part: 'address', kind: 'text', label: 'ADDRESS'},
  website: {part: 'website', kind: 'url', label: 'WEBSITE'},
  isDelivery: {part: 'delivery', kind: 'flag', label: 'DELIVERY'},
  isDineIn: {part: 'dine_in', kind: 'flag', label: 'DINE_IN'},
  isTakeaway: {part: 'takeaway', kind: 'flag', label: 'TAKEAWAY'},
  cca2: {part: 'countryData', kind: 'cca2'},
  isTermsConditions: {part: 'check_conditions', kind: 'flag', label: 'TERMS_CONDITIONS'},
  vendorLogo: {part: 'upload_logo', kind: 'picture', label: 'UPLOAD_LOGO'},
  // This part name has not been confirmed against a real back end.
  vendorBanner: {part: 'upload_banner', kind: 'picture', label: 'UPLOAD_BANNER'},
} satisfies Record<string, SignupField>;

/** None of these part names has been confirmed against a real back end. */
export const driverFields = {
  name: {part: 'name', kind: 'text', label: 'YOUR_NAME'},
  phoneNumber: {part: 'phone_number', kind: 'phone', label: 'YOUR_PHONE_NUMBER'},
  callingCode: {part: 'dialCode', kind: 'callingCode'},
  cca2: {part: 'countryData', kind: 'cca2'},
  driverType: {part: 'type', kind: 'choice'},
  driverTeam: {part: 'team', kind: 'choice'},
  driverTags: {part: 'tags[]', kind: 'list'},
  driverTransportDetails: {
    part: 'transport_details',
    kind: 'text',
    label: 'TRANSPORT_DETAILS',
    placeholder: 'EXAMPLE_TEXT',
  },
  driverUID: {part: 'uid', kind: 'text', label: 'UID'},
  driverLicencePlate: {part: 'licence_plate', kind: 'text', label: 'LICENCE_PLATE'},
  driverColor: {part: 'color', kind: 'text', label: 'COLOR'},
  driverTransportType: {part: 'transport_type', kind: 'choice'},
  driverPic: {part: 'upload_photo', kind: 'picture', label: 'UPLOAD_PHOTO'},
} satisfies Record<string, SignupField>;

export const splitList = (list: string) => (list ? list.split(',') : []);

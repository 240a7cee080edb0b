import type {Example} from '@/routing/params';

const phoneLogin = {username: '791234567', dialCode: '41', countryData: 'CH'};

export const examples: readonly Example[] = [
  {open: 'outerScreen', tenants: [1, 2]},
  {open: 'login', tenants: [1, 2]},
  {open: 'signUp', tenants: [1, 2]},
  {open: 'OtpVerfication', with: phoneLogin, tenants: [1]},
  {open: 'forgotPassword', tenants: [1, 2]},
  {open: 'resetPassword', with: {data: {email: 'mia@example.com'}}, tenants: [2]},
  {open: 'verifyAccount', as: 'new', tenants: [1]},
  {preview: 'OuterScreen4', tenants: [1]},
  {preview: 'SocialLoginEntry', tenants: [1]},
  {preview: 'PhoneEmailEntry', tenants: [1]},
  {preview: 'PhoneEmailEntry', press: [/Email address/], tenants: [1]},
  {preview: 'OtpCodeEntry', with: phoneLogin, tenants: [1]},
  {preview: 'SignupEntry', tenants: [1]},
];

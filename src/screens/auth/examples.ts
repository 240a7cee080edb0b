import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [
  {open: 'outerScreen', tenants: [1]},
  {open: 'login', tenants: [1]},
  {open: 'signUp', tenants: [1]},
  {open: 'OtpVerfication', with: {username: '791234567', dialCode: '41', countryData: 'CH'}, tenants: [1]},
  {open: 'forgotPassword', tenants: [1]},
  {open: 'verifyAccount', as: 'new', tenants: [1]},
];

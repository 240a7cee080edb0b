import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [
  {open: 'outerScreen', tenants: [1, 2]},
  {open: 'login', tenants: [1, 2]},
  {open: 'signUp', tenants: [1, 2]},
  {open: 'OtpVerfication', with: {username: '791234567', dialCode: '41', countryData: 'CH'}, tenants: [1]},
  {open: 'forgotPassword', tenants: [1, 2]},
  {open: 'resetPassword', with: {data: {email: 'mia@example.com'}}, tenants: [2]},
  {open: 'verifyAccount', as: 'new', tenants: [1]},
];

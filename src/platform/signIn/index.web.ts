import {showActionSheet} from '@/utils/feedback/dialogs';
import type {SocialSignInProviders, SocialSignInResult} from './types';

type Account = {id: string; name: string; email?: string};

/** An existing customer, a new one, and one who doesn't share an e-mail address. */
const testAccounts: readonly Account[] = [
  {id: '1001', name: 'Mia Baumann', email: 'mia@example.com'},
  {id: '1002', name: 'Sam Fischer', email: 'sam@example.com'},
  {id: '1003', name: 'Robin'},
];

/** Simulates a provider's sign-in dialog: the user picks an account, triggers an error or cancels. */
const fakeProvider = (provider: string, toResult: (account: Account) => SocialSignInResult) => async () => {
  const labels = testAccounts.map(({name, email}) => (email ? `${name} (${email})` : name));
  const options = [...labels, 'Something goes wrong', 'Cancel'];
  const choice = await showActionSheet({title: provider, options, cancelIndex: options.length - 1});
  if (choice === labels.length) throw new Error(`${provider} is unavailable`);
  const account = testAccounts[choice];
  return account && toResult(account);
};

/** Builds a fake JWT. Like a real one it differs on every sign-in and has the account id in its payload. */
const createIdentityToken = ({id}: Account) =>
  ['{}', JSON.stringify({sub: id, iat: Date.now()}), 'signed'].map(btoa).join('.');

export const SocialSignIn: SocialSignInProviders = {
  googleLogin: fakeProvider('Google', account => account),
  fbLogin: fakeProvider('Facebook', account => account),
  _twitterSignIn: fakeProvider('Twitter', ({id, name, email}) => ({
    userID: id,
    userName: name.split(' ')[0],
    name,
    email,
  })),
  handleAppleLogin: fakeProvider('Apple', account => ({
    identityToken: createIdentityToken(account),
    fullName: {givenName: account.name.split(' ')[0]},
    email: account.email,
  })),
};

import {pickAction} from '@/utils/feedback/dialogs';
import type {SocialSignIn as Contract, SocialSignInResult} from './types';

type Person = {id: string; name: string; email?: string};

/** One with an account at the shops already, one without, and one who keeps the e-mail address to themselves. */
const people: readonly Person[] = [
  {id: '1001', name: 'Mia Baumann', email: 'mia@example.com'},
  {id: '1002', name: 'Sam Fischer', email: 'sam@example.com'},
  {id: '1003', name: 'Robin'},
];

/** Plays a provider's own window: the person chooses an account, thinks better of it, or it goes wrong. */
const playedBy = (provider: string, tell: (person: Person) => SocialSignInResult) => async () => {
  const accounts = people.map(({name, email}) => (email ? `${name} (${email})` : name));
  const options = [...accounts, 'Something goes wrong', 'Cancel'];
  const choice = await pickAction({title: provider, options, cancelIndex: options.length - 1});
  if (choice === accounts.length) throw new Error(`${provider} is not there`);
  const person = people[choice];
  return person && tell(person);
};

/** Signed texts of this kind are new at each sign-in; the account's id lies in the middle. */
const tokenOf = ({id}: Person) =>
  ['{}', JSON.stringify({sub: id, iat: Date.now()}), 'signed'].map(btoa).join('.');

export const SocialSignIn: Contract = {
  googleLogin: playedBy('Google', person => person),
  fbLogin: playedBy('Facebook', person => person),
  _twitterSignIn: playedBy('Twitter', ({id, name, email}) => ({
    userID: id,
    userName: name.split(' ')[0],
    name,
    email,
  })),
  handleAppleLogin: playedBy('Apple', person => ({
    identityToken: tokenOf(person),
    fullName: {givenName: person.name.split(' ')[0]},
    email: person.email,
  })),
};

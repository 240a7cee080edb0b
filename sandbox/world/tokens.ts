import {openAccount, userBy} from './accounts';
import type {Tenant, User, World} from './records';

/** An e-mail address, a phone number, or the id that a social sign-in gave. */
const ACCOUNT = /^(?:(\S+@\S+\.\S+)|(\d{5,15})|((?:google|facebook|twitter|apple)-\S+))$/;

/** A token names its account, so that a restart of the sandbox signs nobody out. */
export const tokenOf = (user: User) => `${user.tenantCode}.${user.account}`;

export function userOfToken(world: World, tenant: Tenant, token: string): User | undefined {
  const known = userBy(world, tenant, user => tokenOf(user) === token);
  if (known) return known;
  // Somebody who signed up before a restart comes back to an account without a history.
  const account = token.startsWith(`${tenant.code}.`) ? token.slice(tenant.code.length + 1) : '';
  const [, email = '', phone = '', provider] = ACCOUNT.exec(account) ?? [];
  if (!email && !phone && !provider) return undefined;
  return openAccount(world, tenant, account, {
    name: email.split('@')[0] || 'Friend',
    email,
    phone,
    emailVerified: true,
    phoneVerified: true,
  });
}

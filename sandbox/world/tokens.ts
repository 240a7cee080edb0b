import {openAccount, userBy} from './accounts';
import type {Tenant, User, World} from './records';

/** A token names its account, so that a restart of the sandbox signs nobody out. */
export const tokenOf = (user: User) => `${user.tenantCode}.${user.account}`;

export function userOfToken(world: World, tenant: Tenant, token: string): User | undefined {
  const known = userBy(world, tenant, user => tokenOf(user) === token);
  if (known) return known;
  // Somebody who signed up before a restart comes back to an account without a history.
  const email = token.startsWith(`${tenant.code}.`) ? token.slice(tenant.code.length + 1) : '';
  if (!/^\S+@\S+\.\S+$/.test(email)) return undefined;
  return openAccount(world, tenant, email, {
    name: email.split('@')[0],
    email,
    emailVerified: true,
    phoneVerified: true,
  });
}

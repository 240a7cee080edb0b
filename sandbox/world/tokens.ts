import type {Tenant, User, World} from './world';

/** A token names its account, so that a restart of the sandbox signs nobody out. */
export const tokenOf = (user: User) => `${user.tenantCode}.${user.email}`;

export function userOfToken(world: World, tenant: Tenant, token: string): User | undefined {
  return world.accounts.users.find(user => user.tenantCode === tenant.code && tokenOf(user) === token);
}

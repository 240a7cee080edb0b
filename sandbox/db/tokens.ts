import {randomUUID} from 'node:crypto';
import {createUser, findUser} from './accounts';
import type {Tenant, User, Database} from './types';

/** Matches an e-mail address, a phone number or a social sign-in id. */
const ACCOUNT_PATTERN = /^(?:(\S+@\S+\.\S+)|(\d{5,15})|((?:google|facebook|twitter|apple)-\S+))$/;

/**
 * Every sign-in gets a new token. It contains the user's sign-in identifier (`account`), so sessions survive a restart of
 * the sandbox.
 */
export const createToken = (user: User) => `${user.tenantCode}.${user.account}.${randomUUID()}`;

export function userFromToken(db: Database, tenant: Tenant, token: string): User | undefined {
  const account = token.startsWith(`${tenant.code}.`)
    ? token.slice(tenant.code.length + 1, token.lastIndexOf('.'))
    : '';
  const existing = findUser(db, tenant, user => user.account === account);
  if (existing) return existing;
  // The user signed up before a restart: recreate the account, without its history.
  const [, email = '', phone = '', provider] = ACCOUNT_PATTERN.exec(account) ?? [];
  if (!email && !phone && !provider) return undefined;
  return createUser(db, tenant, account, {
    name: email.split('@')[0] || 'Friend',
    email,
    phone,
    emailVerified: true,
    phoneVerified: true,
  });
}

/*
 * Manages users, their saved addresses and verification codes, all kept in `db.accounts`.
 * `createAccounts` seeds the same people for each tenant, and `createUser` adds further ones with
 * ids from a counter. Lookups combine `findUser`, which stays within one tenant, with a predicate
 * such as `byEmail`. A code must be recorded by `sendCode` before `validateCode` accepts it:
 * knowing how to compute it is not enough.
 */
import {inOberwald, placeAt, type Place, type Point} from './city';
import {generatedImage} from './imageRef';
import type {Address, Accounts, Tenant, User, Database} from './types';

export const PASSWORD = 'secret1';

export function createAccounts(tenants: readonly Tenant[]): Accounts {
  // Seeded ids are the tenant number times ten plus an index, e.g. 72 for tenant 7. Counting from
  // 1000 keeps new users clear of them while tenant numbers stay below 100.
  const accounts: Accounts = {users: [], codes: [], nextId: 1000};
  for (const tenant of tenants) {
    // `fields` is spread last, so it can override the verified flags, as the unverified user below
    // does. The index becomes the last digit of the id and must be unique within the tenant.
    const add = (index: number, fields: Partial<User> & Pick<User, 'name' | 'email' | 'phone'>) => {
      const user = {
        ...defaultUser(tenant.number * 10 + index, tenant.code, fields.email),
        emailVerified: true,
        phoneVerified: true,
        ...fields,
      };
      accounts.users.push(user);
      return user;
    };
    const mia = add(1, {
      name: 'Mia Baumann',
      email: 'mia@example.com',
      phone: '791234567',
      avatar: generatedImage('face', 'woman', 'peach'),
    });
    // Address ids derive from the user's id, so the user has to exist first. `add` returns the
    // stored object itself, so this assignment shows up in `accounts.users`.
    mia.addresses = [
      savedAddress(mia, 1, placeAt('Lindenstrasse', 187), {is_primary: 1, type: 1}),
      savedAddress(mia, 2, placeAt('Universitätsstrasse', 204), {type: 2}),
      // Outside every vendor's delivery radius.
      savedAddress(mia, 3, inOberwald(placeAt('Hochstrasse', 12)), {type: 3, type_name: 'Grandma’s garden'}),
    ];
    const omar = add(2, {
      name: 'Omar Haddad',
      email: 'omar@example.com',
      phone: '792345678',
      avatar: generatedImage('face', 'man-beard', 'sky'),
      isVendorOwner: true,
    });
    omar.addresses = [savedAddress(omar, 1, placeAt('Marktgasse', 171), {is_primary: 1, type: 1})];
    const lena = add(4, {
      name: 'Lena Ferrari',
      email: 'lena@example.com',
      phone: '794567890',
      avatar: generatedImage('face', 'woman-red-hair', 'mint'),
    });
    lena.addresses = [savedAddress(lena, 1, placeAt('Theaterstrasse', 152), {is_primary: 1, type: 1})];
    add(3, {
      name: 'Nova Keller',
      email: 'nova@example.com',
      phone: '793456789',
      emailVerified: false,
      phoneVerified: false,
    });
  }
  return accounts;
}

function defaultUser(id: number, tenantCode: string, account: string): User {
  return {
    id,
    tenantCode,
    account,
    password: PASSWORD,
    name: '',
    email: '',
    phone: '',
    dialCode: '41',
    country: 'CH',
    emailVerified: false,
    phoneVerified: false,
    avatar: generatedImage('face', 'slightly-smiling-face', 'sand'),
    isVendorOwner: false,
    addresses: [],
    pushToken: null,
  };
}

/**
 * User 11's second address gets id 112, which is unique as long as the index stays a single digit.
 * `fields` comes last, so it overrides defaults such as `is_primary`.
 */
function savedAddress(user: User, index: number, place: Place, fields: Partial<Address>): Address {
  return {
    id: user.id * 10 + index,
    user_id: user.id,
    address: place.address,
    street: place.street,
    house_number: '', // already included in `address`
    city: place.city,
    state: 'Limmat Valley',
    pincode: place.postcode,
    country: place.country,
    country_code: 'CH',
    phonecode: '41',
    latitude: place.latitude,
    longitude: place.longitude,
    is_primary: 0,
    type: 1,
    type_name: '',
    ...fields,
  };
}

/**
 * `fields` wins over the defaults, so both contact flags stay unverified unless the caller sets
 * them.
 */
export function createUser(db: Database, tenant: Tenant, account: string, fields: Partial<User>): User {
  const user = {...defaultUser(db.accounts.nextId++, tenant.code, account), ...fields};
  db.accounts.users.push(user);
  return user;
}

/**
 * The tenant check is needed because the seeded people have the same e-mail addresses and phone
 * numbers in each tenant.
 */
export function findUser(db: Database, tenant: Tenant, predicate: (user: User) => boolean): User | undefined {
  return db.accounts.users.find(user => user.tenantCode === tenant.code && predicate(user));
}

/**
 * Ignores case and surrounding spaces in the input. The check for a blank stored address keeps
 * blank input from matching a user who has none.
 */
export const byEmail = (email: string) => (user: User) =>
  user.email !== '' && user.email.toLowerCase() === email.trim().toLowerCase();

/**
 * Compares exactly: the number must come without its calling code, which is matched separately.
 */
export const byPhone = (phone: string, dialCode: string) => (user: User) =>
  user.phone !== '' && user.phone === phone && user.dialCode === dialCode;

/** Returns undefined for an address that was typed by hand and has no coordinates. */
export const addressCoordinates = (address: Address): Point | undefined =>
  address.latitude === '' || address.longitude === ''
    ? undefined
    : {latitude: Number(address.latitude), longitude: Number(address.longitude)};

/**
 * Returns the six-digit verification code for an e-mail address or a phone number (without calling code). It
 * is derived from the recipient, so tests can compute it.
 */
export function codeFor(recipient: string): string {
  // The remainder stays between 0 and 899,999, so adding 100,000 always gives six digits. For `a`:
  // 7 * 31 + 97 = 314, so the code is 100314. Trimming and lowercasing give the same code for any
  // capitalisation.
  let hash = 7;
  for (const char of recipient.trim().toLowerCase()) hash = (hash * 31 + char.codePointAt(0)!) % 900_000;
  return String(100_000 + hash);
}

/**
 * Sends are appended, never replaced. A repeated send has the same code but a newer time, which
 * restarts its validity.
 */
export function sendCode(db: Database, tenant: Tenant, to: string): void {
  db.accounts.codes.push({tenantCode: tenant.code, to, code: codeFor(to), at: db.now()});
}

const CODE_TTL_MS = 10 * 60_000;

/** Returns an error message if the code was never sent or has expired, otherwise undefined. */
export function validateCode(db: Database, tenant: Tenant, to: string, input: string): string | undefined {
  // The last match counts, so a resend extends the deadline. `to` is compared exactly and must be
  // spelt as it was for `sendCode`.
  const sent = db.accounts.codes.findLast(
    each => each.tenantCode === tenant.code && each.to === to && each.code === input.trim(),
  );
  if (!sent) return 'This code is not right. Please try again.';
  // A code that is exactly ten minutes old still passes.
  return db.now() - sent.at > CODE_TTL_MS ? 'This code has expired. Please ask for a new one.' : undefined;
}

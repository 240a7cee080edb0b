/*
 * Creates the accounts that each tenant starts with, opens new ones, finds users, and issues and
 * checks sign-in codes. Everything lives in `world.accounts`, and the returned users are the
 * stored objects, so changing one changes the record. `byEmail` and `byPhone` build the tests that
 * `userBy` applies within one tenant. A code has to go through `sendCode` before `faultOfCode` can
 * accept it.
 */
import {placeAt, type Point} from './city';
import {drawn} from './picture';
import type {Address, Accounts, Tenant, User, World} from './records';

export const PASSWORD = 'secret1';

export function createAccounts(tenants: readonly Tenant[]): Accounts {
  // Seeded ids are the tenant's number times ten plus a digit, so tenant 2 has 21 to 24. Accounts
  // opened later count up from 1000, which stays clear of these while tenant numbers are below
  // 100.
  const accounts: Accounts = {users: [], codes: [], nextId: 1000};
  for (const tenant of tenants) {
    // Seeded users count as verified unless `fields` says otherwise, because it is spread last.
    // The user is returned so that addresses, which need its id, can be set afterwards.
    const add = (number: number, fields: Partial<User> & Pick<User, 'name' | 'email' | 'phone'>) => {
      const user = {
        ...newUser(tenant.number * 10 + number, tenant.code, fields.email),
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
      picture: drawn('face', 'woman', 'peach'),
    });
    mia.addresses = [
      savedPlace(mia, 1, 'Lindenstrasse', 187, {is_primary: 1, type: 1}),
      savedPlace(mia, 2, 'Universitätsstrasse', 204, {type: 2}),
      // So far out that nobody in town delivers there.
      savedPlace(mia, 3, 'Hochstrasse', 12, {
        type: 3,
        type_name: 'Grandma’s garden',
        address: 'Hochstrasse 12, 8499 Oberwald, Switzerland',
        city: 'Oberwald',
        pincode: '8499',
        latitude: 47.2891,
        longitude: 8.8412,
      }),
    ];
    const omar = add(2, {
      name: 'Omar Haddad',
      email: 'omar@example.com',
      phone: '792345678',
      picture: drawn('face', 'man-beard', 'sky'),
      ownsShops: true,
    });
    omar.addresses = [savedPlace(omar, 1, 'Marktgasse', 171, {is_primary: 1, type: 1})];
    const lena = add(4, {
      name: 'Lena Ferrari',
      email: 'lena@example.com',
      phone: '794567890',
      picture: drawn('face', 'woman-red-hair', 'mint'),
    });
    lena.addresses = [savedPlace(lena, 1, 'Theaterstrasse', 152, {is_primary: 1, type: 1})];
    // The one seeded user whose e-mail address and phone number are still unverified.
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

/**
 * Supplies a value for every field, so callers name only what differs. The account starts
 * unverified and without addresses.
 */
function newUser(id: number, tenantCode: string, account: string): User {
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
    picture: drawn('face', 'slightly-smiling-face', 'sand'),
    ownsShops: false,
    addresses: [],
    pushToken: null,
  };
}

/**
 * The id joins the user's id and the number, so user 21's third place is 213; numbers must stay
 * below 10 to keep ids apart. `fields` is spread last and can replace even what `placeAt`
 * supplied, as the garden does with its town and coordinates.
 */
function savedPlace(
  user: User,
  number: number,
  street: string,
  house: number,
  fields: Partial<Address>,
): Address {
  const place = placeAt(street, house);
  return {
    id: user.id * 10 + number,
    user_id: user.id,
    address: place.address,
    street: place.street,
    house_number: '', // part of the text above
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
 * Takes the next free id and advances the counter. Nothing here looks for an existing account with
 * the same details.
 */
export function openAccount(world: World, tenant: Tenant, account: string, fields: Partial<User>): User {
  const user = {...newUser(world.accounts.nextId++, tenant.code, account), ...fields};
  world.accounts.users.push(user);
  return user;
}

/**
 * The tenant check matters because every tenant is seeded with the same e-mail addresses and phone
 * numbers.
 */
export function userBy(world: World, tenant: Tenant, fits: (user: User) => boolean): User | undefined {
  return world.accounts.users.find(user => user.tenantCode === tenant.code && fits(user));
}

/**
 * Accounts without an e-mail address hold '', which must not match an empty input. Case is
 * ignored, and spaces around the typed address are too.
 */
export const byEmail = (email: string) => (user: User) =>
  user.email !== '' && user.email.toLowerCase() === email.trim().toLowerCase();

export const byPhone = (phone: string, dialCode: string) => (user: User) =>
  user.phone !== '' && user.phone === phone && user.dialCode === dialCode;

/** Where an address of the book lies; typed ones may not say. */
export const pointOf = (address: Address): Point | undefined =>
  address.latitude === '' || address.longitude === ''
    ? undefined
    : {latitude: Number(address.latitude), longitude: Number(address.longitude)};

/**
 * The code that is sent to an e-mail address or a phone number (its digits without the calling code): always the same
 * six digits for the same receiver, so that a test can type it.
 */
export function codeFor(receiver: string): string {
  // The remainder keeps the sum between 0 and 899,999, so adding 100,000 always gives six digits
  // without a leading zero. For 'a', 7 * 31 + 97 is 314, and the code is 100314.
  let sum = 7;
  for (const letter of receiver.trim().toLowerCase()) sum = (sum * 31 + letter.codePointAt(0)!) % 900_000;
  return String(100_000 + sum);
}

export function sendCode(world: World, tenant: Tenant, to: string): void {
  world.accounts.codes.push({tenantCode: tenant.code, to, code: codeFor(to), at: world.now()});
}

const CODE_LIVES = 10 * 60_000;

/** Why a typed code does not count, if it does not: it must have been sent, and lately. */
export function faultOfCode(world: World, tenant: Tenant, to: string, typed: string): string | undefined {
  // A receiver gets the same code each time, so the search runs from the newest entry: sending
  // again renews the time limit. `to` must be spelled exactly as it was for `sendCode`.
  const sent = world.accounts.codes.findLast(
    each => each.tenantCode === tenant.code && each.to === to && each.code === typed.trim(),
  );
  if (!sent) return 'This code is not right. Please try again.';
  // A code that is exactly ten minutes old still counts.
  return world.now() - sent.at > CODE_LIVES ? 'This code has expired. Please ask for a new one.' : undefined;
}

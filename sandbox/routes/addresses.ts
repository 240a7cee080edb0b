/*
 * Keeps a user's address book: list, add, edit, delete and choose the main address. The addresses
 * live in `user.addresses` and are changed in place. `updateAddress` copies the request's fields
 * but leaves out the main-address flag, which `makePrimary` sets across the whole list.
 */
import {z} from 'zod';
import {coordinate} from '../engine/check';
import {success, failure, route} from '../engine/route';
import type {Address, User} from '../db/types';

/** The app omits the fields that geocoding did not return. */
const addressBody = z.strictObject({
  address: z.string().min(1),
  street: z.string().optional(),
  city: z.string().optional(),
  pincode: z.string().optional(),
  state: z.string().optional(),
  country: z.string().optional(),
  latitude: coordinate.optional(),
  longitude: coordinate.optional(),
  phonecode: z.union([z.string(), z.number()]).transform(String).optional(),
  country_code: z.string().optional(),
  is_primary: z.union([z.literal(1), z.literal(0), z.literal('')]).optional(),
  address_type: z.literal([1, 2, 3]).optional(),
  /** `false` for a home or work address. */
  type_name: z.union([z.string(), z.literal(false)]).optional(),
  house_number: z.string().optional(),
});

export const addressRoutes = [
  route({
    method: 'GET',
    path: '/addressBook',
    headers: 'code',
    requiresAuth: true,
    handler: ({user}) => success(user!.addresses),
  }),

  route({
    method: 'POST',
    path: '/user/address',
    headers: 'code',
    requiresAuth: true,
    body: addressBody,
    handler({db, user, body}) {
      // Starts with a value for each field, because the app may omit many of them. Whatever the
      // body lacks stays blank.
      const address: Address = {
        id: db.accounts.nextId++,
        user_id: user!.id,
        address: '',
        street: '',
        house_number: '',
        city: '',
        state: '',
        pincode: '',
        country: '',
        country_code: '',
        phonecode: '',
        latitude: '',
        longitude: '',
        is_primary: 0,
        type: 1,
        type_name: '',
      };
      // `updateAddress` returns the object it was given, so the list and `address` share one
      // object. It has to be in the list before `makePrimary` runs, which only visits listed
      // addresses.
      user!.addresses.push(updateAddress(address, body));
      // The first address becomes the main one even if the request says 0 or ''.
      if (body.is_primary || user!.addresses.length === 1) makePrimary(user!, address);
      return success(address, 'Your address is saved.');
    },
  }),

  route({
    method: 'POST',
    path: '/user/address/:id',
    headers: 'code',
    requiresAuth: true,
    body: addressBody,
    handler({user, params, body}) {
      const address = findAddress(user!, params.id!);
      if (!address) return addressNotFound;
      // An edit that sends `is_primary` as 0 does not clear the flag. Another address has to be
      // made the main one instead.
      updateAddress(address, body);
      if (body.is_primary) makePrimary(user!, address);
      return success(address, 'Your address is saved.');
    },
  }),

  route({
    method: 'GET',
    path: '/delete/address/:id',
    headers: 'code',
    requiresAuth: true,
    handler({user, params}) {
      const address = findAddress(user!, params.id!);
      if (!address) return addressNotFound;
      user!.addresses = user!.addresses.filter(other => other !== address);
      // Runs after the removal, so index 0 is a remaining address. It inherits the flag if the
      // main address was deleted, and an empty book needs nothing.
      if (address.is_primary && user!.addresses[0]) makePrimary(user!, user!.addresses[0]);
      return success(undefined, 'Your address is deleted.');
    },
  }),

  route({
    method: 'GET',
    path: '/primary/address/:id',
    headers: 'code',
    requiresAuth: true,
    handler({user, params}) {
      const address = findAddress(user!, params.id!);
      if (!address) return addressNotFound;
      makePrimary(user!, address);
      return success(undefined, 'This is your main address now.');
    },
  }),
];

/**
 * One reply object, created when the module loads and shared by the handlers that look up an id.
 */
const addressNotFound = failure('This address is no longer in your book.');

/**
 * The path gives the id as text. Text that is not a number becomes NaN, which equals no id.
 */
const findAddress = (user: User, id: string) => user.addresses.find(address => address.id === Number(id));

/**
 * Renames `address_type` and `type_name` to the stored fields and drops `is_primary`, so that a
 * single address cannot be flagged without clearing the others.
 */
function updateAddress(
  address: Address,
  {address_type: type, type_name: name, is_primary: _, ...fields}: z.infer<typeof addressBody>,
): Address {
  // `Object.assign` skips undefined and false, so a missing type or name keeps the old value. A
  // `type_name` of `false` is present, though, and is stored as ''.
  return Object.assign(address, fields, type && {type}, name !== undefined && {type_name: name || ''});
}

/**
 * Writes the flag on each address, which leaves exactly one main address as long as `primary` is
 * in the list. It compares objects, so a copy would clear them all.
 */
function makePrimary(user: User, primary: Address) {
  for (const address of user.addresses) address.is_primary = address === primary ? 1 : 0;
}

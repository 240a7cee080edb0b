import {z} from 'zod';
import {coordinate} from '../engine/check';
import {done, refused, route} from '../engine/route';
import type {Address, User} from '../world/records';

/** Parts that the map did not know are left out. */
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
  /** `false` for a place that is home or work. */
  type_name: z.union([z.string(), z.literal(false)]).optional(),
  house_number: z.string().optional(),
});

export const addressRoutes = [
  route({
    method: 'GET',
    path: '/addressBook',
    headers: 'code',
    signedIn: true,
    answer: ({user}) => done(user!.addresses),
  }),

  route({
    method: 'POST',
    path: '/user/address',
    headers: 'code',
    signedIn: true,
    body: addressBody,
    answer({world, user, body}) {
      const entry: Address = {
        id: world.accounts.nextId++,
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
      user!.addresses.push(change(entry, body));
      if (body.is_primary || user!.addresses.length === 1) makePrimary(user!, entry);
      return done(entry, 'Your address is saved.');
    },
  }),

  route({
    method: 'POST',
    path: '/user/address/:id',
    headers: 'code',
    signedIn: true,
    body: addressBody,
    answer({user, params, body}) {
      const entry = addressOf(user!, params.id!);
      if (!entry) return gone;
      change(entry, body);
      if (body.is_primary) makePrimary(user!, entry);
      return done(entry, 'Your address is saved.');
    },
  }),

  route({
    method: 'GET',
    path: '/delete/address/:id',
    headers: 'code',
    signedIn: true,
    answer({user, params}) {
      const entry = addressOf(user!, params.id!);
      if (!entry) return gone;
      user!.addresses = user!.addresses.filter(other => other !== entry);
      if (entry.is_primary && user!.addresses[0]) makePrimary(user!, user!.addresses[0]);
      return done(undefined, 'Your address is deleted.');
    },
  }),

  route({
    method: 'GET',
    path: '/primary/address/:id',
    headers: 'code',
    signedIn: true,
    answer({user, params}) {
      const entry = addressOf(user!, params.id!);
      if (!entry) return gone;
      makePrimary(user!, entry);
      return done(undefined, 'This is your main address now.');
    },
  }),
];

const gone = refused('This address is no longer in your book.');

const addressOf = (user: User, id: string) => user.addresses.find(entry => entry.id === Number(id));

function change(
  entry: Address,
  {address_type: type, type_name: name, is_primary: _, ...sent}: z.infer<typeof addressBody>,
): Address {
  return Object.assign(entry, sent, type && {type}, name !== undefined && {type_name: name || ''});
}

function makePrimary(user: User, chosen: Address) {
  for (const entry of user.addresses) entry.is_primary = entry === chosen ? 1 : 0;
}

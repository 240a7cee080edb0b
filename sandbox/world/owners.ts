import {byEmail, userBy} from './accounts';
import type {Vendor} from './catalogue';
import type {Tenant, User, World} from './records';

/** The one shop owner among the accounts of each tenant. */
export const ownerIn = (world: World, tenant: Tenant): User =>
  userBy(world, tenant, byEmail('omar@example.com'))!;

export const ownedBy = (world: World, user: User | undefined): Vendor[] =>
  user?.ownsShops ? world.catalogue.vendors.slice(0, 3) : [];

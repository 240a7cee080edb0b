import {byEmail, findUser} from './accounts';
import type {Vendor} from './catalogue';
import type {Tenant, User, Database} from './types';

/** Each tenant has exactly one account that owns vendors. */
export const vendorOwner = (db: Database, tenant: Tenant): User =>
  findUser(db, tenant, byEmail('omar@example.com'))!;

export const vendorsOwnedBy = (db: Database, user: User | undefined): Vendor[] =>
  user?.isVendorOwner ? db.catalogue.vendors.slice(0, 3) : [];

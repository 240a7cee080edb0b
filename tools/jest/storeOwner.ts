import {Actions} from '@/actions/actions';
import {device} from '@/platform/device';
import {createStoreOrder, seedOrders} from '../../sandbox/db/seedOrders';
import {startSandbox} from './sandbox';
import {signInAs} from './signIn';

/** Starts a sandbox and signs in as the store owner, on Android. One order is pending already. */
export async function startAsStoreOwner() {
  device.platform = 'android';
  const sandbox = startSandbox();
  const tenant = sandbox.db.tenants[0]!;
  seedOrders(sandbox.db, tenant);
  await Actions.initApp();
  await signInAs('omar@example.com');
  return Object.assign(sandbox, {
    /** Places an order with the owner's first store, a second after the previous one. */
    placeOrder(options?: {isAutoAccepted: boolean}) {
      sandbox.clock.now += 1000;
      return createStoreOrder(sandbox.db, tenant, options);
    },
  });
}

export type OwnerSandbox = Awaited<ReturnType<typeof startAsStoreOwner>>;

import type {Vendor} from '@/domain/catalogue/vendor';
import type {HomeCategory} from '@/domain/home/records';
import {isClient} from '@/models/tenant/isClient';
import {categoryTarget, type TapContext} from '@/routing/homeTargets';
import {openTarget} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {openRideHailingApp} from './openRideHailingApp';

/** Opens a category of the home screen. Also accepts vendors, which some designs list beside the categories. */
export function openCategory(record: HomeCategory | Vendor, from: TapContext['from'] = 'home') {
  const target = categoryTarget(record, {from, signedIn: selectSignedIn(AppStore.getState())});
  // This client leaves its rides to another service.
  if (from === 'home' && target?.route === 'addAddress' && isClient('morvenna')) void openRideHailingApp();
  else openTarget(target);
}

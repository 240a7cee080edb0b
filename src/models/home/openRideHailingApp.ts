import {buildSettings} from '@/config';
import {device} from '@/platform/device';
import {links} from '@/platform/links';
import {debugLog} from '@/utils/debug';

const STORE_PAGES = {
  ios: 'https://apps.apple.com/app/id368677368',
  android: 'https://play.google.com/store/apps/details?id=com.ubercab',
};

/** Opens the ride-hailing service's app, or else its store page, or else its web site. */
export async function openRideHailingApp() {
  const site = buildSettings.rideHailingSite;
  for (const url of ['uber://', STORE_PAGES[device.platform], ...(site ? [`${site}/in/en/`] : [])]) {
    if (await links.open(url)) return;
  }
  debugLog('could not open the ride-hailing app');
}

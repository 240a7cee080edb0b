import type {Numeric} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {device} from '@/platform/device';
import {links} from '@/platform/links';
import {showError} from '@/utils/feedback/messages';

const PIN_LABEL = encodeURIComponent('Custom Label');

const isIos = () => device.platform === 'ios';

/** On iOS, `telprompt:` asks before dialling and returns to the app after the call. */
export const dialCall = (phone: Numeric) => void links.open(`${isIos() ? 'telprompt' : 'tel'}:${phone}`);

export const openEmail = (address: string) => void links.open(`mailto:${address}`);

export async function openBrowser(url: string) {
  if (!(await links.open(url))) showError(Strings.COULD_NOT_LOAD_PAGE);
}

/** Shows a point in the device's maps app. */
export function openGps(latitude: Numeric, longitude: Numeric) {
  const point = `${latitude},${longitude}`;
  void links.open(isIos() ? `maps:0,0?q=${PIN_LABEL}@${point}` : `geo:0,0?q=${point}(${PIN_LABEL})`);
}

import {resolveImageUrl} from '@/domain/image';
import {razorpay} from '@/platform/razorpay';
import {selectCurrency, selectPreferences, selectProfile, selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';

/** Opens Razorpay's sheet for the signed-in user. */
export function openCheckoutSheet(cents: number) {
  const state = AppStore.getState();
  const profile = selectProfile(state);
  const user = selectUser(state);
  return razorpay.open({
    description: 'Credits towards consultation',
    image: resolveImageUrl(profile?.logo, '1000/1000'),
    currency: selectCurrency(state)?.iso_code,
    key: selectPreferences(state).razorpay_api_key,
    amount: cents,
    name: profile?.company_name,
    prefill: {email: user?.email ?? '', contact: String(user?.phone_number ?? ''), name: user?.name ?? ''},
    theme: {color: state.initBoot.themeColors.primary_color ?? undefined},
  });
}

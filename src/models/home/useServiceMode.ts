import {useEffect} from 'react';
import {Actions} from '@/actions/actions';
import type {ServiceMode} from '@/domain/home/records';
import {offeredModes, settleMode} from '@/domain/home/serviceMode';
import {Strings} from '@/languages/strings';
import {selectCartCount, selectPreferences, selectServiceMode} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {offerToClearCart} from '@/models/cart/clearCart';

/** How the customer is served: one of the tenant's ways, kept for all screens that depend on it. */
export function useServiceMode() {
  const modes = offeredModes(useAppSelector(selectPreferences));
  const stored = useAppSelector(selectServiceMode);
  const mode = settleMode(modes, stored);
  useEffect(() => {
    if (mode !== stored) Actions.dineInData(mode);
  }, [mode, stored]);
  return {modes, mode, chooseMode};
}

/** Whoever scanned the code on a table eats there, and pays for no delivery. */
export function switchToDineIn() {
  if (offeredModes(selectPreferences(AppStore.getState())).includes('dine_in')) void chooseMode('dine_in');
}

async function chooseMode(mode: ServiceMode) {
  const state = AppStore.getState();
  if (mode === selectServiceMode(state)) return;
  const holdsThings = !state.cart.cartItemCount.message && selectCartCount(state) > 0;
  if (holdsThings && !(await offerToClearCart(Strings.THIS_CHANGE_WILL_REMOVE_YOUR_CART))) return;
  Actions.dineInData(mode);
}

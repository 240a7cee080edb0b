import {useEffect} from 'react';
import {Actions} from '@/actions/actions';
import type {ServiceMode} from '@/domain/home/records';
import {offeredModes, resolveServiceMode} from '@/domain/home/serviceMode';
import {Strings} from '@/languages/strings';
import {offerToClearCart} from '@/models/cart/offerToClearCart';
import {selectCartCount, selectPreferences, selectServiceMode} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';

/** Returns the tenant's service modes and the active one, which it keeps in the store for the other screens. */
export function useServiceMode(resolveMode = resolveServiceMode) {
  const preferences = useAppSelector(selectPreferences);
  const stored = useAppSelector(selectServiceMode);
  const modes = offeredModes(preferences); // after the last hook, or React Compiler would not memoise it
  const mode = resolveMode(modes, stored);
  useEffect(() => {
    if (mode !== stored) Actions.dineInData(mode);
  }, [mode, stored]);
  return {modes, mode, changeServiceMode};
}

/** Switches to dine-in after a table's QR code is scanned, so that no delivery fee is charged. */
export function switchToDineIn() {
  if (offeredModes(selectPreferences(AppStore.getState())).includes('dine_in'))
    void changeServiceMode('dine_in');
}

async function changeServiceMode(mode: ServiceMode) {
  const state = AppStore.getState();
  if (mode === selectServiceMode(state)) return;
  const hasCartItems = !state.cart.cartItemCount.message && selectCartCount(state) > 0;
  if (hasCartItems && !(await offerToClearCart(Strings.THIS_CHANGE_WILL_REMOVE_YOUR_CART))) return;
  Actions.dineInData(mode);
}

import {useState} from 'react';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {createInlineCart, type InlineCartOptions} from './createInlineCart';

/** Returns the screen's inline cart. It never changes, and it doesn't re-render the screen. */
export function useInlineCart(options: InlineCartOptions) {
  const [cart] = useState(() => createInlineCart(options));
  useOnFocus(() => {
    cart.dismiss(); // a response may have opened a sheet while the user was elsewhere
    void cart.refresh();
    return () => void cart.flush();
  });
  return cart;
}

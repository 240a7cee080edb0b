import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {Strings} from '@/languages/strings';
import {useProductChoice, type ProductChoiceOptions} from '@/models/catalogue/useProductChoice';
import {useOnWishlistChange, withWishlistChange} from '@/models/catalogue/wishlist';
import {playHapticEffect} from '@/platform/haptics';
import {selectCurrency, selectLanguage} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showSuccess} from '@/utils/feedback/messages';
import {useOnFocus} from '@/utils/focus/useOnFocus';

/** Returns a key that remounts the screen when the product, currency or language changes, so no stale price is shown. */
export const useProductKey = (id: number) =>
  useAppSelector(state => [id, selectCurrency(state)?.id, selectLanguage(state)?.id].join());

/** The product detail screen's model: `useProductChoice` plus the add-on sheet and the wishlist button. */
export function useProductDetail(id: number, options?: ProductChoiceOptions) {
  const product = useProductChoice(id, options);
  const navigation = useNavigation();
  const [isAddonSheetOpen, setAddonSheetOpen] = useState(false);

  useOnFocus(product.refresh);
  useOnWishlistChange(change => product.updateProducts(each => withWishlistChange(each, change)));

  async function add() {
    setAddonSheetOpen(false);
    if (!(await product.add())) return;
    showSuccess(Strings.PRODUCT_ADDED_SUCCESS);
    if (navigation.isFocused()) navigation.goBack();
  }

  return {
    ...product,
    isAddonSheetOpen,
    closeAddons: () => setAddonSheetOpen(false),
    /** Adds the product to the cart, or first opens the add-on sheet if it has add-ons. */
    add: () => (product.addonSets.length ? setAddonSheetOpen(true) : void add()),
    confirmAddons() {
      playHapticEffect('impactLight');
      if (product.validateAddons()) void add();
    },
  };
}

export type ProductDetailModel = ReturnType<typeof useProductDetail>;

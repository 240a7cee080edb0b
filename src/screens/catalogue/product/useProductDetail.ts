import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {Strings} from '@/languages/strings';
import {useProductChoice} from '@/models/catalogue/useProductChoice';
import {toggleWishlist} from '@/models/catalogue/wishlist';
import {playHapticEffect} from '@/platform/haptics';
import {showSuccess} from '@/utils/feedback/messages';
import {useOnFocus} from '@/utils/focus/useOnFocus';

/** The product detail screen's model: `useProductChoice` plus the add-on sheet and the wishlist button. */
export function useProductDetail(id: number) {
  const product = useProductChoice(id);
  const navigation = useNavigation();
  const [isAddonSheetOpen, setAddonSheetOpen] = useState(false);

  useOnFocus(product.refresh);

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
    async onToggleWishlist() {
      if (!product.details) return;
      const inwishlist = await toggleWishlist({id, inwishlist: product.details.inwishlist});
      if (inwishlist !== undefined) product.updateProduct({inwishlist});
    },
  };
}

export type ProductDetailModel = ReturnType<typeof useProductDetail>;

import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {Strings} from '@/languages/strings';
import {useProductChoice} from '@/models/catalogue/useProductChoice';
import {toggleWishlist} from '@/models/catalogue/wishlist';
import {haptics} from '@/platform/haptics';
import {showSuccess} from '@/utils/feedback/messages';
import {useOnFocus} from '@/utils/focus/useOnFocus';

/** A product's own page: what is chosen on it, the way into the cart, and the heart. */
export function useProductDetail(id: number) {
  const product = useProductChoice(id);
  const navigation = useNavigation();
  const [isChoosingAddons, setChoosingAddons] = useState(false);

  useOnFocus(product.refresh);

  async function add() {
    setChoosingAddons(false);
    if (!(await product.add())) return;
    showSuccess(Strings.PRODUCT_ADDED_SUCCESS);
    if (navigation.isFocused()) navigation.goBack();
  }

  return {
    ...product,
    isChoosingAddons,
    closeAddons: () => setChoosingAddons(false),
    /** Into the cart, by way of the add-ons where there are any. */
    add: () => (product.addonSets.length ? setChoosingAddons(true) : void add()),
    confirmAddons() {
      haptics.play('impactLight');
      if (product.checkAddons()) void add();
    },
    async wish() {
      if (!product.shown) return;
      const inwishlist = await toggleWishlist({id, inwishlist: product.shown.inwishlist});
      if (inwishlist !== undefined) product.change({inwishlist});
    },
  };
}

export type ProductDetailModel = ReturnType<typeof useProductDetail>;

import {notImplemented} from '@/components/NotImplementedScreen';

export const menuScreens = {
  ProductList3: notImplemented,
  BrandProducts2: notImplemented,
  CelebrityProduct2: notImplemented,
};

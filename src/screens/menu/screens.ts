import {toCome} from '@/components/PlainPage';

export const menuScreens = {
  ProductList3: toCome,
  BrandProducts2: toCome,
  CelebrityProduct2: toCome,
};

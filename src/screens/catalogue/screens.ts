import {PlainPage} from '@/components/PlainPage';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const catalogueScreens = {
  Brands: () => PlainPage,
  Brands2: () => PlainPage,
  BrandProducts: () => PlainPage,
  Celebrity: () => PlainPage,
  Celebrity2: () => PlainPage,
  CelebrityProduct: () => PlainPage,
  Vendors: () => PlainPage,
  Vendors2: () => PlainPage,
  Vendors3: () => PlainPage,
  VendorDetail: () => PlainPage,
  VendorDetail2: () => PlainPage,
  VendorDetail3: () => PlainPage,
  ProductList: () => PlainPage,
  ProductList2: () => PlainPage,
  ProductDetail: () => PlainPage,
  ProductDetail2: () => PlainPage,
  Filter: () => PlainPage,
  SearchProductVendorItem: () => PlainPage,
  SearchProductVendorItem2: () => PlainPage,
  Wishlist: () => PlainPage,
  Wishlist2: () => PlainPage,
  SuperMarket: () => PlainPage,
};

import {PlainPage} from '@/components/PlainPage';
import {BrandProducts} from './BrandProducts';
import {Brands} from './Brands';
import {Filter} from './Filter';
import {ProductDetail} from './ProductDetail';
import {ProductList} from './ProductList';
import {SearchProductVendorItem} from './SearchProductVendorItem';
import {SuperMarket} from './SuperMarket';
import {VendorDetail} from './VendorDetail';
import {Vendors} from './Vendors';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const catalogueScreens = {
  Brands: () => Brands,
  Brands2: () => PlainPage,
  BrandProducts: () => BrandProducts,
  Celebrity: () => PlainPage,
  Celebrity2: () => PlainPage,
  CelebrityProduct: () => PlainPage,
  Vendors: () => Vendors,
  Vendors2: () => PlainPage,
  Vendors3: () => PlainPage,
  VendorDetail: () => VendorDetail,
  VendorDetail2: () => PlainPage,
  VendorDetail3: () => PlainPage,
  ProductList: () => ProductList,
  ProductList2: () => PlainPage,
  ProductDetail: () => ProductDetail,
  ProductDetail2: () => PlainPage,
  Filter: () => Filter,
  SearchProductVendorItem: () => SearchProductVendorItem,
  SearchProductVendorItem2: () => PlainPage,
  Wishlist: () => PlainPage,
  Wishlist2: () => PlainPage,
  SuperMarket: () => SuperMarket,
};

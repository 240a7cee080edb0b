import {notImplemented} from '@/components/NotImplementedScreen';
import {BrandProducts} from './collection/BrandProducts';
import {CelebrityProduct} from './collection/CelebrityProduct';
import {Filter} from './filter/Filter';
import {Brands} from './list/Brands';
import {ProductList} from './list/ProductList';
import {ProductDetail} from './product/ProductDetail';
import {SearchProductVendorItem} from './search/SearchProductVendorItem';
import {SearchProductVendorItem2} from './search/SearchProductVendorItem2';
import {SuperMarket} from './vendor/SuperMarket';
import {VendorDetail} from './vendor/VendorDetail';
import {Vendors} from './vendor/Vendors';

export const catalogueScreens = {
  Brands: () => Brands,
  Brands2: notImplemented,
  BrandProducts: () => BrandProducts,
  Celebrity: notImplemented,
  Celebrity2: notImplemented,
  CelebrityProduct: () => CelebrityProduct,
  Vendors: () => Vendors,
  Vendors2: notImplemented,
  Vendors3: notImplemented,
  VendorDetail: () => VendorDetail,
  VendorDetail2: notImplemented,
  VendorDetail3: notImplemented,
  ProductList: () => ProductList,
  ProductList2: notImplemented,
  ProductDetail: () => ProductDetail,
  ProductDetail2: notImplemented,
  Filter: () => Filter,
  SearchProductVendorItem: () => SearchProductVendorItem,
  SearchProductVendorItem2: () => SearchProductVendorItem2,
  Wishlist: notImplemented,
  Wishlist2: notImplemented,
  SuperMarket: () => SuperMarket,
};

import {toCome} from '@/components/PlainPage';
import {BrandProducts} from './BrandProducts';
import {Brands} from './Brands';
import {Filter} from './Filter';
import {ProductDetail} from './ProductDetail';
import {ProductList} from './ProductList';
import {SearchProductVendorItem} from './SearchProductVendorItem';
import {SuperMarket} from './SuperMarket';
import {VendorDetail} from './VendorDetail';
import {Vendors} from './Vendors';

export const catalogueScreens = {
  Brands: () => Brands,
  Brands2: toCome,
  BrandProducts: () => BrandProducts,
  Celebrity: toCome,
  Celebrity2: toCome,
  CelebrityProduct: toCome,
  Vendors: () => Vendors,
  Vendors2: toCome,
  Vendors3: toCome,
  VendorDetail: () => VendorDetail,
  VendorDetail2: toCome,
  VendorDetail3: toCome,
  ProductList: () => ProductList,
  ProductList2: toCome,
  ProductDetail: () => ProductDetail,
  ProductDetail2: toCome,
  Filter: () => Filter,
  SearchProductVendorItem: () => SearchProductVendorItem,
  SearchProductVendorItem2: toCome,
  Wishlist: toCome,
  Wishlist2: toCome,
  SuperMarket: () => SuperMarket,
};

import {Celebrity, Celebrity2} from './celebrity/Celebrity';
import {BrandProducts} from './collection/BrandProducts';
import {CelebrityProduct} from './collection/CelebrityProduct';
import {Filter} from './filter/Filter';
import {Brands} from './list/Brands';
import {Brands2} from './list/Brands2';
import {ProductList} from './list/ProductList';
import {ProductList2} from './list/ProductList2';
import {ProductDetail} from './product/ProductDetail';
import {ProductDetail2} from './product/ProductDetail2';
import {SearchProductVendorItem} from './search/SearchProductVendorItem';
import {SearchProductVendorItem2} from './search/SearchProductVendorItem2';
import {SuperMarket} from './vendor/SuperMarket';
import {VendorDetail} from './vendor/VendorDetail';
import {VendorDetail2} from './vendor/VendorDetail2';
import {VendorDetail3} from './vendor/VendorDetail3';
import {Vendors} from './vendor/Vendors';
import {Vendors2} from './vendor/Vendors2';
import {Vendors3} from './vendor/Vendors3';
import {Wishlist} from './wishlist/Wishlist';
import {Wishlist2} from './wishlist/Wishlist2';

export const catalogueScreens = {
  Brands: () => Brands,
  Brands2: () => Brands2,
  BrandProducts: () => BrandProducts,
  Celebrity: () => Celebrity,
  Celebrity2: () => Celebrity2,
  CelebrityProduct: () => CelebrityProduct,
  Vendors: () => Vendors,
  Vendors2: () => Vendors2,
  Vendors3: () => Vendors3,
  VendorDetail: () => VendorDetail,
  VendorDetail2: () => VendorDetail2,
  VendorDetail3: () => VendorDetail3,
  ProductList: () => ProductList,
  ProductList2: () => ProductList2,
  ProductDetail: () => ProductDetail,
  ProductDetail2: () => ProductDetail2,
  Filter: () => Filter,
  SearchProductVendorItem: () => SearchProductVendorItem,
  SearchProductVendorItem2: () => SearchProductVendorItem2,
  Wishlist: () => Wishlist,
  Wishlist2: () => Wishlist2,
  SuperMarket: () => SuperMarket,
};

import type {UserRecord} from '@/domain/account/user';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {startSandbox} from '../../tools/jest/sandbox';
import {Actions} from './actions';

const device = {device_type: 'android', device_token: 'phone', fcm_token: 'phone'} as const;
const paged = {limit: 12, page: 1};
const noFilter = {variants: [], options: [], brands: [], order_type: '', range: '0;50000'};

/** The back end's own answer decides what is asked next, so the calls run in the order of a day. */
test('the strict back end accepts every call as the app makes it', async () => {
  const sandbox = startSandbox();
  await Actions.initApp();
  const home = (await Actions.homeData({type: 'delivery'})).data;
  const vendor = home.vendors?.[0];
  const category = home.categories?.find(c => c.redirect_to === 'Vendor');
  if (!vendor || !category) throw new Error('The home page is empty');

  const menu = (await Actions.getProductByVendorId([vendor.id], paged)).data;
  const product = menu.products?.data[0];
  const variant = product?.variant?.[0];
  if (!product || !variant) throw new Error('The shop sells nothing');
  await Actions.getProductByVendorFilters([vendor.id], noFilter, paged);
  await Actions.getDataByCategoryId([category.id], {...paged, type: 'delivery'});
  await Actions.getVendorDetail({vendor_id: vendor.id});
  await Actions.getProductDetailByProductId([product.id]);
  await Actions.onGlobalSearch({keyword: 'pizza'});
  await Actions.onSearchByVendor([vendor.id], {keyword: 'pizza'});
  await Actions.checkSingleVendor({vendor_id: vendor.id});
  await Actions._getAllCelebrityData(['all']);
  await Actions.getListOfAllCmsLinks();

  await Actions.login({email: 'mia@example.com', password: 'secret1', ...device});
  await Actions.updateProductWishListData([product.id]);
  await Actions.getWishlistProducts({limit: 4, page: 1});
  await Actions.addProductsToCart({
    sku: variant.sku,
    quantity: 1,
    product_variant_id: variant.id,
    type: 'delivery',
  });
  const cart = (await Actions.getCartDetail({type: 'delivery'})).data;
  const line = cart?.products?.[0]?.vendor_products[0];
  if (!cart || !line) throw new Error('The cart is empty');
  const ids = {cart_id: cart.id, cart_product_id: line.id, type: 'delivery'} as const;
  await Actions.increaseDecreaseItemQty({...ids, quantity: 2});
  const codes = (await Actions.getAllPromoCodes({vendor_id: vendor.id, cart_id: cart.id})).data;
  if (codes[0])
    await Actions.verifyPromocode({vendor_id: vendor.id, cart_id: cart.id, coupon_id: codes[0].id}).catch(
      () => undefined,
    );
  await Actions.scheduledOrder({task_type: 'now', schedule_dt: null});
  const options = (await Actions.getListOfPaymentMethod(['cart'])).data;
  const [address] = (await Actions.getAddress()).data;
  await Actions.setPrimaryAddress([address?.id ?? 0]);
  const order = await Actions.placeOrder({
    address_id: address?.id ?? 0,
    payment_option_id: options[0]?.id ?? 1,
  });
  await Actions.getOrderListing({limit: 10, page: 1, type: 'active'});
  await Actions.getOrderDetail({order_id: order.data.id, new_dispatch_traking_url: null});
  await Actions.allPendingOrders({limit: 10, page: 1});
  await Actions.walletHistory(paged);
  await Actions.getLoyaltyInfo();
  await Actions.getAllSubscriptions();

  const user = selectUser(AppStore.getState()) as UserRecord;
  await Actions.profileBasicInfo({
    name: 'Mia',
    email: String(user.email),
    phone_number: String(user.phone_number),
    country_code: String(user.cca2),
    callingCode: String(user.dial_code),
  });
  await Actions.resendOTP({type: 'email', email: String(user.email)});
  await Actions.clearCart();

  expect(sandbox.complaints).toEqual([]);
});

/*
 * Sends the app's real actions to the sandbox and checks that it found none of the requests
 * malformed. The first test follows a customer from the home page to a placed order, feeding ids
 * from each response into the next request. The second goes through a list of remaining actions,
 * mostly with fixed ids, and ignores refusals. Both start a sandbox, initialise the app, and look
 * at `invalidRequests` once at the end.
 */
import type {UserRecord} from '@/domain/account/user';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {startSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {Actions} from './actions';

/**
 * Shared by the paged requests of both tests.
 */
const paged = {limit: 12, page: 1};
const contact = {name: 'Omar', email: 'omar@example.com', message: 'Hello there'};
const noFilter = {variants: [], options: [], brands: [], order_type: '', range: '0;50000'};

/** Later requests use ids from earlier responses, so they run in the order of a real visit. */
test('the sandbox accepts the headers, query and body of a customer’s main requests', async () => {
  // Started before `initApp`, so that it is there for the app's first requests too.
  const sandbox = startSandbox();
  await Actions.initApp();
  const home = (await Actions.homeData({type: 'delivery'})).data!;
  const vendor = home.vendors?.[0];
  const category = home.categories?.find(c => c.redirect_to === 'Vendor');
  // Stops here with a clear message, since nearly everything below needs these ids. It also
  // narrows the types for the compiler.
  if (!vendor || !category) throw new Error('The home page is empty');

  // The menu supplies the product's id for the detail and wishlist requests and the variant's id
  // and sku for the cart.
  const menu = (await Actions.getProductByVendorId([vendor.id], paged)).data!;
  const product = menu.products?.data?.[0];
  const variant = product?.variant?.[0];
  if (!product || !variant) throw new Error('The vendor has no products');
  await Actions.getProductByVendorFilters([vendor.id], noFilter, paged);
  await Actions.getDataByCategoryId([category.id], {...paged, type: 'delivery'});
  await Actions.getVendorDetail({vendor_id: vendor.id});
  await Actions.getProductDetailByProductId([product.id]);
  await Actions.onGlobalSearch({keyword: 'pizza'});
  await Actions.onSearchByVendor([vendor.id], {keyword: 'pizza'});
  await Actions.checkSingleVendor({vendor_id: vendor.id});
  await Actions._getAllCelebrityData(['all']);
  await Actions.getListOfAllCmsLinks();

  // Everything above is sent before this test signs anybody in; the wishlist, cart, order and
  // profile requests below come from a known user.
  await signInAs('mia@example.com');
  // Sent before the wishlist is read, so that the list is asked for after a change to it.
  await Actions.updateProductWishListData([product.id]);
  await Actions.getWishlistProducts({limit: 4, page: 1});
  await Actions.addProductsToCart({
    sku: variant.sku,
    quantity: 1,
    product_variant_id: variant.id,
    type: 'delivery',
  });
  // Read back after adding, because changing a quantity takes the id of the cart line, not that of
  // the product.
  const cart = (await Actions.getCartDetail({type: 'delivery'})).data;
  const line = cart?.products?.[0]?.vendor_products?.[0];
  if (!cart || !line) throw new Error('The cart is empty');
  // `as const` keeps `type` as the literal 'delivery' instead of widening it to a string.
  const ids = {cart_id: cart.id, cart_product_id: line.id, type: 'delivery'} as const;
  await Actions.increaseDecreaseItemQty({...ids, quantity: 2});
  const codes = (await Actions.getAllPromoCodes({vendor_id: vendor.id, cart_id: cart.id})).data;
  // A promo may be refused for this cart, and that must not end the visit. With no codes on offer
  // the request is left out.
  if (codes?.[0])
    await Actions.verifyPromocode({vendor_id: vendor.id, cart_id: cart.id, coupon_id: codes[0].id}).catch(
      () => undefined,
    );
  await Actions.scheduledOrder({task_type: 'now', schedule_dt: null});
  const options = (await Actions.getListOfPaymentMethod(['cart'])).data;
  // The fallbacks below let the visit go on with id 0 when the address book is empty, and with
  // payment option 1 when no option is listed.
  const [address] = (await Actions.getAddress()).data!;
  await Actions.setPrimaryAddress([address?.id ?? 0]);
  const order = await Actions.placeOrder({
    address_id: address?.id ?? 0,
    payment_option_id: options?.[0]?.id ?? 1,
  });
  await Actions.getOrderListing({limit: 10, page: 1, type: 'active'});
  // Needs the id of the order just placed: if `placeOrder` returned no data, the test fails here.
  await Actions.getOrderDetail({order_id: order.data!.id, new_dispatch_traking_url: null});
  await Actions.allPendingOrders({limit: 10, page: 1});
  await Actions.walletHistory(paged);
  await Actions.getLoyaltyInfo();
  await Actions.getAllSubscriptions();

  // Read from the store after signing in, so the profile is sent back with the user's own e-mail,
  // phone number and country.
  const user = selectUser(AppStore.getState()) as UserRecord;
  await Actions.profileBasicInfo({
    name: 'Mia',
    email: String(user.email),
    phone_number: String(user.phone_number),
    country_code: String(user.cca2),
    callingCode: String(user.dial_code),
  });
  await Actions.resendOTP({type: 'email', email: String(user.email)});
  // Stays last among the requests, since the steps before it work on the cart and the order made
  // from it.
  await Actions.clearCart();

  // Comparing with an empty list, rather than checking a length, makes a failure print the
  // offending requests.
  expect(sandbox.invalidRequests).toEqual([]);
});

// Most ids here are plain guesses such as 1, and the records behind them need not exist. A refusal
// is fine as long as the request itself was well formed.
test('the sandbox accepts the headers, query and body of all other requests', async () => {
  const sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('omar@example.com');
  const point = {latitude: 47.37, longitude: 8.54};
  const address = {...point, address: 'Lindenstrasse 1', is_primary: 1} as const;
  // Fetched outside the list because one call below needs a real sku. If the menu lacks one, that
  // call throws before it returns a promise, so the `catch` in the loop doesn't hide it.
  const menu = (await Actions.getProductByVendorId([1], paged)).data;
  const ride = {vendor_id: 1, product_id: 1, amount: 10};
  const cart = {vendor_id: 1, cart_id: 1};
  // Functions rather than promises, so that no request starts before its turn. The order counts:
  // the subscription is bought before it is cancelled, and the password is changed before it is
  // reset.
  const calls: (() => Promise<unknown>)[] = [
    () => Actions.getCmsPageDetail({page_id: 1}),
    () => Actions.onSearchByCategory([201], {keyword: 'pizza'}),
    () => Actions.onSearchByBrand([1], {keyword: 'pizza'}),
    () => Actions.getProductByCategoryId([206], {...paged, product_list: true}),
    () => Actions.getProductByCategoryFilters([206], noFilter, paged),
    () => Actions.getProductByVendorCategoryId(['forno-pepe', 'pizza'], paged),
    () => Actions.getBrandProductsByBrandId([1], paged),
    () => Actions.getBrandProductsByFilters([1], noFilter, paged),
    () => Actions.getCelebrityProductsByCelebrityId([1], paged),
    () => Actions.getCelebrityProductsByFilters([1], noFilter, paged),
    () => Actions.getProductDetailByVariants([menu!.products!.data![0]!.sku!], {variants: [], options: []}),
    () => Actions.checkLastAdded({cart_id: 1, product_id: 1}),
    () => Actions.differentAddOns({cart_id: 1, product_id: 1}),
    () => Actions.removeProductFromCart({cart_id: 1, cart_product_id: 1, type: 'delivery'}),
    () =>
      Actions.cartProductSchedule({task_type: 'later', schedule_dt: '2026-06-02 10:00', cart_product_id: 1}),
    () => Actions.vendorTableCart({vendor_id: 1, table: 150}),
    () => Actions.getAllPromoCodesForProductList({vendor_id: 1}),
    () => Actions.validatePromocode({...cart, promocode: 'WELCOME10'}),
    () => Actions.removePromoCode({...cart, coupon_id: 1}),
    () => Actions.getAllPromoCodesForCaB(ride),
    () => Actions.verifyPromocodeForCabOrders({...ride, coupon_id: 1}),
    () => Actions.tipAfterOrder({tip_amount: 2, order_number: '1'}),
    () => Actions.walletCredit({amount: 10, transaction_id: 'paid-wallet'}),
    () => Actions.selectSpecificSubscriptionPlan(['regular']),
    () => Actions.purchaseSubscriptionPlan(['regular'], {payment_option_id: 3, transaction_id: 'paid-plan'}),
    async () => {
      // The slug comes from the user's current subscription, so this entry has to follow the
      // purchase above it.
      const {subscription} = (await Actions.getAllSubscriptions()).data as {subscription: {slug: string}};
      await Actions.cancelSubscriptionPlan([subscription.slug], {});
    },
    () => Actions.addAddress(address),
    () => Actions.updateAddress([1], address),
    () => Actions.deleteAddress([1]),
    () => Actions.contactUs({...contact, phone_number: '+41791234567', callingCode: '41'}),
    () => Actions.sendRefferalCode({email: 'lena@example.com'}),
    () => Actions.uploadProfileImage({type: 'jpg', avatar: 'aGk='}),
    () => Actions.cancelOrder({order_id: 1, vendor_id: 1, reject_reason: 'Too late'}),
    () => Actions.getOrderDetailPickUp({order_id: 1, new_dispatch_traking_url: null}),
    () => Actions.getReturnOrderDetailData({id: 1, vendor_id: 1}),
    () => Actions.getReturnProductrDetailData({return_ids: 1, order_id: 1}),
    () => Actions.getRating({id: 1}),
    () => Actions.getOrderDetailForBilling({order_id: 1}),
    () => Actions._getListOfVendorOrders({limit: 10, page: 1, selected_vendor_id: ''}),
    () => Actions.getProductBySpecificId({...paged, selected_category_id: '', selected_vendor_id: ''}),
    () => Actions.updateOrderStatus({order_id: 1, vendor_id: 1, order_status_option_id: 2}),
    () => Actions.getRevenueData({type: 'weekly', vendor_id: ''}),
    () => Actions.getAllCarAndPrices([1], {locations: [point]}, paged),
    () =>
      Actions.changePassword({
        current_password: 'secret1',
        new_password: 'secret2',
        confirm_password: 'secret2',
      }),
    () => Actions.forgotApi({email: 'omar@example.com'}),
    () =>
      Actions.resetPassword({
        email: 'omar@example.com',
        otp: '0',
        new_password: 'secret1',
        confirm_password: 'secret1',
      }),
  ];
  // Each call is awaited before the next begins, and a rejected one doesn't keep the rest from
  // being sent.
  for (const call of calls) await call().catch(() => undefined); // only the request's shape is under test
  expect(sandbox.invalidRequests).toEqual([]);
});

/*
 * Lists example openings of the order screens, each with the user, the tenants and any params or
 * key presses it needs. Some first call the API through prepare, because the screen needs a stored
 * rating or a real order line. These helpers rely on order 11000 having at least one vendor with
 * one product.
 */
import type {Example, ExampleApi} from '@/routing/params';

const deliveredLine = async (api: ExampleApi) =>
  (await api.post('/order-detail', {order_id: 11000})).data.vendors[0].products[0];

/**
 * Stores a four-star rating for the delivered line and returns it in the shape that the rating
 * screen reads from its params, item.product_rating.
 */
async function rateLine(api: ExampleApi) {
  const {id, order_id, product_id} = await deliveredLine(api);
  const rating = {
    order_vendor_product_id: id,
    order_id,
    product_id,
    rating: 4,
    review: 'Still warm, and plenty of it.',
  };
  return {item: {product_rating: (await api.post('/rating/update-product-rating', rating)).data}};
}

// The sandbox's customer starts with an active order (11040) and a delivered one (11000).
export const examples: readonly Example[] = [
  {open: 'myOrders', as: 'customer', tenants: [1, 4]},
  {open: 'trackOrder', as: 'customer', tenants: [1]},
  {open: 'myOrders', as: 'new', tenants: [1, 4]},
  {open: 'orderDetail', with: {orderId: 11040}, as: 'customer', tenants: [1]},
  {
    open: 'orderDetail',
    // Only the stored rating matters here; void discards the returned item, as this screen's
    // params come from the with entry below.
    prepare: async api => void (await rateLine(api)),
    with: {orderId: 11000, showRating: true, orderStatus: {current_status: {id: 6, title: 'Delivered'}}},
    as: 'customer',
    tenants: [1],
  },
  {open: 'myOrders', as: 'customer', tenants: [1], press: ['PAST_ORDERS']},
  {open: 'myOrders', as: 'customer', tenants: [1], press: ['PAST_ORDERS', 'RETURNORDER']},
  {open: 'rateorder', as: 'customer', tenants: [1], prepare: rateLine},
  {
    open: 'returnOrder',
    as: 'customer',
    tenants: [1],
    // Builds both params of the return screen. Each reason uses its label as its value too.
    prepare: async api => ({
      selectProductForRetrun: await deliveredLine(api),
      reasons: ['Something was missing', 'It arrived cold'].map(label => ({label, value: label})),
    }),
  },
  {preview: 'OrderCardStatusButtons', as: 'owner', tenants: [1]},
  {preview: 'OrderDetail2', with: {orderId: 11000, showRating: true}, as: 'customer', tenants: [1]},
];

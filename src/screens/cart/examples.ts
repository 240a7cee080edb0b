import type {Example, ExampleApi} from '@/routing/params';

/** Adds each product in its first variant, with the first option of each add-on set. */
const addProducts = (ids: number[]) => async (api: ExampleApi) => {
  for (const id of ids) {
    const {products: product} = (await api.get(`/product/${id}`)).data;
    const sets: {addon_id: number; setoptions: {id: number}[]}[] = product.add_on;
    await api.post('/cart/add', {
      sku: product.variant[0].sku,
      product_variant_id: product.variant[0].id,
      quantity: Math.max(2, product.minimum_order_count),
      type: 'delivery',
      addon_ids: sets.map(set => set.addon_id),
      addon_options: sets.map(set => set.setoptions[0]?.id),
    });
  }
};

async function addToWishlist(api: ExampleApi) {
  for (const id of [10007, 20004]) await api.get(`/wishlist/update/${id}`);
}

export const examples: readonly Example[] = [
  {open: 'Cart', as: 'customer', tenants: [1, 2, 3], prepare: addProducts([10004, 10011, 20004])},
  {open: 'Cart', as: 'customer', tenants: [8], prepare: addProducts([310001, 310003])},
  {open: 'Cart', as: 'customer', tenants: [1, 2, 3], prepare: addToWishlist},
  {open: 'offers', with: {data: {vendor: {id: 1}, cartId: 1}}, as: 'customer', tenants: [1, 3]},
  {
    open: 'orderSuccess',
    with: {data: {orderDetail: {id: 1, order_number: '1500005'}}},
    as: 'customer',
    tenants: [1],
  },
  {preview: 'ConfirmationModal', tenants: [1]},
  {preview: 'EmptyCartView', tenants: [1]},
];

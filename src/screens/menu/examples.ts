import type {Example, ExampleApi} from '@/routing/params';

const pizzeria = {
  open: 'productList',
  with: {data: {id: 1, vendor: true, fetchOffers: true}},
  tenants: [3],
} as const;
/** Its first product is a scheduled service with variants and add-ons. */
const cleaners = {open: 'productList', with: {data: {id: 40, vendor: true}}, tenants: [3]} as const;

/** Adds the pizzeria's first product once for each of these toppings. */
const addPizzas = (toppings: number[]) => async (api: ExampleApi) => {
  for (const topping of toppings) {
    await api.post('/cart/add', {
      sku: 'forno-pepe-0001',
      product_variant_id: 1000100,
      quantity: 1,
      type: 'delivery',
      addon_ids: [101],
      addon_options: [topping],
    });
  }
};

export const examples: readonly Example[] = [
  {...pizzeria, as: 'customer', prepare: addPizzas([10101])},
  {...pizzeria, press: ['OFFERS']},
  {...pizzeria, press: ['BROWSE_MENU']},
  {...pizzeria, press: ['ADD']},
  {...pizzeria, as: 'customer', prepare: addPizzas([10101]), press: [/^\+$/]},
  {...pizzeria, as: 'customer', prepare: addPizzas([10101]), press: [/^\+$/, 'ADD_NEW']},
  {...pizzeria, as: 'customer', prepare: addPizzas([10101, 10103]), press: [/^\+$/]},
  {...cleaners, press: ['ADD']},
  {open: 'productList', with: {data: {id: 218}}, tenants: [3]},
  {open: 'productList', with: {data: {id: 16, vendor: true}}, tenants: [3]},
  {open: 'productList', with: {data: {id: 31, vendor: true}}, tenants: [8]},
  {open: 'BrandProducts', with: {data: {id: 9}}, tenants: [3]},
  {open: 'celebrityDetail', with: {data: {id: 6}}, tenants: [3]},
];

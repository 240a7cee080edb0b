import {GATEWAY_ROUTES} from '@/domain/payment/gateways';
import type {Example, ExampleApi} from '@/routing/params';

const buyPlan = async (api: ExampleApi) =>
  void (await api.post('/user/subscription/purchase/family-table', {
    payment_option_id: 4,
    transaction_id: `tok_${Math.random()}`,
  }));

async function placeUnpaidOrder(api: ExampleApi, optionId: number) {
  const {data: products} = await api.get('/vendor/1?limit=12&page=1');
  const rows: {add_on?: unknown[]; variant: {id: number; sku: string}[]}[] = products.products.data;
  const {id, sku} = rows.find(product => !product.add_on?.length)!.variant[0]!;
  await api.post('/cart/add', {sku, quantity: 2, product_variant_id: id, type: 'delivery'});
  const {data: addresses} = await api.get('/addressBook');
  const {data: options} = await api.get('/payment/options/cart');
  const {data: order} = await api.post('/place/order', {
    address_id: addresses[0].id,
    payment_option_id: optionId,
  });
  return {
    selectedPayment: options.find((option: {id: number}) => option.id === optionId),
    total_payable_amount: order.payable_amount,
    payment_option_id: optionId,
    orderDetail: {id: order.id, order_number: order.order_number},
    redirectFrom: 'cart',
  };
}

const gateways = Object.entries(GATEWAY_ROUTES).map<Example>(([optionId, open]) => ({
  open,
  as: 'customer',
  tenants: [3],
  prepare: api => placeUnpaidOrder(api, Number(optionId)),
}));

export const examples: readonly Example[] = [
  {open: 'allPaymentMethod', as: 'customer', tenants: [1, 3]},
  {
    open: 'webPayment',
    with: {paymentUrl: '/pages/payment/done?status=200', paymentTitle: 'Online payment'},
    as: 'customer',
    tenants: [1],
  },
  {
    open: 'allInOnePayments',
    with: {data: {action: 'wallet', paymentUrl: '/pages/payment/done?status=1', title: 'Online payment'}},
    as: 'customer',
    tenants: [1],
  },
  {
    open: 'tipPaymentOptions',
    with: {data: {selectedTipAmount: '2.50', order_number: '1011000', order: {orderId: 11000}}},
    as: 'customer',
    tenants: [1],
  },
  {open: 'wallet', as: 'customer', tenants: [1, 3]},
  {open: 'wallet', as: 'new', tenants: [1]},
  {open: 'addMoney', as: 'customer', tenants: [1, 3]},
  {open: 'subscriptions', as: 'new', tenants: [1], press: [/Family table/]},
  {open: 'subscriptions', as: 'customer', tenants: [1, 3], prepare: buyPlan},
  {open: 'subscriptions', as: 'owner', tenants: [1]},
  ...gateways,
  {open: 'loyalty', as: 'customer', tenants: [1]},
  {open: 'sendRefferal', as: 'customer', tenants: [1]},
  {preview: 'Subscriptions', as: 'customer', tenants: [1], prepare: buyPlan},
  {preview: 'Loyalty', as: 'customer', tenants: [1]},
  {preview: 'TrackOrder', with: {paymentTitle: 'Track order'}, tenants: [1]},
];

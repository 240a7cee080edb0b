import type {Example, ExampleApi} from '@/routing/params';

const buyPlan = async (api: ExampleApi) =>
  void (await api.post('/user/subscription/purchase/family-table', {
    payment_option_id: 4,
    transaction_id: `tok_${Math.random()}`,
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
    with: {data: {action: 'wallet', paymentUrl: '/pages/payment/done?status=0', title: 'Online payment'}},
    as: 'customer',
    tenants: [1],
  },
  {
    open: 'tipPaymentOptions',
    with: {data: {selectedTipAmount: '2.50', order_number: '1011000', order_id: 11000}},
    as: 'customer',
    tenants: [1],
  },
  {open: 'wallet', as: 'customer', tenants: [1, 3]},
  {open: 'wallet', as: 'new', tenants: [1]},
  {open: 'addMoney', as: 'customer', tenants: [1, 3]},
  {open: 'subscriptions', as: 'new', tenants: [1], press: [/Family table/]},
  {open: 'subscriptions', as: 'customer', tenants: [1, 3], prepare: buyPlan},
  {open: 'subscriptions', as: 'owner', tenants: [1]},
  {open: 'loyalty', as: 'customer', tenants: [1]},
  {open: 'sendRefferal', as: 'customer', tenants: [1]},
];

import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [
  {open: 'allPaymentMethod', as: 'customer', tenants: [1, 3]},
  {
    open: 'webPayment',
    with: {paymentUrl: '/pages/payment/done?status=200', paymentTitle: 'Online payment'},
    as: 'customer',
    tenants: [1],
  },
];

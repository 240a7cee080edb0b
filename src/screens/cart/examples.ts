import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [
  {open: 'Cart', as: 'customer', tenants: [1]},
  {open: 'offers', with: {data: {vendor: {id: 1}, cartId: 1}}, as: 'customer', tenants: [1, 3]},
  {
    open: 'orderSuccess',
    with: {data: {orderDetail: {id: 1, order_number: '1500005'}}},
    as: 'customer',
    tenants: [1],
  },
];

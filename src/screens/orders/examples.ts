import type {Example} from '@/routing/params';

// The sandbox's customer starts with an active order (11040) and a delivered one (11000).
export const examples: readonly Example[] = [
  {open: 'myOrders', as: 'customer', tenants: [1, 4]},
  {open: 'myOrders', as: 'new', tenants: [1, 4]},
  {open: 'orderDetail', with: {orderId: 11040}, as: 'customer', tenants: [1]},
  {
    open: 'orderDetail',
    with: {orderId: 11000, showRating: true, orderStatus: {current_status: {id: 6, title: 'Delivered'}}},
    as: 'customer',
    tenants: [1],
  },
  {preview: 'OrderCardStatusButtons', as: 'owner', tenants: [1]},
];

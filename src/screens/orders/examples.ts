import type {Example} from '@/routing/params';

// Orders that the sandbox's customer has from the start: one is under way, one is over.
export const examples: readonly Example[] = [
  {open: 'myOrders', as: 'customer', tenants: [1, 4]},
  {open: 'myOrders', as: 'new', tenants: [1, 4]},
  {open: 'orderDetail', with: {orderId: 11040}, as: 'customer', tenants: [1]},
  {open: 'orderDetail', with: {orderId: 11000, showRating: true}, as: 'customer', tenants: [1]},
];

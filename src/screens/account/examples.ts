import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [
  {open: 'accounts', as: 'owner', tenants: [1]},
  {open: 'accounts', tenants: [1]},
  {open: 'myProfile', as: 'customer', tenants: [1, 4]},
  {open: 'settings', tenants: [1]},
];

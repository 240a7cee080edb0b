import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [
  {open: 'accounts', as: 'owner', tenants: [1, 2, 3, 4]},
  {open: 'accounts', tenants: [1, 3]},
  {open: 'myProfile', as: 'customer', tenants: [1, 2, 3, 4]},
  {open: 'myProfile', as: 'customer', tenants: [2, 3], press: ['ADDRESS']},
  {open: 'myProfile', as: 'customer', tenants: [1, 2, 3], press: ['ADDRESS', 'ADD_NEW_ADDRESS']},
  {open: 'supportChat', as: 'customer', tenants: [3]},
  {open: 'settings', tenants: [1]},
  {preview: 'AccountCardMenu', as: 'owner', tenants: [3]},
  {preview: 'AccountTaxiMenu', as: 'owner', tenants: [1]},
];

import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [
  {open: 'accounts', as: 'owner', tenants: [1, 2, 3, 4]},
  {open: 'accounts', tenants: [1, 3]},
  {open: 'myProfile', as: 'customer', tenants: [1, 2, 3, 4]},
  {open: 'myProfile', as: 'customer', tenants: [2, 3], press: ['ADDRESS']},
  {open: 'myProfile', as: 'customer', tenants: [1, 2, 3], press: ['ADDRESS', 'ADD_NEW_ADDRESS']},
  {open: 'supportChat', as: 'customer', tenants: [3]},
  {open: 'contactus', as: 'customer', tenants: [1]},
  {open: 'cmslinks', tenants: [1]},
  {open: 'weblinks', with: {id: 3, title: 'About us'}, tenants: [1]},
  {open: 'weblinks', with: {id: 4, title: 'Sell with us'}, tenants: [1]},
  {open: 'weblinks', with: {id: 5, title: 'Drive with us'}, tenants: [1]},
  {
    open: 'webViewScreen',
    tenants: [1],
    prepare: async api => ({
      url: (await api.post('/cms/page/detail', {page_id: 4})).data.terms_and_conditions,
    }),
  },
  {open: 'notification', tenants: [1]},
  {open: 'aboutus', tenants: [1]},
  {open: 'settings', tenants: [1]},
  {preview: 'AccountCardMenu', as: 'owner', tenants: [3]},
  {preview: 'AccountTaxiMenu', as: 'owner', tenants: [1]},
];

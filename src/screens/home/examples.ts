/*
 * Lists ways to open or preview the home screens, each with its tenants and any input or presses
 * it needs.
 */
import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [
  {open: 'home', tenants: [1, 2, 3, 5, 6, 7, 8, 9]},
  {open: 'home', as: 'customer', press: ['VIEW_ALL_VENDORS'], tenants: [2]},
  {
    open: 'viewAllData',
    tenants: [3],
    // The vendors are fetched before the screen opens, and `slice` keeps at most five.
    prepare: async api => ({
      data: (await api.post('/homepage', {type: 'delivery'})).data.vendors.slice(0, 5),
      type: '',
    }),
  },
  {open: 'categoryBrands', with: {data: {id: 213, name: 'Brands'}}, tenants: [1]},
  {preview: 'DashBoardTwo', tenants: [1]},
  {preview: 'DashBoardThree', tenants: [1]},
  {preview: 'DashBoardSix', tenants: [1]},
  {preview: 'DrawerNavigator', shows: 'home', as: 'customer', tenants: [1], press: ['BROWSE_MENU']},
];

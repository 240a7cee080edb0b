/*
 * Lists the vendor mode examples, most of them built by spreading a shared base and then
 * overriding keys.
 */
import type {Example} from '@/routing/params';

const owner = {as: 'owner', tenants: [1]} as const;
const stores = [
  {id: 1, name: 'Forno Pepe'},
  {id: 17, name: 'Marktkorb'},
];
/**
 * The base for the tab screens. Later keys win in a spread, so `products` and `revenue` replace
 * `shows` but keep the owner, tenants and `open`.
 */
const orders = {...owner, open: 'tabRoutesVendor', shows: 'vendorOrder'} as const;
const products = {...orders, with: {screen: 'Products'}, shows: 'vendorProduct'} as const;
const revenue = {...orders, with: {screen: 'Revenue'}, shows: 'vendorRevenue'} as const;

export const examples: readonly Example[] = [
  {...orders, tenants: [1, 3]},
  {...orders, press: ['REJECT']},
  {...owner, open: 'vendorlist', with: {selectedVendor: stores[0], allVendors: stores}},
  products,
  {...products, press: ['SHOW_AS_GRID']},
  revenue,
  {...revenue, press: [/^Yearly$/]},
  {...owner, open: 'AttachPrinter'},
  {...owner, preview: 'PendingOrdersModal'},
  {...owner, preview: 'VendorOrderCardLegacy'},
];

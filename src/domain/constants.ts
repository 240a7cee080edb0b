/** Values that the back end sends or expects, spelt exactly as it does. */
export const DomainConstants = {
  VENDOR: 'Vendor',
  PRODUCT: 'Product',
  DISPATCHER: 'Dispatcher',
  CATEGORY: 'Category',
  BRAND: 'Brand',
  CELEBRITY: 'Celebrity',
  SUBCATEGORY: 'Subcategory',
  ORDERS: 'Orders',
  PRODUCTS: 'Products',
  REVENUE: 'Revenue',
  ACTIVE: 'active',
  PAST: 'past',
  SCHEDULE: 'schedule',
  PICKUPANDDELIEVRY: 'Pickup/Delivery',
  ONDEMANDSERVICE: 'On Demand Service',
  LAUNDRY: 'Laundry',
} as const;

import type {Vendor} from './catalogue';

/** Returns a vendor's dine-in tables. Numbers deliberately differ from ids, as on a real back end. */
export const dineInTables = (vendor: Vendor) =>
  [
    {area: 'Window', seats: 2},
    {area: 'Window', seats: 2},
    {area: 'Parlour', seats: 4},
    {area: 'Parlour', seats: 6},
    {area: 'Garden', seats: 4},
  ]
    .slice(0, vendor.id % 2 ? 5 : 3)
    .map(({area, seats}, i) => ({
      id: vendor.id * 100 + 50 + i,
      category: {title: area},
      table_number: i + 1,
      seating_number: seats,
    }));

import {Strings} from '@/languages/strings';
import {getParameterByName} from '@/utils/text';
import type {CartDetail, DineInTable} from './records';
import {readTableLink} from './tableLink';

export type TableChoice = DineInTable & {vendorId: number; label: string};

/** Returns the vendor's tables with their display labels. */
export function tableChoices({vendor_details}: Pick<CartDetail, 'vendor_details'>): TableChoice[] {
  const {vendor_tables: tables, vendor_address: vendor} = vendor_details ?? {};
  if (!vendor || !tables) return [];
  return tables.map(table => ({
    ...table,
    vendorId: vendor.id,
    label: [
      `${Strings.CATEGORY}: ${table.category?.title ?? ''}`,
      `${Strings.TABLE}: ${table.table_number ?? 0}`,
      `${Strings.SEAT_CAPACITY}: ${table.seating_number ?? 0}`,
    ].join(' | '),
  }));
}

/**
 * Returns the table named by a scanned QR link, if the cart is from that vendor. Links carry the table's number,
 * not its id.
 */
export function scannedTable(cart: CartDetail, link: string): TableChoice | undefined {
  const vendorId = readTableLink(link)?.vendorId;
  if (!cart.products?.some(group => String(group.vendor_id) === vendorId)) return undefined;
  const number = getParameterByName('table', link);
  return tableChoices(cart).find(table => String(table.table_number) === number);
}

/**
 * How a design selects a table for the user. `scanned`: the one whose QR code opened the app. `scannedOrFirst`: also
 * the first, as long as the user has selected none of this vendor's.
 */
export type DefaultTable = 'none' | 'scanned' | 'scannedOrFirst';

/** Returns the table that has to be sent after a cart load, if any. */
export function tableToSend(
  cart: CartDetail,
  rule: DefaultTable,
  {link, selectedId, previousId}: {link: unknown; selectedId?: number; previousId?: number},
): TableChoice | undefined {
  if (rule === 'none') return undefined;
  const scanned = typeof link === 'string' ? scannedTable(cart, link) : undefined;
  if (scanned || rule === 'scanned') return scanned;
  const tables = tableChoices(cart);
  if (tables.some(table => table.id === selectedId)) return undefined;
  return tables.find(table => table.id === previousId) ?? tables[0];
}

import {parseJson, getQueryString} from '@/utils/text';

/** The link in a table's QR code: `scheme://host/path?id=12&name=Pizza%20Place&table=4`. */
type TableDeepLink = {vendorId: string; vendorName: string; table: unknown};

const decoded = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
};

/**
 * Vendor id and name are read by position, whatever their keys; `table` must come last. Returns undefined for
 * other deep links, such as sign-in redirects and campaigns.
 */
export function readTableLink(url: string): TableDeepLink | undefined {
  const pairs = getQueryString(url).split('&');
  if (pairs.length < 3 || !pairs.at(-1)?.startsWith('table=')) return undefined;
  const values = pairs.map(pair => decoded(pair.slice(pair.indexOf('=') + 1)));
  const [vendorId, vendorName] = values;
  const table = values.at(-1);
  if (!vendorId || !vendorName || !table) return undefined;
  return {vendorId, vendorName, table: parseJson(table) ?? table}; // a number, or a name such as "A4"
}

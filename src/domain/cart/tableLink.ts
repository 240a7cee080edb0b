import {getUrlRoutes, parseJson, queryOf} from '@/utils/text';

/** What the code on a restaurant table says: `scheme://host/path?id=12&name=Pizza%20Place&table=4`. */
export type TableDeepLink = {vendorId: string; vendorName: string; table: unknown};

const decoded = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
};

/**
 * The first two values count by their place, whatever their names are; the table comes last. Nothing for any other
 * link: sign-in pages and advertisements lead to the app too.
 */
export function readTableLink(url: string): TableDeepLink | undefined {
  if (getUrlRoutes(url, 1) === 'vendor') return undefined;
  const pairs = queryOf(url).split('&');
  if (pairs.length < 3 || !pairs.at(-1)?.startsWith('table=')) return undefined;
  const values = pairs.map(pair => decoded(pair.slice(pair.indexOf('=') + 1)));
  const [vendorId, vendorName] = values;
  const table = parseJson(values.at(-1));
  if (!vendorId || !vendorName || table === null) return undefined;
  return {vendorId, vendorName, table};
}

const NAMED: Record<string, string | undefined> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: ' ',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  bull: '•',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  laquo: '«',
  raquo: '»',
  euro: '€',
  pound: '£',
  copy: '©',
  reg: '®',
  trade: '™',
  deg: '°',
  frac12: '½',
  times: '×',
  middot: '·',
};

const decode = (entity: string, name: string) => {
  if (!name.startsWith('#')) return NAMED[name] ?? entity;
  const code = /^#x/i.test(name) ? parseInt(name.slice(2), 16) : Number(name.slice(1));
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
};

/** What a text in HTML says, on one line: for rows of a list, where drawing it would cost too much. */
export const plainText = (html: string | null | undefined): string =>
  (html ?? '')
    .replace(/<(script|style)\b[\s\S]*?<\/\1\s*>|<!--[\s\S]*?-->/gi, '')
    .replace(/<\/?(b|strong|i|em|u|a|span|font|small|sup|sub)\b[^>]*>/gi, '')
    .replace(/<\/?[a-z!][^>]*>/gi, ' ')
    .replace(/&(#?\w+);/g, decode)
    .replace(/\s+/g, ' ')
    .trim();

/** Pages and descriptions are written by tenants and shops: what is not here does not reach the screen. */
const ALLOWED = new Set(
  (
    'html body div p span br hr h1 h2 h3 h4 h5 h6 b strong i em u s strike del ins mark small big sub sup font center ' +
    'a img figure figcaption blockquote q cite code pre kbd abbr time address ul ol li dl dt dd ' +
    'table caption thead tbody tfoot tr th td section article header footer main aside details summary'
  ).split(' '),
);

export const isAllowedElement = (name: string, attributes: Record<string, string | undefined> = {}) =>
  ALLOWED.has(name) && (name !== 'img' || /^https?:\/\//i.test(attributes.src ?? ''));

export const isAllowedLink = (address: string) => /^(https?:\/\/|mailto:|tel:)/i.test(address);

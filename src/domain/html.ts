const NAMED_ENTITIES: Record<string, string | undefined> = {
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

const decodeEntity = (entity: string, name: string) => {
  if (!name.startsWith('#')) return NAMED_ENTITIES[name] ?? entity;
  const code = /^#x/i.test(name) ? parseInt(name.slice(2), 16) : Number(name.slice(1));
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
};

/** Converts HTML to one line of plain text, for list rows, where rendering HTML would be too slow. */
export const plainText = (html: string | null | undefined): string =>
  (html ?? '')
    .replace(/<(script|style)\b[\s\S]*?<\/\1\s*>|<!--[\s\S]*?-->/gi, '')
    .replace(/<\/?(b|strong|i|em|u|a|span|font|small|sup|sub)\b[^>]*>/gi, '')
    .replace(/<\/?[a-z!][^>]*>/gi, ' ')
    .replace(/&(#?\w+);/g, decodeEntity)
    .replace(/\s+/g, ' ')
    .trim();

export const isWebUrl = (url: string) => /^https?:\/\//i.test(url);

/** Tenants and vendors write the HTML of pages and descriptions, so only these elements are rendered. */
const ALLOWED_ELEMENTS = new Set(
  (
    'html body div p span br hr h1 h2 h3 h4 h5 h6 b strong i em u s strike del ins mark small big sub sup font center ' +
    'a img figure figcaption blockquote q cite code pre kbd abbr time address ul ol li dl dt dd ' +
    'table caption thead tbody tfoot tr th td section article header footer main aside details summary'
  ).split(' '),
);

export const isAllowedElement = (name: string, attributes: Record<string, string | undefined> = {}) =>
  ALLOWED_ELEMENTS.has(name) && (name !== 'img' || isWebUrl(attributes.src ?? ''));

export const isAllowedLink = (url: string) => /^(https?:\/\/|mailto:|tel:)/i.test(url);

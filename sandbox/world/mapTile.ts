/*
 * Draws one square of the town's map as SVG text. Streets, water, woods, parks and houses are laid
 * out once in blocks, when the module loads, and kept as points on earth. Each call projects them
 * to pixels of the wanted square, drops what lies well outside and lets the size of a block decide
 * how much detail is shown. Neighbouring squares start from the same points, so lines and names
 * meet at their edges.
 */
import {ACROSS, ALONG, BRIDGES, CITY, onEarth, REACH, RIVER, straight, type Point} from './city';

/** One square of the town's map, 256 pixels wide, as the usual web maps count them. */
export function mapTile(zoom: number, column: number, row: number): string {
  // Width of the whole world in pixels, doubled by each zoom level: 256 at zoom 0, 8,388,608 at
  // zoom 15.
  const size = 256 * 2 ** zoom;
  // Web Mercator: longitude runs evenly, latitude through a logarithm. Taking off the squares
  // before this one makes its own corner 0, 0; points outside get values below 0 or above 256.
  const at = ({latitude, longitude}: Point): [number, number] => {
    const sine = Math.sin((latitude * Math.PI) / 180);
    return [
      (0.5 + longitude / 360) * size - column * 256,
      (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * size - row * 256,
    ];
  };
  // A block is about 230 metres; everything is drawn in shares of it.
  const [[x0, y0], [x1, y1]] = [at(onEarth(0, 0)), at(onEarth(1, 0))];
  // In pixels, about 71 at zoom 15 and twice that at 16. So zoom 15 has parks, streets and the
  // names of main streets, while houses and the other names begin at 16.
  const block = Math.hypot(x1 - x0, y1 - y0);

  const line = (points: readonly Point[]): string | undefined => {
    const pixels = points.map(at);
    const [xs, ys] = [pixels.map(p => p[0]), pixels.map(p => p[1])];
    // Edges reach beyond their points. The widest, from `soft`, adds 0.7 of a block on each side,
    // and without the margin it would be cut off where a shape lies just outside the square.
    const margin = block + 20;
    if (
      Math.max(...xs) < -margin ||
      Math.min(...xs) > 256 + margin ||
      Math.max(...ys) < -margin ||
      Math.min(...ys) > 256 + margin
    )
      return undefined;
    return pixels.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L');
  };
  const draw = (points: readonly Point[], look: string) => {
    const path = line(points);
    return path ? `<path d="M${path}" ${look}/>` : '';
  };
  const stroke = (colour: string, width: number) =>
    `fill="none" stroke="${colour}" stroke-width="${width.toFixed(1)}" stroke-linecap="round" stroke-linejoin="round"`;

  // The order is the stacking, from back to front. Streets are painted twice, first in grey and
  // 1.5 pixels wider, then in their colour; as every grey line comes before the first coloured
  // one, crossings stay open. The river covers the ground before the bridges are laid over it.
  const parts = [
    ...WOODS.map(wood => draw(wood, soft('#d3e6c4', block))),
    draw(LAKE, soft('#a9d3ee', block)),
    ...(block > 30 ? PARKS.map(park => draw(park, 'fill="#c7e5b4"')) : []),
    ...(block > 90
      ? HOUSES.map(house => draw(house, 'fill="#e3e0d8" stroke="#d8d4ca" stroke-width="0.6"'))
      : []),
    ...(block > 8
      ? STREETS.map(street => draw(street.way, stroke('#d5d2ca', block * street.width + 1.5)))
      : []),
    draw(WATER, stroke('#a9d3ee', Math.max(2, block * 0.42))),
    ...(block > 8 ? CROSSINGS.map(way => draw(way, stroke('#d5d2ca', block * 0.1 + 1.5))) : []),
    ...(block > 8
      ? STREETS.map(street =>
          draw(street.way, stroke(street.main ? '#ffe9ae' : '#ffffff', block * street.width)),
        )
      : []),
    ...(block > 8 ? CROSSINGS.map(way => draw(way, stroke('#ffffff', block * 0.1))) : []),
    ...STREETS.flatMap((street, i) =>
      block > 110 || (block > 55 && street.main) ? names(street, i, line, block) : [],
    ),
    block <= 60 ? cityName(at(onEarth(0, 0))) : '',
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 256 256"><rect width="256" height="256" fill="#f2f0ea"/>${parts.join('')}</svg>`;
}

/** Corners of woods and shores are rounded by a wide edge. */
const soft = (colour: string, block: number) =>
  `fill="${colour}" stroke="${colour}" stroke-width="${(block * 1.4).toFixed(1)}" stroke-linejoin="round" stroke-linecap="round"`;

/**
 * `width` is a share of a block, and `way` holds three points for each block, which `names` counts
 * on.
 */
type Street = {name: string; way: Point[]; width: number; main: boolean};

const MAIN = ['Bahnhofstrasse', 'Seestrasse', 'Sonnenquai', 'Domstrasse', 'Hafenstrasse', 'Parkring'];
const street = (name: string, way: Point[]): Street => ({
  name,
  way,
  main: MAIN.includes(name),
  width: MAIN.includes(name) ? 0.11 : 0.07,
});

/** Streets that no bridge continues end at the quays. */
const STREETS: readonly Street[] = [
  ...ALONG.map((name, i) =>
    street(name, straight({along: -REACH, across: i - REACH}, {along: REACH, across: i - REACH})),
  ),
  ...ACROSS.flatMap((name, i) => [
    street(name, straight({along: i - REACH, across: -REACH}, {along: i - REACH, across: RIVER - 0.5})),
    street(name, straight({along: i - REACH, across: RIVER + 0.5}, {along: i - REACH, across: REACH})),
  ]),
];
/**
 * Just the piece from quay to quay, across 0 to 1. It is kept apart from the streets because it
 * must be painted after the water.
 */
const CROSSINGS = BRIDGES.map(along => straight({along, across: RIVER - 0.5}, {along, across: RIVER + 0.5}));

const points = (places: readonly [number, number][]) =>
  places.map(([along, across]) => onEarth(along, across));
/**
 * The first corner is repeated at the end, since the edge drawn along the path would otherwise
 * lack its last side.
 */
const shape = (corners: readonly [number, number][]) => points([...corners, corners[0]!]);
const box = (along: number, across: number, wide: number, high: number) =>
  shape([
    [along, across],
    [along + wide, across],
    [along + wide, across + high],
    [along, across + high],
  ]);

/**
 * The wide edge brings the shore 0.7 of a block nearer: the corner at across -9.3 reaches about
 * -8.6, still short of the southernmost street at -8.
 */
const LAKE = shape([
  [1, -9.8],
  [4, -9.4],
  [8, -9.3],
  [10, -9],
  [13, -9.6],
  [16, -14],
  [14, -22],
  [7, -26],
  [3, -22],
  [0, -13],
]);
/**
 * A line and not an area; its breadth comes from the stroke. In town it goes through `straight` to
 * bend as the quays do, and its last point lies inside the lake, so that no gap shows at the
 * mouth.
 */
const WATER = [
  ...points([
    [-60, 14],
    [-40, 5],
    [-28, 4],
    [-20, 2],
    [-14, 0.9],
  ]),
  ...straight({along: -10, across: RIVER}, {along: 9, across: RIVER}),
  ...points([
    [10.2, -0.4],
    [10.8, -3],
    [10.4, -6],
    [10.6, -9.5],
  ]),
];
const WOODS = [
  shape([
    [-9, 10],
    [-4, 9.7],
    [2, 10.2],
    [7, 9.8],
    [10, 11],
    [9, 15],
    [0, 17],
    [-10, 14],
  ]),
  shape([
    [-9, -3],
    [-10, -8],
    [-12, -9],
    [-15, -5],
    [-13, -2],
  ]),
  shape([
    [9.6, 3],
    [12, 1.5],
    [15, 4],
    [13, 8],
    [10, 7],
  ]),
];

/**
 * Each pair is the corner of a block with the lowest numbers: [1, 2] covers along 1 to 2 and
 * across 2 to 3. Blocks listed here get no houses.
 */
const PARK_BLOCKS: readonly (readonly [along: number, across: number])[] = [
  [1, 2],
  [2, 2],
  [-6, -3],
  [-2, -5],
  [5, -8],
  [6, -8],
  [4, 5],
  [-5, 4],
  [-4, 4],
  [7, 1],
];
const PARKS = PARK_BLOCKS.map(([along, across]) => box(along + 0.06, across + 0.06, 0.88, 0.88));

/** Four to nine houses stand in each block, leaving a yard between them. */
const HOUSES = Array.from(
  {length: 4 * REACH ** 2},
  (_, i) => [(i % (2 * REACH)) - REACH, Math.floor(i / (2 * REACH)) - REACH] as const,
)
  .filter(
    ([along, across]) =>
      across !== Math.floor(RIVER) && !PARK_BLOCKS.some(park => park[0] === along && park[1] === across),
  )
  .flatMap(([along, across]) => {
    const columns = 2 + ((along * 7 + across * 3 + 64) % 2);
    const wide = 0.8 / columns;
    // The first `columns` houses form the row from 0.1 to 0.42, the others the row from 0.58 to
    // 0.9; the yard is the 0.16 between them.
    return Array.from({length: columns * 2}, (_, i) =>
      box(along + 0.1 + (i % columns) * wide, across + (i < columns ? 0.1 : 0.58), wide - 0.04, 0.32),
    );
  });

/** Names repeat along their street, and run on over the edges of squares. */
function names(
  {name, way}: Street,
  index: number,
  line: (points: readonly Point[]) => string | undefined,
  block: number,
): string[] {
  const size = Math.min(14, 9 + block / 90);
  const apart = block > 110 ? 6 : 15;
  // A street of 16 blocks has 49 points. With names 6 points apart that makes floor(44 / 6) + 1 =
  // 8 pieces, the last starting at point 42.
  return Array.from({length: Math.floor((way.length - 5) / apart) + 1}, (_, i) => {
    const piece = way.slice(i * apart, i * apart + 6);
    // Text follows the direction of its path, so a piece that runs from east to west is turned
    // round to keep the name upright.
    const path = line(piece[0]!.longitude < piece.at(-1)!.longitude ? piece : [...piece].reverse());
    if (!path) return '';
    // The index is needed because a street across the river is two entries with the same name.
    const id = `n${index}-${i}`;
    return (
      `<path id="${id}" d="M${path}" fill="none"/><text font-family="system-ui,sans-serif" font-size="${size.toFixed(1)}" fill="#6d6a63" stroke="#fff" ` +
      `stroke-width="2.5" paint-order="stroke" dy="${(size * 0.35).toFixed(1)}"><textPath href="#${id}" startOffset="50%" text-anchor="middle">${name}</textPath></text>`
    );
  });
}

/**
 * The name is centred on its point, so it is also drawn when that point lies a little outside; the
 * neighbouring square shows the rest.
 */
const cityName = ([x, y]: [number, number]) =>
  Math.abs(x - 128) > 220 || Math.abs(y - 128) > 150
    ? ''
    : `<text x="${x.toFixed(1)}" y="${y.toFixed(1)}" text-anchor="middle" font-family="system-ui,sans-serif" font-size="15" font-weight="600" fill="#44413b" stroke="#fff" stroke-width="3" paint-order="stroke">${CITY}</text>`;

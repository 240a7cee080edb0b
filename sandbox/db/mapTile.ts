/*
 * Draws the city as SVG map tiles from the same street grid that places and routes use. Streets,
 * water, woods, parks and houses become geographic points once, when the module loads; `mapTile`
 * then projects them to pixels, drops shapes far outside the tile and chooses the detail by the
 * size of a block. The helper constants `street`, `points`, `polygon` and `box` must stay above
 * the geometry that calls them during loading.
 */
import {
  STREETS_ACROSS,
  STREETS_ALONG,
  BRIDGES,
  CITY,
  gridToPoint,
  GRID_RADIUS,
  RIVER,
  gridLine,
  type Point,
} from './city';

/** The app centres a map here when it has no position. Tiles of that region repeat the city, so they aren't blank. */
const FALLBACK_CENTRE: Point = {latitude: 30.7191, longitude: 76.8107};

/**
 * Subtracts the grid origin rather than `CENTRE`, because the distortion moves the origin about a
 * quarter of a block away from it.
 */
function nearFallbackCentre({latitude, longitude}: Point): Point {
  const centre = gridToPoint(0, 0);
  return {
    latitude: latitude - centre.latitude + FALLBACK_CENTRE.latitude,
    longitude: longitude - centre.longitude + FALLBACK_CENTRE.longitude,
  };
}

/** Renders one 256 × 256 px SVG tile of the city map, in Web Mercator tile coordinates. */
export function mapTile(zoom: number, column: number, row: number): string {
  const size = 256 * 2 ** zoom;
  // The longitude of the tile's left edge. Column 11 at zoom 4 starts at 67.5, less than 10
  // degrees from the fallback centre, so it shows the repeated city.
  const tileLongitude = (column / 2 ** zoom - 0.5) * 360;
  const isFallbackRegion = Math.abs(tileLongitude - FALLBACK_CENTRE.longitude) < 10;
  const toPixels = (point: Point): [number, number] => {
    const {latitude, longitude} = isFallbackRegion ? nearFallbackCentre(point) : point;
    const sine = Math.sin((latitude * Math.PI) / 180);
    // Pixels count from the tile's top left corner. Latitude is subtracted because rows grow
    // southwards.
    return [
      (0.5 + longitude / 360) * size - column * 256,
      (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * size - row * 256,
    ];
  };
  // The size of a block (about 230 m) in pixels. All other sizes are relative to it.
  const [[x0, y0], [x1, y1]] = [toPixels(gridToPoint(0, 0)), toPixels(gridToPoint(1, 0))];
  const block = Math.hypot(x1 - x0, y1 - y0);

  const toPathData = (points: readonly Point[]): string | undefined => {
    const pixels = points.map(toPixels);
    const [xs, ys] = [pixels.map(p => p[0]), pixels.map(p => p[1])];
    // Strokes reach beyond their points, for woods and the lake by 0.7 of a block, so a shape just
    // outside may still show. Without the margin it would be cut off at the tile edge.
    const margin = block + 20;
    if (
      Math.max(...xs) < -margin ||
      Math.min(...xs) > 256 + margin ||
      Math.max(...ys) < -margin ||
      Math.min(...ys) > 256 + margin
    )
      return undefined;
    // `renderPath` and `streetLabels` add the leading M, giving data such as `M1.0 2.0L3.0 4.0`.
    return pixels.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L');
  };
  const renderPath = (points: readonly Point[], attributes: string) => {
    const data = toPathData(points);
    return data ? `<path d="M${data}" ${attributes}/>` : '';
  };
  const stroke = (colour: string, width: number) =>
    `fill="none" stroke="${colour}" stroke-width="${width.toFixed(1)}" stroke-linecap="round" stroke-linejoin="round"`;

  // Later layers cover earlier ones. All grey street outlines come before the white and yellow
  // fills, so junctions stay open, and bridges follow the river they cross. A block is about 9 px
  // at zoom 12, 36 at zoom 14 and 142 at zoom 16, so streets appear from 12, parks from 14 and
  // houses from 16.
  const layers = [
    ...WOODS.map(wood => renderPath(wood, roundedFill('#d3e6c4', block))),
    renderPath(LAKE, roundedFill('#a9d3ee', block)),
    ...(block > 30 ? PARKS.map(park => renderPath(park, 'fill="#c7e5b4"')) : []),
    ...(block > 90
      ? HOUSES.map(house => renderPath(house, 'fill="#e3e0d8" stroke="#d8d4ca" stroke-width="0.6"'))
      : []),
    ...(block > 8
      ? STREETS.map(street => renderPath(street.path, stroke('#d5d2ca', block * street.width + 1.5)))
      : []),
    renderPath(RIVER_PATH, stroke('#a9d3ee', Math.max(2, block * 0.42))),
    ...(block > 8 ? BRIDGE_PATHS.map(path => renderPath(path, stroke('#d5d2ca', block * 0.1 + 1.5))) : []),
    ...(block > 8
      ? STREETS.map(street =>
          renderPath(street.path, stroke(street.main ? '#ffe9ae' : '#ffffff', block * street.width)),
        )
      : []),
    ...(block > 8 ? BRIDGE_PATHS.map(path => renderPath(path, stroke('#ffffff', block * 0.1))) : []),
    ...STREETS.flatMap((street, i) =>
      block > 110 || (block > 55 && street.main) ? streetLabels(street, i, toPathData, block) : [],
    ),
    block <= 60 ? cityLabel(toPixels(gridToPoint(0, 0))) : '',
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 256 256"><rect width="256" height="256" fill="#f2f0ea"/>${layers.join('')}</svg>`;
}

/** A wide stroke rounds the corners of woods and shores. */
const roundedFill = (colour: string, block: number) =>
  `fill="${colour}" stroke="${colour}" stroke-width="${(block * 1.4).toFixed(1)}" stroke-linejoin="round" stroke-linecap="round"`;

/**
 * `width` is a fraction of a block, so streets scale with the zoom.
 */
type Street = {name: string; path: Point[]; width: number; main: boolean};

const MAIN_STREETS = ['Bahnhofstrasse', 'Seestrasse', 'Sonnenquai', 'Domstrasse', 'Hafenstrasse', 'Parkring'];
const street = (name: string, path: Point[]): Street => ({
  name,
  path,
  main: MAIN_STREETS.includes(name),
  width: MAIN_STREETS.includes(name) ? 0.11 : 0.07,
});

/** Cross streets stop at the river; `BRIDGE_PATHS` connects some of them. */
const STREETS: readonly Street[] = [
  ...STREETS_ALONG.map((name, i) =>
    street(
      name,
      gridLine({along: -GRID_RADIUS, across: i - GRID_RADIUS}, {along: GRID_RADIUS, across: i - GRID_RADIUS}),
    ),
  ),
  ...STREETS_ACROSS.flatMap((name, i) => [
    street(
      name,
      gridLine({along: i - GRID_RADIUS, across: -GRID_RADIUS}, {along: i - GRID_RADIUS, across: RIVER - 0.5}),
    ),
    street(
      name,
      gridLine({along: i - GRID_RADIUS, across: RIVER + 0.5}, {along: i - GRID_RADIUS, across: GRID_RADIUS}),
    ),
  ]),
];
/**
 * Spans `across` 0 to 1, exactly the gap that the cross streets leave at the river.
 */
const BRIDGE_PATHS = BRIDGES.map(along =>
  gridLine({along, across: RIVER - 0.5}, {along, across: RIVER + 0.5}),
);

const points = (places: readonly [number, number][]) =>
  places.map(([along, across]) => gridToPoint(along, across));
/**
 * Repeats the first corner, because the path data has no closing command and an outline would lack
 * its last side.
 */
const polygon = (corners: readonly [number, number][]) => points([...corners, corners[0]!]);
const box = (along: number, across: number, width: number, height: number) =>
  polygon([
    [along, across],
    [along + width, across],
    [along + width, across + height],
    [along, across + height],
  ]);

const LAKE = polygon([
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
 * The part through the city follows a grid line, so it curves in step with the quays on both
 * sides.
 */
const RIVER_PATH = [
  ...points([
    [-60, 14],
    [-40, 5],
    [-28, 4],
    [-20, 2],
    [-14, 0.9],
  ]),
  ...gridLine({along: -10, across: RIVER}, {along: 9, across: RIVER}),
  ...points([
    [10.2, -0.4],
    [10.8, -3],
    [10.4, -6],
    [10.6, -9.5],
  ]),
];
const WOODS = [
  polygon([
    [-9, 10],
    [-4, 9.7],
    [2, 10.2],
    [7, 9.8],
    [10, 11],
    [9, 15],
    [0, 17],
    [-10, 14],
  ]),
  polygon([
    [-9, -3],
    [-10, -8],
    [-12, -9],
    [-15, -5],
    [-13, -2],
  ]),
  polygon([
    [9.6, 3],
    [12, 1.5],
    [15, 4],
    [13, 8],
    [10, 7],
  ]),
];

/**
 * Each pair is a block's lowest corner: [1, 2] covers `along` 1 to 2 and `across` 2 to 3. `HOUSES`
 * leaves these blocks empty.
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
/**
 * The inset of 0.06 on each side leaves room for the streets around the park.
 */
const PARKS = PARK_BLOCKS.map(([along, across]) => box(along + 0.06, across + 0.06, 0.88, 0.88));

/** Each block has two rows of two or three houses, with a yard between the rows. */
const HOUSES = Array.from(
  {length: 4 * GRID_RADIUS ** 2},
  (_, i) => [(i % (2 * GRID_RADIUS)) - GRID_RADIUS, Math.floor(i / (2 * GRID_RADIUS)) - GRID_RADIUS] as const,
)
  .filter(
    ([along, across]) =>
      across !== Math.floor(RIVER) && !PARK_BLOCKS.some(park => park[0] === along && park[1] === across),
  )
  .flatMap(([along, across]) => {
    const columns = 2 + ((along * 7 + across * 3 + 64) % 2);
    // The columns share 0.8 of the block, leaving 0.1 free at either side. Two columns are 0.4
    // wide each: 0.36 for the house and 0.04 for the gap.
    const width = 0.8 / columns;
    // The first `columns` boxes form the row from 0.1 to 0.42, the others the row from 0.58 to
    // 0.9.
    return Array.from({length: columns * 2}, (_, i) =>
      box(along + 0.1 + (i % columns) * width, across + (i < columns ? 0.1 : 0.58), width - 0.04, 0.32),
    );
  });

/** Renders a street's name repeatedly along its path. Labels continue across tile edges. */
function streetLabels(
  {name, path}: Street,
  index: number,
  toPathData: (points: readonly Point[]) => string | undefined,
  block: number,
): string[] {
  const size = Math.min(14, 9 + block / 90);
  // Counted in path points, of which `gridLine` makes three per block, so names repeat every two
  // or every five blocks.
  const spacing = block > 110 ? 6 : 15;
  return Array.from({length: Math.floor((path.length - 5) / spacing) + 1}, (_, i) => {
    const segment = path.slice(i * spacing, i * spacing + 6);
    // Text follows the direction of its path, so a segment running west is reversed to keep the
    // name from standing upside down.
    const data = toPathData(
      segment[0]!.longitude < segment.at(-1)!.longitude ? segment : [...segment].reverse(),
    );
    if (!data) return '';
    // Includes the street's index because both halves of a cross street have the same name, and
    // each `textPath` needs an id of its own.
    const id = `n${index}-${i}`;
    return (
      `<path id="${id}" d="M${data}" fill="none"/><text font-family="system-ui,sans-serif" font-size="${size.toFixed(1)}" fill="#6d6a63" stroke="#fff" ` +
      `stroke-width="2.5" paint-order="stroke" dy="${(size * 0.35).toFixed(1)}"><textPath href="#${id}" startOffset="50%" text-anchor="middle">${name}</textPath></text>`
    );
  });
}

/**
 * Measured from the tile's middle, so the label is also drawn when its anchor lies up to 92 px
 * beside the tile or 22 px above or below it. Neighbouring tiles can then each show their piece of
 * the name.
 */
const cityLabel = ([x, y]: [number, number]) =>
  Math.abs(x - 128) > 220 || Math.abs(y - 128) > 150
    ? ''
    : `<text x="${x.toFixed(1)}" y="${y.toFixed(1)}" text-anchor="middle" font-family="system-ui,sans-serif" font-size="15" font-weight="600" fill="#44413b" stroke="#fff" stroke-width="3" paint-order="stroke">${CITY}</text>`;

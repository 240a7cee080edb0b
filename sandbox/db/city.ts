/**
 * Limmatstadt is the sandbox's fictional city: a street grid, slightly distorted to look natural. Grid
 * coordinates are (along, across) the river, in blocks; whole numbers are intersections. A path that changes
 * one coordinate at a time stays on the streets shown on the map.
 */
export type Point = {latitude: number; longitude: number};

export type Place = Point & {
  street: string;
  house: number;
  district: string;
  postcode: string;
  city: string;
  country: string;
  /** The whole address on one line. */
  address: string;
};

export const CENTRE: Point = {latitude: 47.3769, longitude: 8.5417};
export const CITY = 'Limmatstadt';
const COUNTRY = 'Switzerland';

/** Half the city's width, in blocks. */
export const GRID_RADIUS = 8;
const BLOCK_METRES = 230;
const ROTATION_RADIANS = 0.35;
const METRES_PER_DEGREE = 111_320;
const HOUSES_PER_BLOCK = 20;

/** Streets along the river, from south to north; the river runs between the two quays. */
export const STREETS_ALONG = [
  'Seestrasse',
  'Rebbergstrasse',
  'Kastanienallee',
  'Gerbergasse',
  'Lindenstrasse',
  'Marktgasse',
  'Münstergasse',
  'Schifflände',
  'Mühlequai',
  'Sonnenquai',
  'Bahnhofstrasse',
  'Brunnengasse',
  'Sternenstrasse',
  'Universitätsstrasse',
  'Gartenstrasse',
  'Hochstrasse',
  'Waldrandweg',
] as const;

/** Streets that cross the river, from west to east. */
export const STREETS_ACROSS = [
  'Hafenstrasse',
  'Werftweg',
  'Industriestrasse',
  'Färberstrasse',
  'Zollstrasse',
  'Kornhausgasse',
  'Apothekergasse',
  'Rathausgasse',
  'Domstrasse',
  'Glockengasse',
  'Theaterstrasse',
  'Rosenweg',
  'Bäckerstrasse',
  'Schulhausstrasse',
  'Birkenweg',
  'Ahornweg',
  'Parkring',
] as const;

export const STREETS: readonly string[] = [...STREETS_ALONG, ...STREETS_ACROSS];

const DISTRICTS = {
  south: [
    ['Harbour', '8041'],
    ['Old Town', '8001'],
    ['Lakeside', '8008'],
  ],
  north: [
    ['Mill Quarter', '8005'],
    ['Station Quarter', '8002'],
    ['University Hill', '8006'],
  ],
} as const;

/** Converts grid coordinates to latitude and longitude. */
export function gridToPoint(along: number, across: number): Point {
  const x = along + 0.35 * Math.sin(across / 3.1);
  const y = across + 0.3 * Math.sin(along / 2.7 + 1);
  const east = BLOCK_METRES * (x * Math.cos(ROTATION_RADIANS) - y * Math.sin(ROTATION_RADIANS));
  const north = BLOCK_METRES * (x * Math.sin(ROTATION_RADIANS) + y * Math.cos(ROTATION_RADIANS));
  return {
    latitude: CENTRE.latitude + north / METRES_PER_DEGREE,
    longitude: CENTRE.longitude + east / METRES_PER_DEGREE_EAST,
  };
}

const METRES_PER_DEGREE_EAST = METRES_PER_DEGREE * Math.cos((CENTRE.latitude * Math.PI) / 180);

/** The inverse of `gridToPoint`. */
function pointToGrid({latitude, longitude}: Point): {along: number; across: number} {
  const east = ((longitude - CENTRE.longitude) * METRES_PER_DEGREE_EAST) / BLOCK_METRES;
  const north = ((latitude - CENTRE.latitude) * METRES_PER_DEGREE) / BLOCK_METRES;
  const x = east * Math.cos(ROTATION_RADIANS) + north * Math.sin(ROTATION_RADIANS);
  const y = north * Math.cos(ROTATION_RADIANS) - east * Math.sin(ROTATION_RADIANS);
  let along = x;
  let across = y;
  // Fixed-point iteration. The distortion is small, so it converges quickly.
  for (let i = 0; i < 8; i++) {
    along = x - 0.35 * Math.sin(across / 3.1);
    across = y - 0.3 * Math.sin(along / 2.7 + 1);
  }
  return {along, across};
}

/** Returns the place for a street and house number (1 to 320). Throws if the street is unknown. */
export function placeAt(street: string, house: number): Place {
  const along = (STREETS_ALONG as readonly string[]).indexOf(street);
  const streetIndex = along >= 0 ? along : (STREETS_ACROSS as readonly string[]).indexOf(street);
  if (streetIndex < 0) throw new Error(`Limmatstadt has no ${street}`);
  const position = house / HOUSES_PER_BLOCK - GRID_RADIUS;
  const offset = streetIndex - GRID_RADIUS + (house % 2 ? 0.06 : -0.06);
  return along >= 0 ? place(street, house, position, offset) : place(street, house, offset, position);
}

export function nearestPlace(point: Point): Place {
  const {along, across} = pointToGrid(point);
  const isOnAlongStreet = Math.abs(across - Math.round(across)) <= Math.abs(along - Math.round(along));
  const [streetIndex, position] = isOnAlongStreet ? [across, along] : [along, across];
  const street = (isOnAlongStreet ? STREETS_ALONG : STREETS_ACROSS)[
    clamp(Math.round(streetIndex) + GRID_RADIUS, 0, 2 * GRID_RADIUS)
  ]!;
  const house = Math.round((position + GRID_RADIUS) * HOUSES_PER_BLOCK);
  return placeAt(street, clamp(house, 1, 2 * GRID_RADIUS * HOUSES_PER_BLOCK));
}

/** Moves a place to the next town. It has the same streets, so only the town's name tells the two addresses apart. */
export const inOberwald = <Moved extends Place>(place: Moved): Moved => ({
  ...place,
  latitude: place.latitude - 0.08,
  longitude: place.longitude + 0.32,
  district: 'Oberwald',
  postcode: '8499',
  city: 'Oberwald',
  address: `${place.street} ${place.house}, 8499 Oberwald, ${COUNTRY}`,
});

const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

function place(street: string, house: number, along: number, across: number): Place {
  const row = across < 0.5 ? DISTRICTS.south : DISTRICTS.north;
  const [district, postcode] = row[along < -3 ? 0 : along < 3 ? 1 : 2];
  const address = `${street} ${house}, ${postcode} ${CITY}, ${COUNTRY}`;
  return {
    ...gridToPoint(along, across),
    street,
    house,
    district,
    postcode,
    city: CITY,
    country: COUNTRY,
    address,
  };
}

/** Returns the straight-line distance in metres. */
export function distance(a: Point, b: Point): number {
  const north = (a.latitude - b.latitude) * METRES_PER_DEGREE;
  const east = (a.longitude - b.longitude) * METRES_PER_DEGREE_EAST;
  return Math.hypot(north, east);
}

/** The `along` coordinates of the bridges. */
export const BRIDGES = [-8, -4, 0, 4, 8];
/** The `across` coordinate of the river. */
export const RIVER = 0.5;

/** Replaces a point more than 100 km away with the city centre, so the sandbox works from anywhere. */
export const nearCityOrCentre = (point: Point): Point => (distance(point, CENTRE) > 100_000 ? CENTRE : point);

/** Returns a path between two points that follows streets and bridges. */
export function pathBetween(from: Point, to: Point): Point[] {
  const a = pointToGrid(nearCityOrCentre(from));
  const b = pointToGrid(nearCityOrCentre(to));
  const [start, end] = [a, b].map(place => clamp(Math.round(place.across), -GRID_RADIUS, GRID_RADIUS)) as [
    number,
    number,
  ];
  const middle = (a.along + b.along) / 2;
  const bridge = [...BRIDGES].sort((one, other) => Math.abs(one - middle) - Math.abs(other - middle))[0]!;
  const turn = start < RIVER === end < RIVER ? clamp(Math.round(b.along), -GRID_RADIUS, GRID_RADIUS) : bridge;
  const corners = [
    a,
    {along: a.along, across: start},
    {along: turn, across: start},
    {along: turn, across: end},
    {along: b.along, across: end},
    b,
  ];
  return corners.slice(1).flatMap((corner, i) => gridLine(corners[i]!, corner));
}

/** Converts a straight grid line to a polyline. It needs several points because the streets curve. */
export function gridLine(
  from: {along: number; across: number},
  to: {along: number; across: number},
): Point[] {
  const steps = Math.ceil(Math.max(Math.abs(to.along - from.along), Math.abs(to.across - from.across)) * 3);
  return Array.from({length: steps + 1}, (_, i) => {
    const t = steps ? i / steps : 0;
    return gridToPoint(from.along + (to.along - from.along) * t, from.across + (to.across - from.across) * t);
  });
}

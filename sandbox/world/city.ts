/**
 * Limmatstadt, the town in which everything happens: a net of streets, bent a little so that it looks grown.
 * A place is a pair (along, across) counted in blocks; whole numbers are crossings. Whoever walks along one
 * coordinate and then along the other stays on the streets that the map shows.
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
export const COUNTRY = 'Switzerland';

/** Half the town's width, in blocks. */
export const REACH = 8;
const BLOCK = 230;
const TURN = 0.35;
const METRES_PER_DEGREE = 111_320;
const HOUSES_PER_BLOCK = 20;

/** Streets along the river, from south to north; the river runs between the two quays. */
export const ALONG = [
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
export const ACROSS = [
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

export const STREETS: readonly string[] = [...ALONG, ...ACROSS];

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

/** Where the point (along, across) lies on earth. */
export function onEarth(along: number, across: number): Point {
  const x = along + 0.35 * Math.sin(across / 3.1);
  const y = across + 0.3 * Math.sin(along / 2.7 + 1);
  const east = BLOCK * (x * Math.cos(TURN) - y * Math.sin(TURN));
  const north = BLOCK * (x * Math.sin(TURN) + y * Math.cos(TURN));
  return {
    latitude: CENTRE.latitude + north / METRES_PER_DEGREE,
    longitude: CENTRE.longitude + east / eastMetres,
  };
}

const eastMetres = METRES_PER_DEGREE * Math.cos((CENTRE.latitude * Math.PI) / 180);

/** The inverse of `onEarth`. */
function inTown({latitude, longitude}: Point): {along: number; across: number} {
  const east = ((longitude - CENTRE.longitude) * eastMetres) / BLOCK;
  const north = ((latitude - CENTRE.latitude) * METRES_PER_DEGREE) / BLOCK;
  const x = east * Math.cos(TURN) + north * Math.sin(TURN);
  const y = north * Math.cos(TURN) - east * Math.sin(TURN);
  let along = x;
  let across = y;
  // The bends are slight, so each round halves the error many times over.
  for (let i = 0; i < 8; i++) {
    along = x - 0.35 * Math.sin(across / 3.1);
    across = y - 0.3 * Math.sin(along / 2.7 + 1);
  }
  return {along, across};
}

/** A house by street and number (1 to 320); unknown streets are a mistake of the caller. */
export function placeAt(street: string, house: number): Place {
  const along = (ALONG as readonly string[]).indexOf(street);
  const line = along >= 0 ? along : (ACROSS as readonly string[]).indexOf(street);
  if (line < 0) throw new Error(`Limmatstadt has no ${street}`);
  const way = house / HOUSES_PER_BLOCK - REACH;
  const side = line - REACH + (house % 2 ? 0.06 : -0.06);
  return along >= 0 ? place(street, house, way, side) : place(street, house, side, way);
}

/** The house nearest to a point. */
export function nearestPlace(point: Point): Place {
  const {along, across} = inTown(point);
  const onAlong = Math.abs(across - Math.round(across)) <= Math.abs(along - Math.round(along));
  const [line, way] = onAlong ? [across, along] : [along, across];
  const street = (onAlong ? ALONG : ACROSS)[clamp(Math.round(line) + REACH, 0, 2 * REACH)]!;
  const house = Math.round((way + REACH) * HOUSES_PER_BLOCK);
  return placeAt(street, clamp(house, 1, 2 * REACH * HOUSES_PER_BLOCK));
}

const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

function place(street: string, house: number, along: number, across: number): Place {
  const row = across < 0.5 ? DISTRICTS.south : DISTRICTS.north;
  const [district, postcode] = row[along < -3 ? 0 : along < 3 ? 1 : 2];
  const address = `${street} ${house}, ${postcode} ${CITY}, ${COUNTRY}`;
  return {
    ...onEarth(along, across),
    street,
    house,
    district,
    postcode,
    city: CITY,
    country: COUNTRY,
    address,
  };
}

/** Metres as the crow flies. */
export function distance(a: Point, b: Point): number {
  const north = (a.latitude - b.latitude) * METRES_PER_DEGREE;
  const east = (a.longitude - b.longitude) * eastMetres;
  return Math.hypot(north, east);
}

/** Where bridges cross the river, which runs between the two quays. */
export const BRIDGES = [-8, -4, 0, 4, 8];
export const RIVER = 0.5;

/** Whoever is in another part of the world is taken to be in the middle of town. */
export const besideUs = (point: Point): Point => (distance(point, CENTRE) > 100_000 ? CENTRE : point);

/** The way by the streets and bridges from one point to another. */
export function wayBetween(from: Point, to: Point): Point[] {
  const a = inTown(besideUs(from));
  const b = inTown(besideUs(to));
  const [start, end] = [a, b].map(place => clamp(Math.round(place.across), -REACH, REACH)) as [
    number,
    number,
  ];
  const middle = (a.along + b.along) / 2;
  const bridge = [...BRIDGES].sort((one, other) => Math.abs(one - middle) - Math.abs(other - middle))[0]!;
  const turn = start < RIVER === end < RIVER ? clamp(Math.round(b.along), -REACH, REACH) : bridge;
  const corners = [
    a,
    {along: a.along, across: start},
    {along: turn, across: start},
    {along: turn, across: end},
    {along: b.along, across: end},
    b,
  ];
  return corners.slice(1).flatMap((corner, i) => straight(corners[i]!, corner));
}

/** Streets bend, so a straight line in blocks needs a few points on earth. */
export function straight(
  from: {along: number; across: number},
  to: {along: number; across: number},
): Point[] {
  const steps = Math.ceil(Math.max(Math.abs(to.along - from.along), Math.abs(to.across - from.across)) * 3);
  return Array.from({length: steps + 1}, (_, i) => {
    const part = steps ? i / steps : 0;
    return onEarth(
      from.along + (to.along - from.along) * part,
      from.across + (to.across - from.across) * part,
    );
  });
}

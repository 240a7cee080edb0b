import {z} from 'zod';
import {route} from '../engine/route';
import {distance, wayBetween, type Point} from '../world/city';
import {mapTile} from '../world/mapTile';
import {landmarksNear, placeById, placeNear, searchPlaces, type Found} from '../world/places';

const key = z.string().min(1);
const language = z.string().optional();

/** "47.3769,8.5417", with or without a blank; a lone comma while the place is unknown. */
const point = z.string().transform((text, context): Point | undefined => {
  if (/^\s*,\s*$/.test(text)) return undefined;
  const [latitude, longitude, ...more] = text.split(',').map(Number);
  if (more.length || !Number.isFinite(latitude) || !Number.isFinite(longitude))
    context.addIssue('not a latitude and a longitude');
  return {latitude: latitude!, longitude: longitude!};
});

/** Web services for places, addresses and ways, answered for our town, and the squares of its map. */
export const mapRoutes = [
  route({
    method: 'GET',
    path: '/maps/api/place/textsearch/json',
    headers: 'none',
    query: z.strictObject({query: z.string(), location: point, key}),
    answer: ({query}) => list(searchPlaces(query.query)),
  }),

  route({
    method: 'GET',
    path: '/maps/api/place/nearbysearch/json',
    headers: 'none',
    query: z.strictObject({location: point, types: z.literal('city'), radius: z.string(), key}),
    answer: ({query}) => list(query.location ? landmarksNear(query.location).slice(0, 6) : []),
  }),

  route({
    method: 'GET',
    path: '/maps/api/place/autocomplete/json',
    headers: 'none',
    query: z.strictObject({
      input: z.string(),
      location: point.optional(),
      radius: z.string().optional(),
      language,
      key,
    }),
    answer: ({query}) => ({
      status: 'OK',
      predictions: searchPlaces(query.input).map(found => ({
        place_id: found.id,
        description: described(found),
      })),
    }),
  }),

  route({
    method: 'GET',
    path: '/maps/api/place/details/json',
    headers: 'none',
    query: z.strictObject({place_id: z.string(), language, key}),
    answer({query}) {
      const found = placeById(query.place_id);
      return found ? {status: 'OK', result: placeReply(found)} : {status: 'NOT_FOUND'};
    },
  }),

  route({
    method: 'GET',
    path: '/maps/api/geocode/json',
    headers: 'none',
    query: z.strictObject({latlng: point, language, key}),
    answer: ({query}) => list(query.latlng ? [placeNear(query.latlng)] : []),
  }),

  route({
    method: 'GET',
    path: '/maps/api/directions/json',
    headers: 'none',
    query: z.strictObject({
      origin: point,
      destination: point,
      /** Stops between, joined by "|"; "optimize:true" may stand first. */
      waypoints: z
        .string()
        .transform(text => text.split('|').filter(stop => !stop.startsWith('optimize')))
        .pipe(z.array(point))
        .optional(),
      mode: z.string().optional(),
      departure_time: z.string().optional(),
      language,
      key,
    }),
    answer({query}) {
      const stops = [query.origin, ...(query.waypoints ?? []), query.destination].filter(
        stop => stop !== undefined,
      );
      const legs = stops.slice(1).map((stop, i) => {
        const way = wayBetween(stops[i]!, stop);
        const metres = Math.round(way.slice(1).reduce((sum, next, k) => sum + distance(way[k]!, next), 0));
        return {
          way,
          distance: {value: metres, text: `${(metres / 1000).toFixed(1)} km`},
          duration: {value: Math.round(metres / 6), text: `${Math.ceil(metres / 360)} mins`},
        };
      });
      const line = {points: encodeWay(legs.flatMap(leg => leg.way))};
      const routes = [
        {
          overview_polyline: line,
          legs: legs.map(({way, ...leg}) => ({
            ...leg,
            steps: [{...leg, polyline: {points: encodeWay(way)}}],
          })),
        },
      ];
      return {status: 'OK', routes};
    },
  }),

  route({
    method: 'GET',
    path: '/maps/tiles/:zoom/:column/:row',
    headers: 'none',
    answer: ({params}) =>
      new Response(mapTile(Number(params.zoom), Number(params.column), Number(params.row)), {
        headers: {'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400'},
      }),
  }),
];

const described = ({name, address}: Found) => (address.startsWith(name) ? address : `${name}, ${address}`);

function placeReply(found: Found) {
  const part = (type: string, long: string, short = long) => ({
    long_name: long,
    short_name: short,
    types: [type],
  });
  return {
    place_id: found.id,
    name: found.name,
    vicinity: `${found.street} ${found.house}, ${found.district}`,
    formatted_address: found.address,
    geometry: {location: {lat: found.latitude, lng: found.longitude}},
    address_components: [
      part('street_number', String(found.house)),
      part('route', found.street),
      part('sublocality', found.district),
      part('locality', found.city),
      part('administrative_area_level_1', 'Limmat Valley', 'LV'),
      part('country', found.country, 'CH'),
      part('postal_code', found.postcode),
    ],
  };
}

const list = (places: Found[]) => ({
  status: places.length ? 'OK' : 'ZERO_RESULTS',
  results: places.map(placeReply),
});

/** Ways travel as text: each step in hundred-thousandths of a degree, five bits a letter. */
function encodeWay(way: readonly Point[]): string {
  let [latitude, longitude, text] = [0, 0, ''];
  const write = (step: number) => {
    let rest = step < 0 ? ~(step << 1) : step << 1;
    for (; rest >= 32; rest >>= 5) text += String.fromCharCode((32 | (rest & 31)) + 63);
    text += String.fromCharCode(rest + 63);
  };
  for (const next of way) {
    const [lat, lng] = [Math.round(next.latitude * 1e5), Math.round(next.longitude * 1e5)];
    write(lat - latitude);
    write(lng - longitude);
    [latitude, longitude] = [lat, lng];
  }
  return text;
}

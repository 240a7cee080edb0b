/*
 * Answers place, geocoding, directions and tile requests from the sandbox's own city data.
 * Coordinates arrive as text and are parsed while the query is validated, so a handler receives
 * either a Point or undefined for an unknown location. Most place routes build their results with
 * placeResponse. Directions are calculated leg by leg between successive stops, and each path is
 * sent as an encoded polyline.
 */
import {z} from 'zod';
import {route} from '../engine/route';
import {distance, pathBetween, type Point} from '../db/city';
import {mapTile} from '../db/mapTile';
import {landmarksNear, placeById, placeNear, searchPlaces, type NamedPlace} from '../db/places';

const key = z.string().min(1);
const language = z.string().optional();

/** Parses "47.3769,8.5417", with or without a space. A lone comma means that the location is unknown. */
const point = z.string().transform((text, context): Point | undefined => {
  // Tested before the split because Number('') is 0: a lone comma would otherwise be read as the
  // point 0, 0.
  if (/^\s*,\s*$/.test(text)) return undefined;
  const [latitude, longitude, ...surplus] = text.split(',').map(Number);
  // "47.3" fails because the longitude is undefined, "47.3,8.5,1" because of the surplus part. The
  // return below still runs, but the added issue makes the parse fail.
  if (surplus.length || !Number.isFinite(latitude) || !Number.isFinite(longitude))
    context.addIssue('not a latitude and a longitude');
  return {latitude: latitude!, longitude: longitude!};
});

/** Place search, geocoding, directions and map tiles for the sandbox's city. */
export const mapRoutes = [
  route({
    method: 'GET',
    path: '/maps/api/place/textsearch/json',
    headers: 'none',
    query: z.strictObject({query: z.string(), location: point, language: z.literal('en').optional(), key}),
    handler: ({query}) => resultsResponse(searchPlaces(query.query)),
  }),

  route({
    method: 'GET',
    path: '/maps/api/place/nearbysearch/json',
    headers: 'none',
    query: z.strictObject({location: point, types: z.literal('city'), radius: z.string(), key}),
    // An unknown location gives an empty list, and so the status ZERO_RESULTS, instead of an
    // error.
    handler: ({query}) => resultsResponse(query.location ? landmarksNear(query.location).slice(0, 6) : []),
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
    handler: ({query}) => ({
      status: 'OK',
      predictions: searchPlaces(query.input).map(place => ({
        place_id: place.id,
        description: describePlace(place),
      })),
    }),
  }),

  route({
    method: 'GET',
    path: '/maps/api/place/details/json',
    headers: 'none',
    query: z.strictObject({place_id: z.string(), fields: z.string(), language, key}),
    handler({query}) {
      const place = placeById(query.place_id);
      if (!place) return {status: 'NOT_FOUND'};
      const fields = query.fields.split(',');
      // Names have to match a top-level field exactly: "name,geometry" returns those two, while
      // "geometry/location" matches nothing.
      const result = Object.entries(placeResponse(place)).filter(([name]) => fields.includes(name));
      return {status: 'OK', result: Object.fromEntries(result)};
    },
  }),

  route({
    method: 'GET',
    path: '/maps/api/geocode/json',
    headers: 'none',
    query: z.strictObject({latlng: point, language, key}),
    handler: ({query}) => resultsResponse(query.latlng ? [placeNear(query.latlng)] : []),
  }),

  // Stands in for the phone's own geocoder in the browser.
  route({
    method: 'GET',
    path: '/device/address',
    headers: 'none',
    query: z.strictObject({latlng: point}),
    // For an unknown location the address is undefined, and no place is looked up.
    handler: ({query}) => ({
      address: query.latlng && placeResponse(placeNear(query.latlng)).formatted_address,
    }),
  }),

  route({
    method: 'GET',
    path: '/maps/api/directions/json',
    headers: 'none',
    query: z.strictObject({
      origin: point,
      destination: point,
      /** Intermediate stops separated by "|", optionally preceded by "optimize:true". */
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
    handler({query}) {
      // Unknown points are left out and the others keep the order in which they were sent. If only
      // one stop remains, there are no legs and the overview polyline is an empty string.
      const stops = [query.origin, ...(query.waypoints ?? []), query.destination].filter(
        stop => stop !== undefined,
      );
      // slice(1) shifts the index by one, so stops[i] is the stop before this one. The sum over
      // the path below relies on the same shift.
      const legs = stops.slice(1).map((stop, i) => {
        const path = pathBetween(stops[i]!, stop);
        const metres = Math.round(path.slice(1).reduce((sum, next, k) => sum + distance(path[k]!, next), 0));
        // The duration assumes a steady 6 metres per second, and its text is rounded up to whole
        // minutes: 3000 metres give 500 seconds, "9 mins" and "3.0 km".
        return {
          path,
          distance: {value: metres, text: `${(metres / 1000).toFixed(1)} km`},
          duration: {value: Math.round(metres / 6), text: `${Math.ceil(metres / 360)} mins`},
        };
      });
      const overview = {points: encodePolyline(legs.flatMap(leg => leg.path))};
      // Each leg has one step that repeats the leg's own distance and duration. The raw path is
      // taken out of the leg and sent only in encoded form.
      const routes = [
        {
          overview_polyline: overview,
          legs: legs.map(({path, ...leg}) => ({
            ...leg,
            steps: [{...leg, polyline: {points: encodePolyline(path)}}],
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
    // Route parameters are text, hence the conversions. The browser may reuse a tile for a day.
    handler: ({params}) =>
      new Response(mapTile(Number(params.zoom), Number(params.column), Number(params.row)), {
        headers: {'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400'},
      }),
  }),
];

/**
 * Avoids saying the name twice when the address already starts with it.
 */
const describePlace = ({name, address}: NamedPlace) =>
  address.startsWith(name) ? address : `${name}, ${address}`;

function placeResponse(place: NamedPlace) {
  // The short name equals the long one unless a third argument is given, as for the country.
  const component = (type: string, long: string, short = long) => ({
    long_name: long,
    short_name: short,
    types: [type],
  });
  return {
    place_id: place.id,
    name: place.name,
    vicinity: `${place.street} ${place.house}, ${place.district}`,
    formatted_address: place.address,
    geometry: {location: {lat: place.latitude, lng: place.longitude}},
    address_components: [
      component('street_number', String(place.house)),
      component('route', place.street),
      component('sublocality', place.district),
      component('locality', place.city),
      component('administrative_area_level_1', 'Limmat Valley', 'LV'),
      component('country', place.country, 'CH'),
      component('postal_code', place.postcode),
    ],
  };
}

const resultsResponse = (places: NamedPlace[]) => ({
  status: places.length ? 'OK' : 'ZERO_RESULTS',
  results: places.map(placeResponse),
});

/** Encodes a path as a polyline string: deltas in units of 1e-5 degrees, five bits per character. */
function encodePolyline(path: readonly Point[]): string {
  // Holds the last point written, in whole units. Starting from 0, 0 means that the first point is
  // written in full and later ones as differences.
  let [latitude, longitude, text] = [0, 0, ''];
  const write = (delta: number) => {
    // Moves the sign into the lowest bit, so that small negative deltas stay short: 1 becomes 2,
    // and -1 becomes 1.
    let rest = delta < 0 ? ~(delta << 1) : delta << 1;
    // The lowest five bits go first, and the added 32 says that more follow. A delta of 20 gives a
    // rest of 40: first 32 + 8 + 63 = 103, "g", then 1 + 63 = 64, "@".
    for (; rest >= 32; rest >>= 5) text += String.fromCharCode((32 | (rest & 31)) + 63);
    text += String.fromCharCode(rest + 63);
  };
  for (const next of path) {
    // Rounding before subtracting keeps rounding errors from adding up along the path.
    const [lat, lng] = [Math.round(next.latitude * 1e5), Math.round(next.longitude * 1e5)];
    write(lat - latitude);
    write(lng - longitude);
    [latitude, longitude] = [lat, lng];
  }
  return text;
}

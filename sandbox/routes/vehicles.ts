/*
 * Lists the vehicles that a vendor offers for a trip along the posted stops, with a fare for each.
 * The handler filters the catalogue by vendor and cuts the result to the requested page before
 * `vehicleResponse` prices it, so fares are worked out only for vehicles that are returned. Both
 * paths share one handler, and the category in the longer one does not affect the answer.
 */
import {z} from 'zod';
import {numeric} from '../engine/check';
import {pageQuery, paginate} from '../engine/pagination';
import {success, route} from '../engine/route';
import {findVendor, type Product} from '../db/catalogue';
import {calculateFare} from '../db/catalogue/fare';
import type {Point} from '../db/city';
import {amount, cents, exchangeRate} from '../db/money';

const PATH = '/pickup-delivery/get-list-of-vehicles/:vendor';

const QUESTIONS = [
  {id: 1, is_required: 1, translations: [{name: 'How many people are coming?'}]},
  {id: 2, is_required: 0, translations: [{name: 'Anything the driver should know?'}]},
];

/** The vehicles that ask the questions, and the vendors that report loyalty savings. */
const ASKS_QUESTIONS = ['City', 'Family'];
const HAS_LOYALTY = ['Blaue Stunde Cars', 'Eilfuchs'];
/** Vendors that offer no vehicle for any route. */
const OUT_OF_SERVICE = ['Seetaxi', 'Schneckenpost'];

/** Taxi requests include the category; courier requests do not. */
export const vehicleRoutes = [PATH, `${PATH}/:category`].map(path =>
  route({
    method: 'POST',
    path,
    headers: 'base',
    query: z.strictObject(pageQuery),
    body: z.strictObject({
      locations: z.array(z.strictObject({latitude: numeric, longitude: numeric})).min(1),
    }),
    handler: ({db, headers, params, query, body}) => {
      // An unknown vendor is not an error: its name becomes '', which neither vendor list holds,
      // so the reply has no vehicles and savings of 0.
      const vendor = findVendor(db, Number(params.vendor));
      const name = vendor?.name ?? '';
      const vehicles = OUT_OF_SERVICE.includes(name)
        ? []
        : db.catalogue.products.filter(product => product.vendorId === vendor?.id);
      return success({
        products: {
          data: paginate(vehicles, query).map(vehicle => vehicleResponse(vehicle, body.locations, headers)),
        },
        loyalty_amount_saved: HAS_LOYALTY.includes(name) ? '1.5' : 0,
      });
    },
  }),
);

/**
 * `tags_price` is converted with the request's rate, while the variant carries the unconverted
 * fare with that rate as its multiplier: a fare of 12.5 at rate 2 gives '12.50' and 2. A vehicle
 * needs at least one variant, or reading `variant[0]` throws.
 */
function vehicleResponse(vehicle: Product, stops: Point[], headers: Headers) {
  const fare = calculateFare(vehicle, stops);
  const rate = exchangeRate(headers);
  return {
    id: vehicle.id,
    vendor_id: vehicle.vendorId,
    sku: vehicle.sku,
    translation: vehicle.sku === 'untranslated' ? [] : vehicle.translation,
    translation_description: vehicle.translation_description,
    media: vehicle.media,
    tags_price: amount(cents(fare, rate)),
    variant: [{id: vehicle.variant[0]!.id, price: fare.toFixed(2), multiplier: rate}],
    product_faq: ASKS_QUESTIONS.includes(vehicle.title) ? QUESTIONS : [],
  };
}

import {z} from 'zod';
import {numeric} from '../engine/check';
import {page, pageOf} from '../engine/page';
import {done, route, type Call} from '../engine/route';
import {fareOf} from '../world/catalogue/fare';
import type {Point} from '../world/city';
import {amount, cents, rateOf} from '../world/money';

const PATH = '/pickup-delivery/get-list-of-vehicles/:vendor';

const QUESTIONS = [
  {id: 1, is_required: 1, translations: [{name: 'How many people are coming?'}]},
  {id: 2, is_required: 0, translations: [{name: 'Anything the driver should know?'}]},
];

/** Rides name the category too; couriers do not. */
export const vehicleRoutes = [PATH, `${PATH}/:category`].map(path =>
  route({
    method: 'POST',
    path,
    headers: 'base',
    query: z.strictObject(page),
    body: z.strictObject({
      locations: z.array(z.strictObject({latitude: numeric, longitude: numeric})).min(1),
    }),
    answer: ({world, headers, params, query, body}) => {
      const vehicles = world.catalogue.products.filter(product => product.vendorId === Number(params.vendor));
      return done({
        products: {
          data: pageOf(vehicles, query).map(vehicle => vehicleReply(vehicle, body.locations, headers)),
        },
        loyalty_amount_saved: 0,
      });
    },
  }),
);

function vehicleReply(
  vehicle: Call['world']['catalogue']['products'][number],
  stops: Point[],
  headers: Headers,
) {
  const fare = fareOf(vehicle, stops);
  const rate = rateOf(headers);
  return {
    id: vehicle.id,
    vendor_id: vehicle.vendorId,
    sku: vehicle.sku,
    translation: vehicle.translation,
    translation_description: vehicle.translation_description,
    media: vehicle.media,
    tags_price: amount(cents(fare, rate)),
    variant: [{id: vehicle.variant[0]!.id, price: fare.toFixed(2), multiplier: rate}],
    product_faq: QUESTIONS,
  };
}

import {z} from 'zod';
import {numeric} from '../engine/check';
import {Complaint} from '../engine/complaint';
import {page, pageOf} from '../engine/page';
import {done, refused, route, type Call} from '../engine/route';
import {dispatchReply} from '../replies/dispatch';
import {orderReply, orderRow, trackingUrl} from '../replies/order';
import {ratingReply} from '../replies/orderLine';
import {payBack} from '../world/checkout';
import {orderBy, ordersOf} from '../world/orderBook';
import {isOver, statusOf, DELIVERED} from '../world/orders';
import {keepUpload} from '../world/uploads';
import type {Order, OrderLine} from '../world/records';

/** The link that came with the order, with "order-details" in place of "order". */
const link = z.string().nullable();

export const orderRoutes = [
  route({
    method: 'GET',
    path: '/orders',
    headers: 'base',
    also: ['timezone', 'latitude', 'longitude'],
    signedIn: true,
    query: z.strictObject({...page, type: z.enum(['active', 'past', 'schedule'])}),
    answer(call) {
      const {world, tenant, user, query, now} = call;
      const rows = ordersOf(world, tenant, user!).flatMap(order => order.parts.map(part => ({order, part})));
      const wanted = rows.filter(({order, part}) => {
        if (query.type === 'schedule')
          return order.schedule.schedule_type === 'schedule' && !isOver(part, now);
        return isOver(part, now) === (query.type === 'past');
      });
      return done({data: pageOf(wanted, query).map(({order, part}) => orderRow(call, order, part))});
    },
  }),

  route({
    method: 'POST',
    path: '/order-detail',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({
      order_id: numeric,
      vendor_id: numeric.optional(),
      new_dispatch_traking_url: link.optional(),
    }),
    answer(call) {
      const order = orderSeenBy(call, call.body.order_id);
      if (!order) return gone;
      checkLink(call, order, call.body.new_dispatch_traking_url);
      return done(orderReply(call, order, call.body.vendor_id));
    },
  }),

  route({
    method: 'POST',
    path: '/pickup-delivery/order-tracking-details',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({order_id: numeric, new_dispatch_traking_url: link}),
    answer(call) {
      const order = orderSeenBy(call, call.body.order_id);
      if (!order) return gone;
      checkLink(call, order, call.body.new_dispatch_traking_url);
      return done(dispatchReply(call, order, order.parts[0]!));
    },
  }),

  route({
    method: 'POST',
    path: '/return-order/vendor-order-for-cancel',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({order_id: numeric, vendor_id: numeric, reject_reason: z.string().min(1)}),
    answer(call) {
      const order = orderSeenBy(call, call.body.order_id);
      const part = order?.parts.find(each => each.group.vendor.id === call.body.vendor_id);
      if (!order || !part) return gone;
      if (isOver(part, call.now)) return refused('This order can no longer be cancelled.');
      part.rejected = {at: call.now, reason: call.body.reject_reason};
      payBack(call, order, part);
      return done(undefined, 'Your order is cancelled.');
    },
  }),

  route({
    method: 'POST',
    path: '/rating/update-product-rating',
    headers: 'base',
    signedIn: true,
    // A tap on a star sends numbers; the form with photos sends texts.
    body: z.strictObject({
      order_vendor_product_id: numeric,
      order_id: numeric,
      product_id: numeric,
      rating: numeric.refine(stars => stars >= 0 && stars <= 5, 'between 0 and 5'),
      review: z.string(),
      rating_for_dispatch: z.string().optional(),
      'file[]': z.array(z.file()).optional(),
      'remove_files[]': z.array(numeric).optional(),
    }),
    async answer(call) {
      const {body, world} = call;
      const found = lineOf(call, line => line.id === body.order_vendor_product_id);
      if (!found) return gone;
      const {order, line} = found;
      const old = line.rating;
      const kept = (old?.files ?? []).filter(file => !body['remove_files[]']?.includes(file.id));
      const added = await Promise.all(
        (body['file[]'] ?? []).map(async file => ({id: world.books.nextId++, file: await keep(call, file)})),
      );
      line.rating = {
        id: old?.id ?? world.books.nextId++,
        stars: body.rating,
        review: body.review,
        files: [...kept, ...added],
      };
      return done(ratingReply(order, line), 'Thank you for your rating.');
    },
  }),

  route({
    method: 'GET',
    path: '/rating/get-product-rating',
    headers: 'base',
    signedIn: true,
    query: z.strictObject({id: numeric}),
    answer(call) {
      const found = lineOf(call, line => line.rating?.id === call.query.id);
      return found ? done(ratingReply(found.order, found.line)) : refused('This rating is gone.');
    },
  }),

  route({
    method: 'GET',
    path: '/return-order/get-order-data-in-model',
    headers: 'base',
    signedIn: true,
    query: z.strictObject({id: numeric, vendor_id: numeric}),
    answer(call) {
      const order = orderSeenBy(call, call.query.id);
      return order ? done(orderReply(call, order, call.query.vendor_id)) : gone;
    },
  }),

  route({
    method: 'GET',
    path: '/return-order/get-return-products',
    headers: 'base',
    signedIn: true,
    query: z.strictObject({return_ids: numeric, order_id: numeric}),
    answer(call) {
      const order = orderSeenBy(call, call.query.order_id);
      if (!order) return gone;
      const reasons = [
        'Something was missing',
        'It was not what I ordered',
        'It arrived cold',
        'It was damaged',
      ];
      return done({reasons: reasons.map(title => ({title})), order: orderReply(call, order)});
    },
  }),

  route({
    method: 'POST',
    path: '/upload-file',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({'images[]': z.array(z.file()).length(1)}),
    async answer(call) {
      const [file] = call.body['images[]'];
      const {image_fit, image_path} = await keep(call, file!);
      return done([
        {
          img_path: `${image_fit}300/300${image_path}`,
          name: image_path.slice(1),
          ids: call.world.books.nextId++,
        },
      ]);
    },
  }),

  route({
    method: 'POST',
    path: '/return-order/update-product-return',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({
      order_vendor_product_id: numeric,
      coments: z.string(),
      reason: z.string(),
      'add_files[]': z.array(z.string()).optional(),
    }),
    answer(call) {
      const found = lineOf(call, line => line.id === call.body.order_vendor_product_id);
      if (!found) return gone;
      const part = found.order.parts.find(each => each.lines.includes(found.line))!;
      if (statusOf(part, call.now) !== DELIVERED) return refused('Only what has arrived can be sent back.');
      found.line.returned = {reason: call.body.reason, at: call.now};
      return done(undefined, 'We have received your request.');
    },
  }),
];

const gone = refused('We can’t find this order.');

/** Customers see their own orders, and the owner of a shop those that came to it. */
function orderSeenBy({world, tenant, user}: Call, orderId: number): Order | undefined {
  return orderBy(
    world,
    tenant,
    order => order.id === orderId && (order.userId === user!.id || user!.ownsShops),
  );
}

function lineOf(
  {world, tenant, user}: Call,
  fits: (line: OrderLine) => boolean,
): {order: Order; line: OrderLine} | undefined {
  for (const order of ordersOf(world, tenant, user!)) {
    const line = order.parts.flatMap(part => part.lines).find(fits);
    if (line) return {order, line};
  }
  return undefined;
}

function checkLink({origin}: Call, order: Order, sent: string | null | undefined) {
  const expected = trackingUrl(order, origin).replace('/order/', '/order-details/');
  if (sent && sent !== expected)
    throw new Complaint(`new_dispatch_traking_url should be ${expected || 'null'}`);
}

const keep = async ({world}: Call, file: File) =>
  keepUpload(world.uploads, {
    bytes: new Uint8Array(await file.arrayBuffer()),
    type: file.type || 'image/jpeg',
  });

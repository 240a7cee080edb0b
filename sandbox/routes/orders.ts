/*
 * Lets a signed-in user list orders, follow them, cancel, rate and report products for return. A
 * handler first looks up the order or line through one of the finders at the end, which limit it
 * to what this user may see, and then reads or changes the stored object directly. Cancelling acts
 * on one vendor's part of an order, while ratings and returns belong to a single line. Whether a
 * part is finished or delivered is worked out for the request's time. Photos for a return have to
 * be uploaded before the request that names them.
 */
import {z} from 'zod';
import {numeric} from '../engine/check';
import {InvalidRequestError} from '../engine/invalidRequest';
import {pageQuery, paginate} from '../engine/pagination';
import {success, failure, route, type RequestContext} from '../engine/route';
import {dispatchResponse} from '../responses/dispatch';
import {orderResponse, orderRow, trackingUrl} from '../responses/order';
import {ratingResponse} from '../responses/orderLine';
import {refundPart} from '../db/checkout';
import {findOrder, userOrders} from '../db/orderQueries';
import {isFinished, orderStatus, DELIVERED} from '../db/orders';
import {vendorsOwnedBy} from '../db/owners';
import {saveFile} from '../db/uploads';
import type {Order, OrderLine} from '../db/types';

/** The order's tracking URL, with "order-details" in place of "order". */
const trackingUrlSchema = z.string().nullable();

export const orderRoutes = [
  route({
    method: 'GET',
    path: '/orders',
    headers: 'base',
    extraHeaders: ['timezone', 'latitude', 'longitude'],
    acceptsPosition: true,
    requiresAuth: true,
    query: z.strictObject({...pageQuery, type: z.enum(['active', 'past', 'schedule'])}),
    handler(context) {
      const {db, tenant, user, query, now} = context;
      // One row per part, so an order from two vendors gives two rows, and these can fall under
      // different types.
      const rows = userOrders(db, tenant, user!).flatMap(order => order.parts.map(part => ({order, part})));
      const matching = rows.filter(({order, part}) => {
        // An unfinished scheduled order is listed under 'active' as well as 'schedule'. Once
        // finished, it is found only under 'past'.
        if (query.type === 'schedule')
          return order.schedule.schedule_type === 'schedule' && !isFinished(part, now);
        return isFinished(part, now) === (query.type === 'past');
      });
      // Paging comes after the filter, so a page is filled with matching rows only, and just that
      // page's rows are rendered.
      return success({
        data: paginate(matching, query).map(({order, part}) => orderRow(context, order, part)),
      });
    },
  }),

  route({
    method: 'POST',
    path: '/order-detail',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({
      order_id: numeric,
      vendor_id: numeric.optional(),
      new_dispatch_traking_url: trackingUrlSchema.optional(),
    }),
    handler(context) {
      const order = findVisibleOrder(context, context.body.order_id, context.body.vendor_id);
      if (!order) return orderNotFound;
      // Follows the lookup because the expected URL is derived from the order.
      checkTrackingUrl(context, order, context.body.new_dispatch_traking_url);
      return success(orderResponse(context, order, context.body.vendor_id));
    },
  }),

  route({
    method: 'POST',
    path: '/pickup-delivery/order-tracking-details',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({order_id: numeric, new_dispatch_traking_url: trackingUrlSchema}),
    handler(context) {
      const order = findOwnOrder(context, context.body.order_id);
      if (!order) return orderNotFound;
      checkTrackingUrl(context, order, context.body.new_dispatch_traking_url);
      // Describes the first part only and relies on the order having one.
      return success(dispatchResponse(context, order, order.parts[0]!));
    },
  }),

  route({
    method: 'POST',
    path: '/return-order/vendor-order-for-cancel',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({order_id: numeric, vendor_id: numeric, reject_reason: z.string().min(1)}),
    handler(context) {
      const order = findOwnOrder(context, context.body.order_id);
      // Also undefined when the order exists but has no part from this vendor, which is then
      // answered as an unknown order.
      const part = order?.parts.find(each => each.group.vendor.id === context.body.vendor_id);
      if (!order || !part) return orderNotFound;
      if (isFinished(part, context.now)) return failure('This order can no longer be cancelled.');
      // Rejects this vendor's part alone; the order's other parts are left as they are.
      part.rejected = {at: context.now, reason: context.body.reject_reason};
      refundPart(context, order, part);
      return success(undefined, 'Your order is cancelled.');
    },
  }),

  route({
    method: 'POST',
    path: '/rating/update-product-rating',
    headers: 'base',
    requiresAuth: true,
    // Tapping a star sends numbers; the multipart form with photos sends strings.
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
    async handler(context) {
      const {body, db} = context;
      const found = findOrderLine(context, line => line.id === body.order_vendor_product_id);
      if (!found) return orderNotFound;
      const {order, line} = found;
      const previous = line.rating;
      // Without 'remove_files[]' the negated test is true for each file, so all earlier photos
      // stay. Ids that are not on this rating have no effect.
      const remaining = (previous?.files ?? []).filter(file => !body['remove_files[]']?.includes(file.id));
      // Each id is taken before its save is awaited, so the ids follow the order in which the
      // photos were sent, although the saves overlap. Promise.all keeps that order too.
      const added = await Promise.all(
        (body['file[]'] ?? []).map(async file => ({
          id: db.sales.nextId++,
          file: await saveFile(context.db.uploads, file),
        })),
      );
      // Assigned only after the saves, so a failed upload leaves the previous rating in place. An
      // edited rating keeps its id, by which /rating/get-product-rating finds it.
      line.rating = {
        id: previous?.id ?? db.sales.nextId++,
        stars: body.rating,
        review: body.review,
        files: [...remaining, ...added],
      };
      return success(ratingResponse(order, line), 'Thank you for your rating.');
    },
  }),

  route({
    method: 'GET',
    path: '/rating/get-product-rating',
    headers: 'base',
    requiresAuth: true,
    query: z.strictObject({id: numeric}),
    handler(context) {
      // Searches by the rating's own id, not the line's; lines without a rating are passed over.
      const found = findOrderLine(context, line => line.rating?.id === context.query.id);
      return found ? success(ratingResponse(found.order, found.line)) : failure('This rating is gone.');
    },
  }),

  route({
    method: 'GET',
    path: '/return-order/get-order-data-in-model',
    headers: 'base',
    requiresAuth: true,
    query: z.strictObject({id: numeric, vendor_id: numeric}),
    handler(context) {
      const order = findOwnOrder(context, context.query.id);
      return order ? success(orderResponse(context, order, context.query.vendor_id)) : orderNotFound;
    },
  }),

  route({
    method: 'GET',
    path: '/return-order/get-return-products',
    headers: 'base',
    requiresAuth: true,
    query: z.strictObject({return_ids: numeric, order_id: numeric}),
    handler(context) {
      const order = findOwnOrder(context, context.query.order_id);
      if (!order) return orderNotFound;
      const reasons = [
        'Something was missing',
        'It was not what I ordered',
        'It arrived cold',
        'It was damaged',
      ];
      return success({reasons: reasons.map(title => ({title})), order: orderResponse(context, order)});
    },
  }),

  route({
    method: 'POST',
    path: '/upload-file',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({'images[]': z.array(z.file()).length(1)}),
    async handler(context) {
      // The schema demands exactly one image, so the first element exists.
      const [file] = context.body['images[]'];
      const {image_fit, image_path} = await saveFile(context.db.uploads, file!);
      // The size goes between the two halves of the saved address to form img_path, whereas the
      // name is the path without its first character.
      return success([
        {
          img_path: `${image_fit}300/300${image_path}`,
          name: image_path.slice(1),
          ids: context.db.sales.nextId++,
        },
      ]);
    },
  }),

  route({
    method: 'POST',
    path: '/return-order/update-product-return',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({
      order_vendor_product_id: numeric,
      coments: z.string(),
      reason: z.string(),
      'add_files[]': z.array(z.string()).optional(),
    }),
    handler(context) {
      const found = findOrderLine(context, line => line.id === context.body.order_vendor_product_id);
      if (!found) return orderNotFound;
      // Compares by identity, which works because findOrderLine returns the stored line itself and
      // not a copy.
      const part = found.order.parts.find(each => each.lines.includes(found.line))!;
      if (orderStatus(part, context.now) !== DELIVERED)
        return failure('Only what has arrived can be sent back.');
      // A line can be reported once; a second request does not overwrite the first.
      if (found.line.returned) return failure('You have already reported this product.');
      // Without 'add_files[]' there is nothing to look up, and files is stored as undefined.
      const unknownFile = context.body['add_files[]']?.find(name => !context.db.uploads.has(name));
      if (unknownFile) throw new InvalidRequestError(`${unknownFile} was never uploaded`);
      // The request spells the field "coments"; it is stored as comment.
      const {reason, coments: comment, 'add_files[]': files} = context.body;
      found.line.returned = {reason, comment, files, at: context.now};
      return success(undefined, 'We have received your request.');
    },
  }),
];

/**
 * One value shared by several handlers, so none may change it. Another user's order gets the same
 * answer as one that does not exist.
 */
const orderNotFound = failure('We can’t find this order.');

/**
 * Reads user without a check, so a route that uses it has to set requiresAuth.
 */
const findOwnOrder = ({db, tenant, user}: RequestContext, orderId: number) =>
  findOrder(db, tenant, order => order.id === orderId && order.userId === user!.id);

/** Besides the customer, a store's owner can read that store's share of an order. */
function findVisibleOrder(context: RequestContext, orderId: number, vendorId: number | undefined) {
  const {db, tenant, user} = context;
  // Without a vendor id, or with a store that the user does not own, only the user's own orders
  // count. An owner gets an order only if it has a part from that very store.
  if (!vendorsOwnedBy(db, user).some(store => store.id === vendorId)) return findOwnOrder(context, orderId);
  return findOrder(
    db,
    tenant,
    order => order.id === orderId && order.parts.some(part => part.group.vendor.id === vendorId),
  );
}

/**
 * Returns the first match in the order of userOrders. Both results are the stored objects, so
 * assigning to the line, as the rating and return routes do, changes the order itself.
 */
function findOrderLine(
  {db, tenant, user}: RequestContext,
  predicate: (line: OrderLine) => boolean,
): {order: Order; line: OrderLine} | undefined {
  for (const order of userOrders(db, tenant, user!)) {
    const line = order.parts.flatMap(part => part.lines).find(predicate);
    if (line) return {order, line};
  }
  return undefined;
}

function checkTrackingUrl({origin}: RequestContext, order: Order, sent: string | null | undefined) {
  // A URL ending in /order/abc is expected back as /order-details/abc. Only the first "/order/" is
  // replaced.
  const expected = trackingUrl(order, origin).replace('/order/', '/order-details/');
  // Null, undefined and an empty string skip the check. If the order has an empty tracking URL,
  // any other text is refused, and the message then names null as the expected value.
  if (sent && sent !== expected)
    throw new InvalidRequestError(`new_dispatch_traking_url should be ${expected || 'null'}`);
}

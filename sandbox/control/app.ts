/*
 * Builds an HTTP app for inspecting and steering the running sandbox. Reads gather orders,
 * payments, accounts and codes into plain JSON snapshots. Writes that carry a body go through a
 * local helper, which checks the body against a schema and hands the typed fields to a callback.
 * Handlers look up `host.sandbox` and `host.clock` on each request, because a reset replaces both
 * objects and a saved reference would keep acting on the old sandbox. The body schemas are strict,
 * so a misspelt field gives a 400 instead of being ignored.
 */
import {Hono} from 'hono';
import {readFileSync} from 'node:fs';
import {fileURLToPath} from 'node:url';
import {z, type ZodType} from 'zod';
import {FAILURE_KINDS} from '../engine/network';
import {UNTIDY_MODES} from '../engine/untidy';
import {PASSWORD} from '../db/accounts';
import {createStoreOrder, seedOrders} from '../db/seedOrders';
import {isFinished, advanceStatus, orderStatus} from '../db/orders';
import {auditPayments} from '../db/payments';
import {sendPush} from '../db/pushes';
import type {Host} from './host';

const PAGE_PATH = fileURLToPath(new URL('page.html', import.meta.url).href);

/**
 * Only `kind` is required: `{"kind": "serverError"}` parses to a rule with `times` 1 and no delay,
 * which `simulateNetwork` counts as 0 ms.
 */
const rule = z.strictObject({
  path: z.string().default(''),
  kind: z.enum(FAILURE_KINDS),
  times: z.number().int().positive().default(1),
  delay: z.number().nonnegative().optional(),
});

/** The control page, and the JSON API under `/sandbox` that it shares with the end-to-end tests. */
export function controlApp(host: Host): Hono {
  const app = new Hono();
  // The page is read on each request, so an edit to it shows after a reload, without a restart.
  app.get('/', c => c.html(readFileSync(PAGE_PATH, 'utf8')));
  app.get('/state', c => c.json(getState(host)));
  app.get('/ledger', c => c.json(getLedger(host)));

  // The type parameter ties the callback to the schema, so `run` receives exactly the fields that
  // the schema yields.
  const post = <Body extends ZodType>(
    path: string,
    body: Body,
    run: (fields: z.infer<Body>) => object | void,
  ) =>
    app.post(path, async c => {
      // An empty body counts as `{}`, so endpoints whose fields are all optional can be called
      // without one.
      const fields = body.safeParse(JSON.parse((await c.req.text()) || '{}'));
      if (!fields.success) return c.json({error: z.prettifyError(fields.error)}, 400);
      return c.json(run(fields.data) ?? {});
    });

  // Fields that are left out keep their current value. `rules` replaces the whole list, whereas
  // `/fail` appends one rule to it.
  post(
    '/network',
    z
      .strictObject({
        delay: z.number().nonnegative(),
        offline: z.boolean(),
        reversed: z.boolean(),
        untidy: z.union([z.enum(UNTIDY_MODES), z.literal(false)]),
        rules: z.array(rule),
      })
      .partial(),
    fields => Object.assign(host.sandbox.network, fields),
  );
  post('/fail', rule, fields => void host.sandbox.network.rules.push(fields));

  // With an id, that order is taken even if it is finished. Without one, it is the last order in
  // the list that still has an unfinished part. All parts of the order advance together.
  post('/order/next', z.strictObject({order: z.number().optional()}), ({order: id}) => {
    const {db} = host.sandbox;
    const order = db.sales.orders.findLast(o =>
      id ? o.id === id : o.parts.some(part => !isFinished(part, db.now())),
    );
    if (!order) throw new Error('There is no active order');
    order.parts.forEach(part => advanceStatus(part, db.now()));
  });
  post('/order/new', z.strictObject({isAutoAccepted: z.boolean().optional()}), fields => {
    const {db} = host.sandbox;
    const tenant = db.tenants[0]!;
    seedOrders(db, tenant);
    return {number: createStoreOrder(db, tenant, fields).number};
  });

  post('/push', z.strictObject({title: z.string(), body: z.string()}), ({title, body}) =>
    sendPush(host.sandbox.db, null, title, body),
  );

  // Calls add up: 10 and then 5 minutes shift the clock by 900,000 ms. The sandbox reads the
  // offset each time it asks for the time, so the shift applies at once.
  post('/clock', z.strictObject({minutes: z.number()}), ({minutes}) => {
    host.clock.offset += minutes * 60_000;
  });
  // The clock offset and the list of holds start afresh too, so hold ids handed out earlier no
  // longer apply.
  post('/reset', z.strictObject({frozenAt: z.number().optional()}), ({frozenAt}) => host.reset(frozenAt));

  post(
    '/holds',
    z.strictObject({path: z.string(), when: z.enum(['before', 'after']).optional()}),
    ({path, when}) => {
      // The flag has to be set on this copy, because the copy is what the list stores and what
      // `/holds/:id` reads.
      const hold = {...host.sandbox.hold(path, {when}), isReceived: false};
      void hold.received.then(() => (hold.isReceived = true));
      // `push` returns the new length, so the first hold gets id 0. Releasing a hold does not
      // remove it, which keeps later ids stable until a reset.
      return {id: host.holds.push(hold) - 1};
    },
  );
  app.get('/holds/:id', c => {
    const hold = host.holds[Number(c.req.param('id'))];
    return hold ? c.json({isReceived: hold.isReceived}) : c.notFound();
  });
  app.post('/holds/:id/release', c => {
    const hold = host.holds[Number(c.req.param('id'))];
    hold?.release();
    return hold ? c.json({}) : c.notFound();
  });
  return app;
}

/**
 * Both types are inferred from the functions below, so a field added there reaches the importers
 * without a second declaration.
 */
export type Ledger = ReturnType<typeof getLedger>;
export type SandboxState = ReturnType<typeof getState>;

/** Returns all orders and payments. Amounts are in cents. */
const getLedger = ({sandbox: {db}}: Host) => ({
  orders: db.sales.orders.map(({id, number, bill, tip, address, schedule, isGift}) => ({
    id,
    number,
    due: bill.payable + tip,
    tip,
    quantity: bill.groups.flatMap(group => group.items).reduce((sum, item) => sum + item.line.quantity, 0),
    address: address?.address ?? '',
    time: schedule.scheduled_date_time,
    pickupTime: schedule.schedule_pickup,
    dropoffTime: schedule.schedule_dropoff,
    note: schedule.comment_for_vendor,
    isGift,
  })),
  payments: db.sales.payments.map(({id, state, amount, usedFor}) => ({id, state, amount, usedFor})),
  discrepancies: auditPayments(db),
});

/**
 * Accounts come from the first tenant only, while orders cover all tenants. Orders and codes show
 * the last ten, newest first; `slice` copies before `reverse`, so the stored order is untouched.
 * Vendor and status describe an order's first part, so an order can be listed as active because of
 * another part.
 */
function getState({sandbox: {db, network, invalidRequests}, clock}: Host) {
  // Read once, so that the filter and the statuses below judge every order at the same instant.
  const now = db.now();
  const activeOrders = db.sales.orders.filter(order => order.parts.some(part => !isFinished(part, now)));
  return {
    now: new Date(now).toISOString(),
    clockOffset: clock.offset,
    tenants: db.tenants.map(({number, name, description, code}) => ({number, name, description, code})),
    accounts: db.accounts.users
      .filter(user => user.tenantCode === db.tenants[0]!.code)
      .map(({name, email, phone, dialCode}) => ({name, email, phone: `+${dialCode} ${phone}`})),
    password: PASSWORD,
    codes: db.accounts.codes
      .slice(-10)
      .reverse()
      .map(({to, code, at}) => ({to, code, at: new Date(at).toISOString()})),
    network,
    invalidRequests,
    orders: activeOrders
      .slice(-10)
      .reverse()
      .map(order => ({
        id: order.id,
        tenant: db.tenants.find(t => t.code === order.tenantCode)?.name,
        customer: db.accounts.users.find(user => user.id === order.userId)?.name,
        vendor: order.parts[0]!.group.vendor.name,
        status: orderStatus(order.parts[0]!, now),
      })),
    payments: auditPayments(db),
  };
}

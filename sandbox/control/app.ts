import {Hono} from 'hono';
import {readFileSync} from 'node:fs';
import {fileURLToPath} from 'node:url';
import {z, type ZodType} from 'zod';
import type {Sandbox} from '../createSandbox';
import {noTrouble} from '../engine/trouble';
import {PASSWORD} from '../world/accounts';
import {newShopOrder} from '../world/earlierOrders';
import {isOver, moveOn, statusOf} from '../world/orders';
import {auditPayments} from '../world/payments';
import {sendPush} from '../world/pushes';
import {createWorld} from '../world/world';

const PAGE = fileURLToPath(new URL('page.html', import.meta.url).href);

/** A clock that can be put forward. */
export type Clock = {ahead: number};

const rule = z.strictObject({
  path: z.string().default(''),
  kind: z.enum(['refuse', 'lost', 'drop', 'slow', 'expired']),
  times: z.number().int().positive().default(1),
  delay: z.number().nonnegative().optional(),
});
const tenant = z.number().int().min(1).max(7).default(1);

/** What people do on the control page and tests do by calls: `GET /sandbox/state`, `POST /sandbox/...` with JSON. */
export function controlApp(sandbox: Sandbox, clock: Clock): Hono {
  const app = new Hono();
  app.get('/', c => c.html(readFileSync(PAGE, 'utf8')));
  app.get('/state', c => c.json(state(sandbox, clock)));
  app.get('/books', c => c.json(books(sandbox)));

  const post = <Body extends ZodType>(
    path: string,
    body: Body,
    run: (fields: z.infer<Body>) => object | void,
  ) =>
    app.post(path, async c => {
      const fields = body.safeParse(JSON.parse((await c.req.text()) || '{}'));
      if (!fields.success) return c.json({error: z.prettifyError(fields.error)}, 400);
      return c.json(run(fields.data) ?? {});
    });

  post(
    '/trouble',
    z
      .strictObject({
        delay: z.number().nonnegative(),
        offline: z.boolean(),
        reversed: z.boolean(),
        rules: z.array(rule),
      })
      .partial(),
    fields => Object.assign(sandbox.trouble, fields),
  );
  post('/fail', rule, fields => void sandbox.trouble.rules.push(fields));

  post('/order/next', z.strictObject({order: z.number().optional()}), ({order: id}) => {
    const {world} = sandbox;
    const order = world.books.orders.findLast(o =>
      id ? o.id === id : o.parts.some(part => !isOver(part, world.now())),
    );
    order?.parts.forEach(part => moveOn(part, world.now()));
    return order
      ? {order: order.id, status: statusOf(order.parts[0]!, world.now())}
      : {error: 'no order is under way'};
  });
  post('/order/new', z.strictObject({tenant}), fields => ({
    order: newShopOrder(sandbox.world, sandbox.world.tenants[fields.tenant - 1]!).id,
  }));

  post(
    '/push',
    z.strictObject({title: z.string(), body: z.string(), to: z.string().nullable().default(null)}),
    fields => sendPush(sandbox.world, fields.to, fields.title, fields.body),
  );

  post(
    '/clock',
    z.strictObject({minutes: z.number()}),
    ({minutes}) => void (clock.ahead += minutes * 60_000),
  );
  post('/reset', z.strictObject({}), () => {
    clock.ahead = 0;
    Object.assign(sandbox, {world: createWorld(sandbox.world.now), trouble: noTrouble(), complaints: []});
  });
  return app;
}

/** What was ordered and what was paid, in cents. */
const books = ({world}: Sandbox) => ({
  orders: world.books.orders.map(({id, number, bill, tip, address, schedule}) => ({
    id,
    number,
    due: bill.payable + tip,
    tip,
    quantity: bill.groups.flatMap(group => group.items).reduce((sum, item) => sum + item.line.quantity, 0),
    address: address?.address ?? '',
    time: schedule.scheduled_date_time,
  })),
  payments: world.books.payments.map(({id, state, amount, usedFor}) => ({id, state, amount, usedFor})),
  discrepancies: auditPayments(world),
});

function state({world, trouble, complaints}: Sandbox, clock: Clock) {
  const now = world.now();
  const underWay = world.books.orders.filter(order => order.parts.some(part => !isOver(part, now)));
  return {
    now: new Date(now).toISOString(),
    ahead: clock.ahead,
    tenants: world.tenants.map(({number, name, shows, code}) => ({number, name, shows, code})),
    accounts: world.accounts.users
      .filter(user => user.tenantCode === world.tenants[0]!.code)
      .map(({name, email, phone, dialCode}) => ({name, email, phone: `+${dialCode} ${phone}`})),
    password: PASSWORD,
    codes: world.accounts.codes
      .slice(-10)
      .reverse()
      .map(({to, code, at}) => ({to, code, at: new Date(at).toISOString()})),
    trouble,
    complaints,
    orders: underWay
      .slice(-10)
      .reverse()
      .map(order => ({
        id: order.id,
        tenant: world.tenants.find(t => t.code === order.tenantCode)?.name,
        customer: world.accounts.users.find(user => user.id === order.userId)?.name,
        shop: order.parts[0]!.group.vendor.name,
        status: statusOf(order.parts[0]!, now),
      })),
    payments: auditPayments(world),
  };
}

/*
 * Enters orders in the books and tells how far each part has come. A part carries the times at
 * which its steps begin, and its status is read by comparing them with `now`; to hurry an order,
 * `moveOn` rewrites the times.
 */
import type {Order, OrderPart, Steps, World} from './records';

export const PLACED = 1;
export const ACCEPTED = 2;
export const REJECTED = 3;
export const PROCESSING = 4;
export const ON_THE_WAY = 5;
export const DELIVERED = 6;

/** The statuses that an order goes through, in the order of its steps. */
export const WAY = [PLACED, ACCEPTED, PROCESSING, ON_THE_WAY, DELIVERED];

const SECONDS = [0, 10, 25, 50, 140] as const;

/** Nothing runs by a timer: the clock alone says how far an order has come. */
function stepsFrom(placedAt: number, scheduledFor?: number): Steps {
  // A scheduled order arrives on time: for 11:30:00 the start is 11:27:40, and the fifth step
  // comes 140 seconds later. It never starts before it was placed.
  const start = Math.max(placedAt, (scheduledFor ?? 0) - SECONDS[4] * 1000);
  return SECONDS.map((seconds, i) => (i < 2 ? placedAt : start) + seconds * 1000) as Steps;
}

export function statusOf(part: OrderPart, now: number): number {
  // Before the first step the index is -1, which finds nothing in WAY and falls back to PLACED.
  return part.rejected ? REJECTED : (WAY[part.steps.findLastIndex(start => start <= now)] ?? PLACED);
}

export const isOver = (part: OrderPart, now: number) => [REJECTED, DELIVERED].includes(statusOf(part, now));

/** Begins the next step now; what follows keeps its distance. */
export function moveOn(part: OrderPart, now: number): void {
  const next = part.steps.findIndex(start => start > now);
  if (next < 0 || part.rejected) return;
  // Steps at 0, 10, 25, 50 and 140 seconds, moved on at 5, become 0, 5, 20, 45 and 135. Infinity
  // is kept as it is, because Infinity - Infinity would be NaN.
  const early = part.steps[next]! - now;
  part.steps = part.steps.map((start, i) =>
    i < next ? start : i === next ? now : start === Infinity ? Infinity : start - early,
  ) as Steps;
}

type New = Omit<Order, 'id' | 'number' | 'parts' | 'laterTip' | 'transactions'> & {
  tables?: Record<number, number>;
};

export function placeOrder(world: World, order: New, id = world.books.nextId++): Order {
  const {tables = {}, ...rest} = order;
  const scheduled = order.schedule.schedule_type === 'schedule' && order.schedule.scheduled_date_time;
  const placed: Order = {
    ...rest,
    id,
    number: String(1_000_000 + id),
    laterTip: 0,
    transactions: [],
    parts: order.bill.groups.map((group, g) => ({
      group,
      tableId: tables[group.vendor.id] ?? null,
      lines: group.items.map((item, i) => ({id: id * 100 + g * 10 + i, item, rating: null, returned: null})),
      steps: stepsFrom(order.placedAt, scheduled ? Date.parse(scheduled) : undefined),
      rejected: null,
    })),
  };
  world.books.orders.push(placed);
  return placed;
}

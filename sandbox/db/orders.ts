import type {Order, OrderPart, Steps, Database} from './types';

export const PLACED = 1;
export const ACCEPTED = 2;
export const REJECTED = 3;
export const PROCESSING = 4;
export const ON_THE_WAY = 5;
export const DELIVERED = 6;

/** The statuses of a successful order, in the same order as `Steps`. */
export const STATUS_SEQUENCE = [PLACED, ACCEPTED, PROCESSING, ON_THE_WAY, DELIVERED];

const STEP_OFFSET_SECONDS = [0, 10, 25, 50, 140] as const;

/** Computes the start time of each step. No timers run: an order's status is derived from the clock. */
function stepsFrom(placedAt: number, scheduledFor?: number): Steps {
  const start = Math.max(placedAt, (scheduledFor ?? 0) - STEP_OFFSET_SECONDS[4] * 1000);
  return STEP_OFFSET_SECONDS.map((seconds, i) => (i < 2 ? placedAt : start) + seconds * 1000) as Steps;
}

export function orderStatus(part: OrderPart, now: number): number {
  return part.rejected
    ? REJECTED
    : (STATUS_SEQUENCE[part.steps.findLastIndex(start => start <= now)] ?? PLACED);
}

export const isFinished = (part: OrderPart, now: number) =>
  [REJECTED, DELIVERED].includes(orderStatus(part, now));

/** Starts the next step now and moves the later steps earlier by the same amount. */
export function advanceStatus(part: OrderPart, now: number): void {
  const next = part.steps.findIndex(start => start > now);
  if (next < 0 || part.rejected) return;
  const shift = part.steps[next]! - now;
  part.steps = part.steps.map((start, i) =>
    i < next ? start : i === next ? now : start === Infinity ? Infinity : start - shift,
  ) as Steps;
}

type NewOrder = Omit<Order, 'id' | 'number' | 'parts' | 'tipAfterOrder' | 'transactions'> & {
  tables?: Record<number, number>;
};

export function placeOrder(db: Database, order: NewOrder, id = db.sales.nextId++): Order {
  const {tables = {}, ...rest} = order;
  const scheduled = order.schedule.schedule_type === 'schedule' && order.schedule.scheduled_date_time;
  const placed: Order = {
    ...rest,
    id,
    number: String(1_000_000 + id),
    tipAfterOrder: 0,
    transactions: [],
    parts: order.bill.groups.map((group, g) => ({
      group,
      tableId: tables[group.vendor.id] ?? null,
      lines: group.items.map((item, i) => ({id: id * 100 + g * 10 + i, item, rating: null, returned: null})),
      steps: stepsFrom(order.placedAt, scheduled ? Date.parse(scheduled) : undefined),
      rejected: null,
    })),
  };
  db.sales.orders.push(placed);
  return placed;
}

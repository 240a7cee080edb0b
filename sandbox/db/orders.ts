/*
 * Turns a bill into a stored order and works out how far each part of it has come. placeOrder
 * fixes a start time for each step, orderStatus compares these times with the clock, and
 * advanceStatus makes progress by rewriting them, so no status is stored. A rejection overrides
 * the times.
 */
import type {Order, OrderPart, Step, Database} from './types';

export const PLACED = 1;
export const ACCEPTED = 2;
export const REJECTED = 3;
export const PROCESSING = 4;
export const ON_THE_WAY = 5;
export const DELIVERED = 6;

const STATUS_OF_STEP: Record<Step, number> = {
  placed: PLACED,
  accepted: ACCEPTED,
  processing: PROCESSING,
  onTheWay: ON_THE_WAY,
  delivered: DELIVERED,
};

/** The steps and the statuses of a successful order, in the order in which they happen. */
const STEPS: readonly Step[] = ['placed', 'accepted', 'processing', 'onTheWay', 'delivered'];
/**
 * Gives [1, 2, 4, 5, 6]. A rejection is not a step, so 3 is missing.
 */
export const STATUS_SEQUENCE = STEPS.map(step => STATUS_OF_STEP[step]);

const SECOND_MS = 1000;
const DELIVERY_MS = 140 * SECOND_MS;

/** Computes the start time of each step. No timers run: an order's status is derived from the clock. */
function stepsFrom(placedAt: number, scheduledFor = 0): OrderPart['steps'] {
  // Counts back from the scheduled time. An order placed at 0 s for 600 s starts at 460 s, so
  // processing begins at 485 s and delivery falls on 600 s.
  const start = Math.max(placedAt, scheduledFor - DELIVERY_MS);
  return {
    placed: placedAt,
    accepted: placedAt + 10 * SECOND_MS,
    processing: start + 25 * SECOND_MS,
    onTheWay: start + 50 * SECOND_MS,
    delivered: start + DELIVERY_MS,
  };
}

export function orderStatus(part: OrderPart, now: number): number {
  if (part.rejected) return REJECTED;
  // A step at Infinity stays ahead of the clock until advanceStatus gives it a time.
  return STATUS_OF_STEP[STEPS.findLast(step => part.steps[step] <= now) ?? 'placed'];
}

export const isFinished = (part: OrderPart, now: number) =>
  [REJECTED, DELIVERED].includes(orderStatus(part, now));

/** Starts the next step now and moves the later steps earlier by the same amount. */
export function advanceStatus(part: OrderPart, now: number): void {
  const next = STEPS.find(step => part.steps[step] > now);
  if (!next || part.rejected) return;
  const saved = part.steps[next] - now;
  part.steps[next] = now;
  for (const step of STEPS.slice(STEPS.indexOf(next) + 1)) {
    // If the next step was at Infinity, so is `saved`, and Infinity - Infinity would turn the
    // later steps into NaN.
    if (part.steps[step] !== Infinity) part.steps[step] -= saved;
  }
}

type NewOrder = Omit<Order, 'id' | 'number' | 'parts' | 'tipAfterOrder' | 'transactions'> & {
  tables?: Record<number, number>;
};

/**
 * The default id is evaluated only if the caller passes none, so orders with explicit ids leave
 * nextId alone.
 */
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

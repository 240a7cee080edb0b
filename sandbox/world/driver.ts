/*
 * Works out who drives an order, which messages the customer has had, how far a ride is and where
 * the driver stands. Nothing is remembered here: the answers follow from the part's step times and
 * the `now` that is handed in, so a change to `part.steps` shows at the next call. For the
 * position, a way through the streets is built and followed for the share of time that has passed.
 */
import {pointOf} from './accounts';
import {CENTRE, distance, wayBetween, type Point} from './city';
import {drawn, iconRef, pictureUrl, type ImageRef} from './picture';
import type {Order, OrderPart} from './records';

export type Driver = {
  id: number;
  name: string;
  phone: string;
  picture: ImageRef;
  colour: string;
  plate: string;
  rating: string;
};

/**
 * `driverOf` goes by the place in this list, not by `id`: order 2002 gives 2002 % 4 = 2, the third
 * driver. Adding or moving an entry hands existing orders to other drivers.
 */
const drivers: readonly Driver[] = [
  {
    id: 7,
    name: 'Jonas Wyss',
    phone: '+41795550107',
    picture: drawn('face', 'man-curly-hair', 'sky'),
    colour: 'Red',
    plate: 'LS 4821',
    rating: '4.9',
  },
  {
    id: 12,
    name: 'Aylin Demir',
    phone: '+41795550112',
    picture: drawn('face', 'woman-dark', 'lemon'),
    colour: 'Blue',
    plate: 'LS 1093',
    rating: '4.7',
  },
  {
    id: 23,
    name: 'Pavel Horak',
    phone: '+41795550123',
    picture: drawn('face', 'man-beard', 'mint'),
    colour: 'White',
    plate: 'LS 7756',
    rating: '4.8',
  },
  {
    id: 104,
    name: 'Noémie Rochat',
    phone: '+41795550104',
    picture: drawn('face', 'woman', 'rose'),
    colour: 'Green',
    plate: 'LS 3310',
    rating: '5.0',
  },
];

export const driverOf = (order: Order): Driver => drivers[order.id % drivers.length]!;

/** What the dispatcher tells the customer; one for each step after the first. */
const DELIVERY = [
  'Your order is confirmed',
  'The kitchen is at work',
  'Your order is on its way',
  'Your order has arrived',
];
const RIDE = [
  'A driver is on the way',
  'Your driver is around the corner',
  'You are on your way',
  'You have arrived',
];

export const stepIcons = ['check-mark-button', 'cooking', 'motor-scooter', 'house'].map(icon =>
  pictureUrl(iconRef(icon), 100),
);

/**
 * Message i belongs to step i + 1, as placing the order has no message. With steps at 0, 10, 25,
 * 50 and 140 seconds, the first two messages are out after 30 seconds.
 */
export const stepsTaken = (order: Order, part: OrderPart, now: number): string[] =>
  part.rejected ? [] : (order.ride ? RIDE : DELIVERY).filter((_, i) => part.steps[i + 1]! <= now);

export type RideStatus = 'unassigned' | 'assigned' | 'arrived' | 'completed';

export function rideStatus(order: Order, part: OrderPart, now: number): RideStatus {
  const [, accepted, , onTheWay, delivered] = part.steps;
  if (part.rejected || now < accepted) return 'unassigned';
  if (now >= delivered) return 'completed';
  return order.ride && now >= onTheWay ? 'arrived' : 'assigned';
}

/** From where to where an order travels. */
export function stopsOf(order: Order, part: OrderPart): Point[] {
  return order.ride?.tasks ?? [part.group.vendor.place, (order.address && pointOf(order.address)) ?? CENTRE];
}

/** Comes from the middle of town to the first stop, then takes the streets to the last one. */
export function driverPosition(order: Order, part: OrderPart, now: number): Point | undefined {
  const [, accepted, , onTheWay, delivered] = part.steps;
  if (part.rejected || now < accepted || now >= delivered) return undefined;
  const stops = stopsOf(order, part);
  if (now < onTheWay) return pointAlong(wayBetween(CENTRE, stops[0]!), share(accepted, onTheWay, now));
  return pointAlong(
    stops.slice(1).flatMap((stop, i) => wayBetween(stops[i]!, stop)),
    share(onTheWay, delivered, now),
  );
}

/** While the next step waits for the shop the driver takes two minutes, and then stands where his way ends. */
const share = (start: number, end: number, now: number) =>
  Math.min(1, (now - start) / (Number.isFinite(end) ? end - start : 120_000));

/**
 * Lengths of 100 and 300 metres and a part of 0.5 leave 200 metres to go: the first stretch uses
 * up 100, and the driver stands a third into the second.
 */
function pointAlong(way: readonly Point[], part: number): Point {
  const lengths = way.slice(1).map((point, i) => distance(way[i]!, point));
  let left = lengths.reduce((sum, length) => sum + length, 0) * part;
  for (const [i, length] of lengths.entries()) {
    // Ways that are joined repeat the point where they meet; dividing by that length of 0 would
    // give NaN.
    if (left <= length && length > 0) {
      const [from, to, within] = [way[i]!, way[i + 1]!, left / length];
      return {
        latitude: from.latitude + (to.latitude - from.latitude) * within,
        longitude: from.longitude + (to.longitude - from.longitude) * within,
      };
    }
    left -= length;
  }
  // Reached when every stretch has length 0, or when rounding leaves a tiny rest after the last
  // one.
  return way.at(-1)!;
}

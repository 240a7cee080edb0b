/*
 * Works out who drives an order, which steps are complete and where the driver is, using only the
 * order, the part's step times and the current time. No position or status is stored, so asking
 * again later is what moves the driver. `driverPosition` takes the stops from `orderStops`, joins
 * them with street paths and converts elapsed time into a distance along them.
 */
import {addressCoordinates} from './accounts';
import {CENTRE, distance, pathBetween, type Point} from './city';
import {generatedImage, iconRef, imageUrl, type ImageRef} from './imageRef';
import type {Order, OrderPart, Step} from './types';

type Driver = {
  id: number;
  name: string;
  phone: string;
  avatar: ImageRef;
  colour: string;
  plate: string;
  rating: string;
};

const drivers: readonly Driver[] = [
  {
    id: 7,
    name: 'Jonas Wyss',
    phone: '+41795550107',
    avatar: generatedImage('face', 'man-curly-hair', 'sky'),
    colour: 'Red',
    plate: 'LS 4821',
    rating: '4.9',
  },
  {
    id: 12,
    name: 'Aylin Demir',
    phone: '+41795550112',
    avatar: generatedImage('face', 'woman-dark', 'lemon'),
    colour: 'Blue',
    plate: 'LS 1093',
    rating: '4.7',
  },
  {
    id: 23,
    name: 'Pavel Horak',
    phone: '+41795550123',
    avatar: generatedImage('face', 'man-beard', 'mint'),
    colour: 'White',
    plate: 'LS 7756',
    rating: '4.8',
  },
  {
    id: 104,
    name: 'Noémie Rochat',
    phone: '+41795550104',
    avatar: generatedImage('face', 'woman', 'rose'),
    colour: 'Green',
    plate: 'LS 3310',
    rating: '5.0',
  },
];

/**
 * The same order gets the same driver on every call: id 10 gives index 2, the driver with id 23.
 * Changing the number of drivers reassigns existing orders.
 */
export const assignedDriver = (order: Order): Driver => drivers[order.id % drivers.length]!;

type StepTexts = Record<Exclude<Step, 'placed'>, string>;

/** The dispatcher's status texts. */
const DELIVERY_TEXTS: StepTexts = {
  accepted: 'Your order is confirmed',
  processing: 'The kitchen is at work',
  onTheWay: 'Your order is on its way',
  delivered: 'Your order has arrived',
};
const RIDE_TEXTS: StepTexts = {
  accepted: 'A driver is on the way',
  processing: 'Your driver is around the corner',
  onTheWay: 'You are on your way',
  delivered: 'You have arrived',
};

export const stepIcons = ['check-mark-button', 'cooking', 'motor-scooter', 'house'].map(icon =>
  imageUrl(iconRef(icon), 100),
);

export function completedSteps(order: Order, part: OrderPart, now: number): string[] {
  if (part.rejected) return [];
  const texts = Object.entries(order.ride ? RIDE_TEXTS : DELIVERY_TEXTS) as [Step, string][];
  // Texts keep the order in which the table declares them. A step still waiting for the vendor has
  // the time Infinity and is left out.
  return texts.filter(([step]) => part.steps[step] <= now).map(([, text]) => text);
}

type RideStatus = 'unassigned' | 'assigned' | 'arrived' | 'completed';

export function rideStatus(order: Order, part: OrderPart, now: number): RideStatus {
  const {accepted, onTheWay, delivered} = part.steps;
  if (part.rejected || now < accepted) return 'unassigned';
  if (now >= delivered) return 'completed';
  // Only rides report `arrived`; a delivery stays `assigned` until it is delivered.
  return order.ride && now >= onTheWay ? 'arrived' : 'assigned';
}

/** Returns a ride's stops, or the vendor's location and the delivery address. */
export function orderStops(order: Order, part: OrderPart): Point[] {
  // An order with neither a ride nor an address ends at the city centre.
  return (
    order.ride?.tasks ?? [
      part.group.vendor.place,
      (order.address && addressCoordinates(order.address)) ?? CENTRE,
    ]
  );
}

/** Returns the driver's position on the route from the city centre to the first stop and on to the last. */
export function driverPosition(order: Order, part: OrderPart, now: number): Point | undefined {
  const {accepted, onTheWay, delivered} = part.steps;
  if (part.rejected || now < accepted) return undefined;
  // After a ride, the dispatcher keeps reporting the last position.
  if (now >= delivered) return order.ride?.tasks.at(-1);
  const stops = orderStops(order, part);
  // The earlier checks ensure `accepted <= now < onTheWay`, so the duration passed to `progress`
  // is above zero.
  if (now < onTheWay) return pointAlong(pathBetween(CENTRE, stops[0]!), progress(accepted, onTheWay, now));
  // `slice(1)` shifts the index, so `stops[i]` is the stop before `stop`. Three stops give the
  // paths 0 to 1 and 1 to 2, joined into one.
  return pointAlong(
    stops.slice(1).flatMap((stop, i) => pathBetween(stops[i]!, stop)),
    progress(onTheWay, delivered, now),
  );
}

/**
 * Returns progress from 0 to 1. If the next step waits for the vendor (`end` is Infinity), the driver takes
 * two minutes and then stops at the end of the path.
 */
const progress = (start: number, end: number, now: number) =>
  Math.min(1, (now - start) / (Number.isFinite(end) ? end - start : 120_000));

/**
 * Walks the path by distance, so speed is even however the points are spaced. With lengths 100 and
 * 300 and a fraction of 0.5, 200 remain; the first segment uses up 100, and the result lies a
 * third of the way along the second.
 */
function pointAlong(path: readonly Point[], fraction: number): Point {
  const lengths = path.slice(1).map((point, i) => distance(path[i]!, point));
  let remaining = lengths.reduce((sum, length) => sum + length, 0) * fraction;
  for (const [i, length] of lengths.entries()) {
    // Joined paths repeat their corner points. Skipping zero lengths avoids 0 / 0, which would
    // give NaN coordinates.
    if (remaining <= length && length > 0) {
      const [from, to, t] = [path[i]!, path[i + 1]!, remaining / length];
      return {
        latitude: from.latitude + (to.latitude - from.latitude) * t,
        longitude: from.longitude + (to.longitude - from.longitude) * t,
      };
    }
    remaining -= length;
  }
  // Reached when no segment has a length, or when rounding leaves a tiny remainder.
  return path.at(-1)!;
}

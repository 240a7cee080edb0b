import type {Numeric} from '@/domain/flag';
import {Strings} from '@/languages/strings';

/** A route's length in kilometres and its duration in minutes: strings with two decimals, or 0 while unknown. */
export type Trip = {totalDistance: Numeric; totalDuration: Numeric};

export const tripOf = (route: {metres: number; seconds: number} | undefined): Trip => ({
  totalDistance: route ? (route.metres / 1000).toFixed(2) : 0,
  totalDuration: route ? (route.seconds / 60).toFixed(2) : 0,
});

export const distanceText = (kilometres: Numeric) => `${kilometres} ${Strings.UNIT_KILOMETRES}`;

export const durationText = (minutes: Numeric) =>
  Number(minutes) < 60
    ? `${minutes} ${Strings.UNIT_MINUTES}`
    : `${(Number(minutes) / 60).toFixed(2)} ${Strings.UNIT_HOURS}`;

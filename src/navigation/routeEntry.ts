import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';
import {notImplemented} from '@/components/NotImplementedScreen';
import type {RouteName} from '@/routing/routes';

/** A screen names its own properties. */
export type GetScreen = () => ComponentType<any>;

export type RouteOptions = NativeStackNavigationOptions & {
  /** The screen lives only while it is in front: coming back starts it afresh. */
  fresh?: true;
};

/**
 * One route of a stack: its name, its screen, the screens of the designs that have their own (by home layout number),
 * and what is special about it. A design for which `null` stands does not have the route.
 */
export type RouteEntry = readonly [
  route: RouteName,
  screen: GetScreen | null,
  others?: {readonly [Layout in 2 | 3 | 4]?: GetScreen | null} | undefined,
  options?: RouteOptions,
];

/** The tenant's settings may hold any layout number, or a text: all but the known numbers mean the first design. */
export function screenFor([, first, others]: RouteEntry, layout: unknown): GetScreen | null {
  const own = layout === 2 || layout === 3 || layout === 4 ? others?.[layout] : undefined;
  return own === undefined ? first : own;
}

/** What can be shown today: a design whose own screen is still to come wears the first design's. */
export const resolveScreen = (row: RouteEntry, layout: unknown): GetScreen | null => {
  const chosen = screenFor(row, layout);
  return chosen === notImplemented ? (row[1] ?? notImplemented) : chosen;
};

import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';
import type {RouteName} from '@/routing/params';

/** Returns a screen component. The props are `any` because each screen declares its own. */
export type GetScreen = () => ComponentType<any>;

/** One route of a stack. A `null` screen means that the route doesn't exist in that design. */
export type RouteEntry = {
  name: RouteName;
  /** The default screen, used by design 1 and by any design without an override. */
  screen: GetScreen | null;
  /** Overrides by the tenant's home layout number. */
  designs?: {readonly [Layout in 2 | 3 | 4]?: GetScreen | null};
  options?: NativeStackNavigationOptions;
  /** Unmounts the screen when it loses focus, so that it starts with fresh state on return. */
  unmountOnBlur?: true;
};

/**
 * Returns the screen for a layout. The setting can be any number or a string; unknown values get the default.
 */
export function getScreenForLayout({screen, designs}: RouteEntry, layout: unknown): GetScreen | null {
  const override = layout === 2 || layout === 3 || layout === 4 ? designs?.[layout] : undefined;
  return override === undefined ? screen : override;
}

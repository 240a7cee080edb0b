import {lazy, Suspense} from 'react';
import {launch} from '@/platform/launch';
import type {RouteName} from '@/routing/routes';
import type {RouteEntry} from '../routeEntry';

const Screen = lazy(async () => {
  const getScreen = (await import('./previews')).previews[launch.preview ?? ''];
  if (!getScreen) throw new Error(`There is no preview named ${launch.preview}`);
  return {default: getScreen()};
});

const Preview = (props: object) => (
  <Suspense>
    <Screen {...props} />
  </Suspense>
);

/** `/?preview=Name` shows a screen that has no route, on top of the running app. */
export const previewRoutes: readonly RouteEntry[] = launch.preview
  ? [{name: 'preview' as RouteName, screen: () => Preview}]
  : [];

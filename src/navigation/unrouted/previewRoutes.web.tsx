import {lazy, Suspense} from 'react';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {launch} from '@/platform/launch';
import type {RouteName} from '@/routing/params';
import type {RouteEntry} from '../routeEntry';

const Screen = lazy(async () => {
  const getScreen = (await import('./previews')).previews[launch.preview ?? ''];
  if (!getScreen) throw new Error(`There is no preview named ${launch.preview}`);
  return {default: getScreen()};
});

// Tests and the gallery wait until no skeleton is left.
const Preview = (props: object) => (
  <Suspense fallback={<SkeletonBox height={48} />}>
    <Screen {...props} />
  </Suspense>
);

/** `/?preview=Name` shows a screen that has no route, on top of the running app. */
export const previewRoutes: readonly RouteEntry[] = launch.preview
  ? [{name: 'preview' as RouteName, screen: () => Preview}]
  : [];

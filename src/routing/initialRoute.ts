import type {AppSettings} from '@/domain/tenant/settings';
import type {RouteName} from './params';

export type InitialRoute = {name: RouteName; params?: {images: NonNullable<AppSettings['dynamic_tutorial']>}};

/**
 * Returns the first route: the loading screen until the tenant's settings are stored, then the intro once,
 * then the tabs.
 */
export function getInitialRoute(settings: Partial<AppSettings>, introSeen: boolean): InitialRoute {
  if (!settings.profile) return {name: 'shortCode'};
  const images = settings.dynamic_tutorial ?? [];
  return images.length && !introSeen ? {name: 'app_intro', params: {images}} : {name: 'tabRoutes'};
}

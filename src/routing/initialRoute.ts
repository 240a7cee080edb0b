import type {RouteName} from './routes';
import type {AppSettings} from '@/domain/tenant/settings';

export type InitialRoute = {name: RouteName; params?: {images: NonNullable<AppSettings['dynamic_tutorial']>}};

/** Where the app opens: without the tenant's settings there is nothing to show yet; the intro comes once. */
export function getInitialRoute(settings: Partial<AppSettings>, introSeen: boolean): InitialRoute {
  if (!settings.profile) return {name: 'shortCode'};
  const images = settings.dynamic_tutorial ?? [];
  return images.length && !introSeen ? {name: 'app_intro', params: {images}} : {name: 'tabRoutes'};
}

import type {RouteEntry} from '../routeEntry';

/** Previews exist only in the browser, so the screens without a route stay out of the native bundles. */
export const previewRoutes: readonly RouteEntry[] = [];

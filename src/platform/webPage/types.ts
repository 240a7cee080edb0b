import type {ComponentType} from 'react';

/** With a `body`, which is a URL-encoded form, the page is requested by POST. */
export type PageRequest = {url: string; headers?: Record<string, string>; body?: string};

export type WebPageProps = PageRequest & {
  /** Called for every URL the page loads, including the first. The same URL may be reported twice. */
  onNavigate?: (url: string) => void;
  /** Called when a page cannot be loaded. `hasLoaded` is true if an earlier one could: the user may have acted on it. */
  onError?: (hasLoaded: boolean) => void;
};

/** Embeds an external web page and fills its parent. */
export type WebPageComponent = ComponentType<WebPageProps>;

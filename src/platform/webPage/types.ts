import type {ComponentType} from 'react';

export type WebPageProps = {
  url: string;
  /** Called for every URL the page loads, including the first. The same URL may be reported twice. */
  onNavigate?: (url: string) => void;
};

/** Embeds an external web page and fills its parent. */
export type WebPageComponent = ComponentType<WebPageProps>;

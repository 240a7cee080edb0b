import type {ComponentType} from 'react';

export type WebPageProps = {
  url: string;
  /** Every address that the page goes to, the first one included. One address may be told twice. */
  onNavigate?: (url: string) => void;
};

/** A page of somebody else inside a screen. It fills the room that it is given. */
export type WebPage = ComponentType<WebPageProps>;

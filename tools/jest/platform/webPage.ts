/** Renders as a host element, whose props tests can read. */
export const WebPage = 'WebPage';

import type {FlashListProps} from '@shopify/flash-list';

/** Props that every virtualised list has on this platform. */
export type PlatformListProps = Pick<
  FlashListProps<unknown>,
  'CellRendererComponent' | 'refreshControl' | 'scrollEventThrottle'
>;

import type {ScrollViewProps} from 'react-native';

// On the web, paging snaps to each child. On Android it would limit a swipe to one row.
export const snapTo = (_rowHeight: number): ScrollViewProps => ({pagingEnabled: true});

import type {ScrollViewProps} from 'react-native';

// In a browser every row is a page of its own; on Android this would move one row at a time.
export const snapTo = (_row: number): ScrollViewProps => ({pagingEnabled: true});

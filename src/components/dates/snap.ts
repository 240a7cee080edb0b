import type {ScrollViewProps} from 'react-native';

/** Lets a scroll view come to rest on a whole row. */
export const snapTo = (row: number): ScrollViewProps => ({snapToInterval: row, decelerationRate: 'fast'});

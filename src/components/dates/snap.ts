import type {ScrollViewProps} from 'react-native';

/** Returns the props that make a scroll view snap to whole rows. */
export const snapTo = (rowHeight: number): ScrollViewProps => ({
  snapToInterval: rowHeight,
  decelerationRate: 'fast',
});

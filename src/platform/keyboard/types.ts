import type {ComponentType} from 'react';
import type {ScrollViewProps, ViewProps} from 'react-native';

/** A scroll view that keeps the focused input above the keyboard. */
export type KeyboardScrollComponent = ComponentType<ScrollViewProps>;

/** A view that adds bottom padding for the keyboard. */
export type KeyboardAvoiderComponent = ComponentType<
  ViewProps & {
    /** Pass false if it contains a `KeyboardScroll`, or both would make room for the keyboard. */
    enabled?: boolean;
  }
>;

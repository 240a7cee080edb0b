import type {ComponentType} from 'react';
import type {ScrollViewProps, ViewProps} from 'react-native';

/** A page that scrolls and keeps the field in use above the keyboard. */
export type KeyboardScroll = ComponentType<ScrollViewProps>;

/** Gives up as much room at its foot as the keyboard takes. */
export type AboveKeyboard = ComponentType<
  ViewProps & {
    /** False where a scrolling page inside looks after its fields: two would make room twice. */
    enabled?: boolean;
  }
>;

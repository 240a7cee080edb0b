import type {ComponentType} from 'react';
import type {ScrollViewProps} from 'react-native';

/** A page that scrolls and keeps the field in use above the keyboard. */
export type KeyboardScroll = ComponentType<ScrollViewProps>;

import type {ReactElement, Ref} from 'react';
import type {ImageRequireSource, StyleProp, ViewStyle} from 'react-native';
import type {Point} from '../position/types';

export type Marker = {
  key: string;
  at: Point;
  /** Drawn in its own size. */
  picture: ImageRequireSource;
  /** Its tip stands on the spot, not its middle. */
  isPin?: boolean;
  /** Seen from above and heading north. It drives to each new place, facing the way it goes. */
  drives?: boolean;
};

export type MapHandle = {
  /** Moves the map so that all of these can be seen. */
  show(points: readonly Point[]): void;
};

export type MapProps = {
  /** What can be seen at first: one point with its surroundings, or several. Later it is the person's to move. */
  start: readonly Point[];
  markers?: readonly Marker[];
  line?: {through: readonly Point[]; colour: string};
  /** A small picture of a place, on which nothing moves. */
  still?: boolean;
  ref?: Ref<MapHandle>;
  /** Must give it a size. */
  style?: StyleProp<ViewStyle>;
};

export type MapView = (props: MapProps) => ReactElement;

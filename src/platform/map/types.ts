import type {ReactElement, Ref} from 'react';
import type {ImageRequireSource, StyleProp, ViewStyle} from 'react-native';
import type {Point} from '../position/types';

export type Marker = {
  key: string;
  coordinate: Point;
  /** Rendered at its intrinsic size. */
  image: ImageRequireSource;
  /** Anchors the image at its bottom centre instead of its centre. */
  isPin?: boolean;
  /**
   * Animates to each new coordinate and rotates to face the direction of travel. The image must point north.
   */
  animated?: boolean;
  /** Always shown, above the image or below it. */
  label?: ReactElement;
  isLabelBelow?: boolean;
  /** Shown when the marker is tapped. */
  callout?: {title: string; description: string};
};

/** A rule of Google's JSON map styling format. */
export type MapStyleRule = {featureType?: string; elementType?: string; stylers: object[]};

export type MapHandle = {
  /** Moves the map so that all points are visible. */
  fitTo(points: readonly Point[]): void;
};

export type MapProps = {
  /** The points visible at first. Later changes are ignored, because the user may have moved the map. */
  initialPoints: readonly Point[];
  /** The area visible at first, in degrees. Defaults to what the points need. */
  initialSpan?: {latitudeDelta: number; longitudeDelta: number};
  /** Called when the map starts to move. `onRegionSettled` follows. */
  onRegionChangeStart?: () => void;
  /** Called when the user starts to move the map. It also moves by itself, after its first layout for example. */
  onGestureStart?: () => void;
  /** Called with the map's centre each time it stops moving. */
  onRegionSettled?: (centre: Point) => void;
  markers?: readonly Marker[];
  polyline?: {points: readonly Point[]; colour: string; width?: number};
  /** The share of the map's width that stays free on each side of the points, for labels. */
  sideMargin?: number;
  customStyle?: MapStyleRule[];
  showsUserLocation?: boolean;
  /** Disables all gestures, for a small preview of a place. */
  isStatic?: boolean;
  ref?: Ref<MapHandle>;
  /** Must set a size. */
  style?: StyleProp<ViewStyle>;
};

export type MapViewComponent = (props: MapProps) => ReactElement;

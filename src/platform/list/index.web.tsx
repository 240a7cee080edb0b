import {useLayoutEffect, useRef} from 'react';
import {View, type ViewProps, type ViewStyle} from 'react-native';
import type {PlatformListProps} from './types';

type CellProps = ViewProps & {style: ViewStyle};

function BrowserCell({style: {left, ...style}, onLayout, ...cell}: CellProps) {
  // React Native Web measures in a timeout, then calls the `onLayout` from before it. The list throws if the row has been
  // removed meanwhile.
  const currentOnLayout = useRef(onLayout);
  useLayoutEffect(() => {
    currentOnLayout.current = onLayout;
    return () => void (currentOnLayout.current = undefined);
  }, [onLayout]);

  // The list positions columns with `left`, which the browser doesn't flip in right-to-left layouts.
  return (
    <View {...cell} onLayout={event => currentOnLayout.current?.(event)} style={[style, {start: left}]} />
  );
}

export const platformListProps: PlatformListProps = {
  CellRendererComponent: BrowserCell,
  // The list renders once when a row enters and once when another leaves. In two frames, both often happen together.
  scrollEventThrottle: 30,
  // React Native Web has no pull-to-refresh: it would only wrap the list in a second scrolling element.
  refreshControl: undefined,
};

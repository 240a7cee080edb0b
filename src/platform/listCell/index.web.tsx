import {useLayoutEffect, useRef} from 'react';
import {View} from 'react-native';
import type {CellProps, ListCellComponent} from './types';

function BrowserCell({style: {left, ...style}, onLayout, ...cell}: CellProps) {
  // The browser reports a layout late, to the handler of that time. The list throws if the row has gone meanwhile.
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

export const ListCell: ListCellComponent = BrowserCell;

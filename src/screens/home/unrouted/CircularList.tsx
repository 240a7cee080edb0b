import {useRef, useState, type ReactNode} from 'react';
import {StyleSheet, View, type GestureResponderEvent} from 'react-native';
import {Tap} from '@/components/Tap';

type Props<Item> = {
  /** New data turns the circle back to its start. */
  data: readonly Item[] | null | undefined;
  /** The number of places on the circle. Further items are left out. */
  slots: number;
  radius: number;
  itemSize: number;
  renderItem: (item: Item) => ReactNode;
  onPressItem: (item: Item) => void;
  /** The content of the centre. */
  children: ReactNode;
};

const DRAG_DISTANCE = 8;

/** Items on a circle that follows the finger. */
export function CircularList<Item>({
  data,
  slots,
  radius,
  itemSize,
  renderItem,
  onPressItem,
  children,
}: Props<Item>) {
  const [turn, setTurn] = useState({data, angle: 0});
  const wasDragged = useRef(false);
  const angle = turn.data === data ? turn.angle : 0;
  const size = 2 * radius + itemSize;
  const circle = useRef<View>(null);
  const start = useRef({x: 0, y: 0, angle: 0, centreX: 0, centreY: 0});

  function recordStart({nativeEvent: {pageX: x, pageY: y}}: GestureResponderEvent) {
    start.current = {...start.current, x, y, angle};
    wasDragged.current = false;
    circle.current?.measureInWindow((left, top) => {
      start.current = {...start.current, centreX: left + size / 2, centreY: top + size / 2};
    });
    return false; // the item handles a tap
  }

  function rotate({nativeEvent: {pageX, pageY}}: GestureResponderEvent) {
    wasDragged.current = true;
    const from = start.current;
    const bearing = (x: number, y: number) => Math.atan2(y - from.centreY, x - from.centreX);
    setTurn({data, angle: from.angle + bearing(pageX, pageY) - bearing(from.x, from.y)});
  }

  function press(item: Item) {
    // A drag ends on the item where it began, so a browser also sends a click.
    if (!wasDragged.current) onPressItem(item);
    wasDragged.current = false;
  }

  return (
    <View
      ref={circle}
      onStartShouldSetResponderCapture={recordStart}
      onMoveShouldSetResponderCapture={({nativeEvent: {pageX, pageY}}) =>
        Math.hypot(pageX - start.current.x, pageY - start.current.y) > DRAG_DISTANCE
      }
      onResponderMove={rotate}
      style={[styles.circle, {width: size, height: size}]}
    >
      {children}
      {data?.slice(0, slots).map((item, index) => {
        const at = angle + (2 * Math.PI * index) / slots;
        const transform = [{translateX: radius * Math.sin(at)}, {translateY: -radius * Math.cos(at)}];
        return (
          <Tap
            key={index}
            activeOpacity={0.8}
            onPress={() => press(item)}
            style={[styles.item, {width: itemSize, height: itemSize, transform}]}
          >
            {renderItem(item)}
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {alignItems: 'center', justifyContent: 'center', userSelect: 'none'},
  item: {position: 'absolute'},
});

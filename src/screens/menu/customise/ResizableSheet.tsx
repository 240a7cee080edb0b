import {useState, type ReactNode} from 'react';
import {Animated, PanResponder, View} from 'react-native';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {playHapticEffect} from '@/platform/haptics';
import {gutter, height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useStableCallback} from '@/utils/useStableCallback';

const LOW = height / 1.5;
const HIGH = height / 1.25;
/** A flick counts as if it went on for this long. */
const FLICK_MS = 200;

function createDrag(onClose: () => void) {
  const sheetHeight = new Animated.Value(LOW);
  let snapPoint = LOW;
  function snapTo(point: number) {
    if (point !== snapPoint) playHapticEffect('impactMedium');
    snapPoint = point;
    if (point === 0) onClose();
    else Animated.timing(sheetHeight, {toValue: point, duration: 180, useNativeDriver: false}).start();
  }
  const {panHandlers} = PanResponder.create({
    onMoveShouldSetPanResponder: (_, {dx, dy}) => Math.abs(dy) > Math.max(4, Math.abs(dx)),
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_, {dy}) => sheetHeight.setValue(Math.min(HIGH, snapPoint - dy)),
    onPanResponderRelease(_, {dy, vy}) {
      const target = snapPoint - dy - vy * FLICK_MS;
      snapTo(target < LOW * 0.7 ? 0 : target < (LOW + HIGH) / 2 ? LOW : HIGH);
    },
    onPanResponderTerminate: () => snapTo(snapPoint),
  });
  return {sheetHeight, panHandlers};
}

type Props = {title: string; onClose: () => void; children: ReactNode};

/**
 * A sheet that is dragged by its header between two heights, or shut. Its height changes rather than its position, so
 * a footer stays in view.
 */
export function ResizableSheet({title, onClose, children}: Props) {
  const styles = useStyles();
  const close = useStableCallback(onClose);
  const [{sheetHeight, panHandlers}] = useState(() => createDrag(close));
  return (
    <Animated.View style={[styles.sheet, {height: sheetHeight}]}>
      <View {...panHandlers} style={styles.header}>
        <View style={styles.handle} />
        <SheetHeader title={title} onClose={onClose} />
      </View>
      {children}
    </Animated.View>
  );
}

const useStyles = makeStyles(t => ({
  sheet: {
    borderTopStartRadius: t.radius.xxl,
    borderTopEndRadius: t.radius.xxl,
    overflow: 'hidden',
    backgroundColor: t.surface,
  },
  header: {paddingHorizontal: gutter, userSelect: 'none'},
  handle: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginTop: 8,
    borderRadius: t.radius.full,
    backgroundColor: t.border,
  },
}));

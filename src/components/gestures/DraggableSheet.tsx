import BottomSheet from '@gorhom/bottom-sheet';
import {createContext, use, type ReactNode, type Ref} from 'react';
import {View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {fill} from '@/theme/common';
import {makeStyles} from '@/theme/styles';

export type DraggableSheetProps = {
  children?: ReactNode;
  /** The two heights that the sheet snaps to. */
  minSnapPoint?: number;
  maxSnapPoint?: number;
  /** The initial snap point: 0 for `minSnapPoint`, 1 for `maxSnapPoint`. */
  index?: number;
  enableContentPanningGesture?: boolean;
  sheetRef?: Ref<BottomSheet>;
  /** Shown below the grab bar. The sheet can be dragged by it. */
  header?: ReactNode;
  /** Called with the index of the snap point at which the sheet has come to rest. */
  onChange?: (index: number) => void;
};

/**
 * Passes the header to `Handle`, which `BottomSheet` renders with its own props. An inline component would remount on
 * every render, even during a drag.
 */
const HeaderContext = createContext<ReactNode>(null);

function Handle() {
  const styles = useStyles();
  return (
    <View>
      <View style={styles.grabBar} />
      {use(HeaderContext)}
    </View>
  );
}

const Background = () => <View style={useStyles().background} />;

/** The lazily loaded implementation of `BottomSheetWrapper`. */
export function DraggableSheet({
  children,
  minSnapPoint = 0,
  maxSnapPoint = 0,
  index = 0,
  enableContentPanningGesture = false,
  sheetRef,
  header,
  onChange,
}: DraggableSheetProps) {
  return (
    <GestureHandlerRootView style={fill} pointerEvents="box-none">
      <HeaderContext value={header}>
        <BottomSheet
          ref={sheetRef}
          snapPoints={[minSnapPoint, maxSnapPoint]}
          enableDynamicSizing={false}
          index={index}
          onChange={onChange}
          backgroundComponent={Background}
          handleComponent={Handle}
          // By default the sheet is one slider to a screen reader, which hides its content.
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          enableContentPanningGesture={enableContentPanningGesture}
        >
          {children}
        </BottomSheet>
      </HeaderContext>
    </GestureHandlerRootView>
  );
}

const useStyles = makeStyles(t => ({
  background: {
    ...fill,
    borderTopStartRadius: t.radius.xxl,
    borderTopEndRadius: t.radius.xxl,
    backgroundColor: t.surface,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.12)',
  },
  grabBar: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: 10,
    borderRadius: t.radius.full,
    backgroundColor: t.textMuted,
  },
}));

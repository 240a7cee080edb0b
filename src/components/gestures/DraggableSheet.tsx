import BottomSheet from '@gorhom/bottom-sheet';
import type {ReactNode, Ref} from 'react';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {fill} from '@/theme/common';
import {useTheme} from '@/theme/theme';

export type DraggableSheetProps = {
  children?: ReactNode;
  /** The two heights that the sheet snaps to. */
  minSnapPoint?: number;
  maxSnapPoint?: number;
  /** The initial snap point: 0 for `minSnapPoint`, 1 for `maxSnapPoint`. */
  index?: number;
  enableContentPanningGesture?: boolean;
  sheetRef?: Ref<BottomSheet>;
};

/** The lazily loaded implementation of `BottomSheetWrapper`. */
export function DraggableSheet({
  children,
  minSnapPoint = 0,
  maxSnapPoint = 0,
  index = 0,
  enableContentPanningGesture = false,
  sheetRef,
}: DraggableSheetProps) {
  const {surface, textMuted} = useTheme();
  return (
    <GestureHandlerRootView style={fill} pointerEvents="box-none">
      <BottomSheet
        ref={sheetRef}
        snapPoints={[minSnapPoint, maxSnapPoint]}
        enableDynamicSizing={false}
        index={index}
        backgroundStyle={{backgroundColor: surface}}
        handleIndicatorStyle={{backgroundColor: textMuted}}
        enableContentPanningGesture={enableContentPanningGesture}
      >
        {children}
      </BottomSheet>
    </GestureHandlerRootView>
  );
}

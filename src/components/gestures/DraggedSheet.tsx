import BottomSheet from '@gorhom/bottom-sheet';
import type {ReactNode, Ref} from 'react';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {fill} from '@/theme/common';
import {useTheme} from '@/theme/theme';

export type DraggedSheetProps = {
  children?: ReactNode;
  /** The two heights at which the sheet rests. */
  minSnapPoint?: number;
  maxSnapPoint?: number;
  /** 0 opens it low, 1 high. */
  index?: number;
  enableContentPanningGesture?: boolean;
  sheetRef?: Ref<BottomSheet>;
};

/** A sheet that lies over a screen for good and is dragged between two heights. */
export function DraggedSheet({
  children,
  minSnapPoint = 0,
  maxSnapPoint = 0,
  index = 0,
  enableContentPanningGesture = false,
  sheetRef,
}: DraggedSheetProps) {
  const {surface, textFaint} = useTheme();
  return (
    <GestureHandlerRootView style={fill} pointerEvents="box-none">
      <BottomSheet
        ref={sheetRef}
        snapPoints={[minSnapPoint, maxSnapPoint]}
        enableDynamicSizing={false}
        index={index}
        backgroundStyle={{backgroundColor: surface}}
        handleIndicatorStyle={{backgroundColor: textFaint}}
        enableContentPanningGesture={enableContentPanningGesture}
      >
        {children}
      </BottomSheet>
    </GestureHandlerRootView>
  );
}

import {Suspense} from 'react';
import type {DraggedSheetProps} from '@/components/gestures/DraggedSheet';
import {DraggedSheet} from '@/components/gestures/lazy';

/** A sheet that lies over a screen for good and is dragged between two heights. */
export const BottomSheetWrapper = (props: DraggedSheetProps) => (
  <Suspense fallback={null}>
    <DraggedSheet {...props} />
  </Suspense>
);

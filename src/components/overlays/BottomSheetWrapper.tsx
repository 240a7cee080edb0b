import {Suspense} from 'react';
import type {DraggableSheetProps} from '@/components/gestures/DraggableSheet';
import {DraggableSheet} from '@/components/gestures/lazy';

/** A persistent bottom sheet that the user drags between two heights. */
export const BottomSheetWrapper = (props: DraggableSheetProps) => (
  <Suspense fallback={null}>
    <DraggableSheet {...props} />
  </Suspense>
);

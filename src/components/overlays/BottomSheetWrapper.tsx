import {Suspense} from 'react';
import type {DraggedSheetProps} from '../moving/DraggedSheet';
import {DraggedSheet} from '../moving/later';

/** A sheet that lies over a screen for good and is dragged between two heights. */
export const BottomSheetWrapper = (props: DraggedSheetProps) => (
  <Suspense fallback={null}>
    <DraggedSheet {...props} />
  </Suspense>
);

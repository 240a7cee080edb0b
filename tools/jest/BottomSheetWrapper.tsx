import type {DraggableSheetProps} from '@/components/gestures/DraggableSheet';

/** Renders the sheet's content in place. Dragging is checked in the browser. */
export const BottomSheetWrapper = ({header, children}: DraggableSheetProps) => (
  <>
    {header}
    {children}
  </>
);

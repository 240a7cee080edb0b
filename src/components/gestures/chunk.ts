// Whatever follows a finger needs the motion and gesture libraries, which are as large as the rest of the first screen.
// They are fetched together by `later.tsx`; nothing else may import from this folder.
export {DraggedSheet} from './DraggedSheet';
export {SnappingCarousel} from './SnappingCarousel';
export {ZoomingPicture} from './ZoomingPicture';

// These components need the animation and gesture libraries, which are as large as the rest of the first
// screen's code. `lazy.tsx` loads them as one chunk; code outside this folder must import them from there.
export {DraggableSheet} from './DraggableSheet';
export {SnappingCarousel} from './SnappingCarousel';
export {PinchZoomPicture} from './PinchZoomPicture';
export {SwipeToDelete} from './SwipeToDelete';
export {SwipeToReveal} from './SwipeToReveal';

import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap, type Picture} from './images';

/** The way back looks different in each of the home page's designs. */
export function useBackPicture(): Picture {
  const layout = useAppSelector(selectLayout);
  if (layout === 2) return ImageMap.backArrow;
  if (layout === 3) return ImageMap.icBackb;
  return ImageMap.back;
}

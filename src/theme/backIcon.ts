import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap, type BundledImage} from './images';

/** Returns the back icon of the tenant's home page design. */
export function useBackIcon(): BundledImage {
  const layout = useAppSelector(selectLayout);
  if (layout === 2) return ImageMap.backArrow;
  if (layout === 3) return ImageMap.icBackb;
  return ImageMap.back;
}

import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap, type BundledImage} from './images';

const icons: Partial<Record<number, keyof typeof ImageMap>> = {2: 'backArrow', 3: 'icBackb'};

/** Returns the back icon of the tenant's home page design. */
export const useBackIcon = (): BundledImage => ImageMap[icons[useAppSelector(selectLayout) ?? 1] ?? 'back'];

import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from './images';

const icons: Partial<Record<number, keyof typeof ImageMap>> = {3: 'icSearchb'};

/** Returns the search icon of the tenant's home page design. */
export const useSearchIcon = () => ImageMap[icons[useAppSelector(selectLayout) ?? 1] ?? 'search'];

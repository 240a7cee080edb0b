import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from './images';

/** Returns the search icon of the tenant's home page design. */
export const useSearchIcon = () =>
  useAppSelector(selectLayout) === 3 ? ImageMap.icSearchb : ImageMap.search;

import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from './images';

/** The glass that leads to the search, in the tenant's design. */
export const useSearchPicture = () =>
  useAppSelector(selectLayout) === 3 ? ImageMap.icSearchb : ImageMap.search;

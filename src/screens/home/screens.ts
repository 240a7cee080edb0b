import {toCome} from '@/components/PlainPage';
import {CategoryBrands} from './CategoryBrands';
import {Home} from './Home';

export const homeScreens = {
  Home: () => Home,
  ViewAllData: toCome,
  CategoryBrands: () => CategoryBrands,
};

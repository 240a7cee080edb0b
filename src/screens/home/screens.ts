import {notImplemented} from '@/components/NotImplementedScreen';
import {CategoryBrands} from './CategoryBrands';
import {Home} from './Home';

export const homeScreens = {
  Home: () => Home,
  ViewAllData: notImplemented,
  CategoryBrands: () => CategoryBrands,
};

/*
 * Pairs each home route name with a function that returns its component.
 */
import {CategoryBrands} from './CategoryBrands';
import {Home} from './Home';
import {ViewAllData} from './ViewAllData';

export const homeScreens = {
  Home: () => Home,
  ViewAllData: () => ViewAllData,
  CategoryBrands: () => CategoryBrands,
};

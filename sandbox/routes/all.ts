import type {Route} from '../engine/route';
import {catalogueRoutes} from './catalogue';
import {homeRoutes} from './home';
import {settingsRoutes} from './settings';

export const routes: readonly Route[] = [
  ...settingsRoutes,
  ...homeRoutes,
  ...catalogueRoutes,
];

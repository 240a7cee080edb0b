import type {ComponentType} from 'react';
import type {HomeModel} from '@/models/home/useHome';
import {DashBoardHeaderOne} from './DashBoardHeaderOne';
import {DashBoardOne} from './DashBoardOne';

type Face = ComponentType<{home: HomeModel}>;
type Dashboard = {Header: Face; Body: Face};

const first: Dashboard = {Header: DashBoardHeaderOne, Body: DashBoardOne};

/** How the home screen looks, by home layout number. A design that is not here yet wears the first one. */
const dashboards: Record<number, Dashboard | undefined> = {1: first};

export const dashboardFor = (layout: number | undefined): Dashboard => dashboards[layout ?? 1] ?? first;

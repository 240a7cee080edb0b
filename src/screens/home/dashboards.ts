import type {ComponentType} from 'react';
import type {HomeModel} from '@/models/home/useHome';
import {DashBoardHeaderOne} from './DashBoardHeaderOne';
import {DashBoardOne} from './DashBoardOne';

type DashboardView = ComponentType<{home: HomeModel}>;
type Dashboard = {Header: DashboardView; Body: DashboardView};

const dashboardOne: Dashboard = {Header: DashBoardHeaderOne, Body: DashBoardOne};

/** The home screen's views by layout number. Layouts that aren't implemented yet fall back to the first. */
const dashboards: Record<number, Dashboard | undefined> = {1: dashboardOne};

export const dashboardFor = (layout: number | undefined): Dashboard =>
  dashboards[layout ?? 1] ?? dashboardOne;

/*
 * Chooses the header and body of the home screen from a tenant's layout number. A row may also
 * carry `options` for the home model. Both views take the same `home` model as their only prop.
 */
import type {ComponentType} from 'react';
import {resolveToFirstMode} from '@/domain/home/serviceMode';
import type {HomeModel, HomeOptions} from '@/models/home/useHome';
import {DashBoardFive} from './DashBoardFive';
import {DashBoardFour} from './DashBoardFour';
import {DashBoardHeaderFive} from './DashBoardHeaderFive';
import {DashBoardHeaderOne} from './DashBoardHeaderOne';
import {DashBoardOne} from './DashBoardOne';

type DashboardView = ComponentType<{home: HomeModel}>;
type Dashboard = {Header: DashboardView; Body: DashboardView; options?: HomeOptions};

const dashboardOne = (): Dashboard => ({Header: DashBoardHeaderOne, Body: DashBoardOne});

/** The home screen's views by layout number. Functions, so that only the tenant's own design loads at launch. */
const dashboards: Record<number, (() => Dashboard) | undefined> = {
  1: dashboardOne,
  2: () => ({Header: DashBoardHeaderOne, Body: DashBoardFour}),
  3: () => ({Header: DashBoardHeaderFive, Body: DashBoardFive, options: {resolveMode: resolveToFirstMode}}),
};

/**
 * A missing layout counts as 1, and a number without a row also falls back to `dashboardOne`:
 * `undefined` and 7 both give DashBoardHeaderOne with DashBoardOne.
 */
export const dashboardFor = (layout: number | undefined): Dashboard =>
  (dashboards[layout ?? 1] ?? dashboardOne)();

import {numeric} from './check';

/** The query of a paged list. */
export const page = {limit: numeric, page: numeric};

export type Page = {limit: number; page: number};

export const pageOf = <Row>(rows: readonly Row[], {limit, page: number}: Page): Row[] =>
  rows.slice((number - 1) * limit, number * limit);

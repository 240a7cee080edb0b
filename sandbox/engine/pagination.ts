import {numeric} from './check';

/** Query schema fields of a paginated list. */
export const pageQuery = {limit: numeric, page: numeric};

export type PageQuery = {limit: number; page: number};

export const paginate = <Row>(rows: readonly Row[], {limit, page}: PageQuery): Row[] =>
  rows.slice((page - 1) * limit, page * limit);

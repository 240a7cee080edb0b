/** One page of a paginated list. */
export type Page<Row> = {data?: Row[] | null};

/** A list in a response: paginated, or a plain array. */
export type Rows<Row> = Page<Row> | Row[];

/** Returns the rows of a list. A list that is null or absent is empty. */
export const rowsOf = <Row>(list: Rows<Row> | null | undefined): Row[] =>
  Array.isArray(list) ? list : (list?.data ?? []);

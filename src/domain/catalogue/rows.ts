/** A list in a response: paginated, with the rows in `data`, or a plain array. */
export type Rows<Row> = {data: Row[]} | Row[];

export const rowsOf = <Row>(list: Rows<Row> | undefined): Row[] =>
  Array.isArray(list) ? list : (list?.data ?? []);

/** Lists come in pages, whose rows lie one level deeper, or whole. */
export type Rows<Row> = {data: Row[]} | Row[];

export const rowsOf = <Row>(list: Rows<Row> | undefined): Row[] =>
  Array.isArray(list) ? list : (list?.data ?? []);

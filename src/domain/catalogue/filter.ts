/** What the four filter paths are asked. A variant's type stands once for each of its chosen options. */
export type FilterBody = {
  variants: number[];
  options: number[];
  brands: number[];
  order_type: string;
  /** "min;max" */
  range: string;
};

/** A group of options to filter by, as lists answer it. */
export type FilterGroup = {variant_type_id: number; title: string; options: {id: number; title: string}[]};

import {Actions, type HeaderOptions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import type {FilterBody} from '@/domain/catalogue/filter';
import type {Brand, CelebrityProfile, Product, VariantSet} from '@/domain/catalogue/product';
import {rowsOf} from '@/domain/catalogue/rows';

/** The brand or celebrity whose products a collection holds. */
export type CollectionOwner = Partial<Brand & CelebrityProfile> & {id: number};

export type CollectionOptions = {
  kind: 'brand' | 'celebrity';
  /** Replaces the default headers of both requests. */
  headers?: HeaderOptions;
};

export type CollectionPage = {
  rows: readonly Product[];
  /** `owner` and `filterVariant` are only present on unfiltered pages. */
  owner?: CollectionOwner | null;
  filterVariant?: VariantSet[] | null;
};

const PAGE_SIZE = 12;

/** Loads one page of a brand's or celebrity's products. Filtered requests return only rows. */
export async function loadCollection(
  {kind, headers}: CollectionOptions,
  id: number,
  filter: FilterBody | undefined,
  page: number,
): Promise<CollectionPage> {
  const query = {limit: PAGE_SIZE, page};
  if (filter) {
    const request =
      kind === 'brand' ? Actions.getBrandProductsByFilters : Actions.getCelebrityProductsByFilters;
    return {rows: rowsOf(requireData((await request([id], filter, query, headers)).data))};
  }
  if (kind === 'brand') {
    const data = requireData((await Actions.getBrandProductsByBrandId([id], query, headers)).data);
    return {rows: rowsOf(data.products), owner: data.brand, filterVariant: data.filterVariant};
  }
  const data = requireData((await Actions.getCelebrityProductsByCelebrityId([id], query, headers)).data);
  return {rows: rowsOf(data.products), owner: data.celebrity?.[0], filterVariant: data.filterVariant};
}

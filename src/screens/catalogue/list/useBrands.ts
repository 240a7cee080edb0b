import type {Brand} from '@/domain/catalogue/product';
import {openRoute} from '@/routing/navigate';
import {selectHomeData} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

/** The tenant's brands, which come with the home page response. */
export function useBrands() {
  const {brands, queryKey} = useAppSelector(selectHomeData);
  return {brands, isLoading: !queryKey, openBrand};
}

const openBrand = (brand: Brand) => openRoute('BrandProducts', {data: brand});

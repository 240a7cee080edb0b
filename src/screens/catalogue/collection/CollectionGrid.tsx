/*
 * Switches between a skeleton and the product grid, depending on whether the model is loading.
 * bannerHeight sizes the skeleton alone, so the caller must give the banner itself the same height
 * to keep the products from shifting when loading ends.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SortAndFilter} from '@/components/catalogue/SortAndFilter';
import {BannerProductsSkeleton} from '@/components/skeletons/BannerProductsSkeleton';
import {ParagraphCardSkeleton} from '@/components/skeletons/ParagraphCardSkeleton';
import type {CollectionModel} from '@/models/catalogue/useCollection';
import {moderateScale} from '@/theme/sizes';
import {ProductGrid} from '../list/ProductGrid';

/**
 * A null banner is allowed, and leaves the sort bar alone in the header. The skeleton still
 * receives bannerHeight in that case.
 */
type Props = {model: CollectionModel; banner: ReactNode; bannerHeight: number};

/** The products of a brand or celebrity, below a banner and the sort bar. */
export function CollectionGrid({model, banner, bannerHeight}: Props) {
  if (model.isLoading) {
    return (
      <BannerProductsSkeleton bannerHeight={bannerHeight}>
        <ParagraphCardSkeleton isRow listSize={2} />
      </BannerProductsSkeleton>
    );
  }
  return (
    <ProductGrid
      pages={model.pages}
      header={
        <View style={styles.header}>
          {banner}
          <SortAndFilter sort={model.sort} filter={model.filter} onFilter={model.openFilter} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({header: {paddingTop: moderateScale(12), gap: moderateScale(6)}});

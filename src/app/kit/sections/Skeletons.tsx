/*
 * Stacks the loading placeholders so that their shapes can be compared on one page. Nothing is
 * being loaded and no state is kept: `isLoading` is passed as a constant, so the placeholders that
 * take it stay in their loading state.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {ListPlaceholder} from '@/components/lists/ListPlaceholder';
import {BannerSkeleton} from '@/components/skeletons/BannerSkeleton';
import {CardSkeleton} from '@/components/skeletons/CardSkeleton';
import {CategoryRowSkeleton} from '@/components/skeletons/CategoryRowSkeleton';
import {FullWidthBarSkeleton} from '@/components/skeletons/FullWidthBarSkeleton';
import {GridSkeleton} from '@/components/skeletons/GridSkeleton';
import {ParagraphCardSkeleton} from '@/components/skeletons/ParagraphCardSkeleton';
import {ProductListSkeleton} from '@/components/skeletons/ProductListSkeleton';
import {ProductRowSkeleton} from '@/components/skeletons/ProductRowSkeleton';
import {RowPairSkeleton} from '@/components/skeletons/RowPairSkeleton';

/**
 * Margins don't collapse in React Native, so two neighbouring pieces are 14 + 14 = 28 apart.
 */
const Piece = ({children}: {children: ReactNode}) => <View style={{marginVertical: 14}}>{children}</View>;

/**
 * `BannerSkeleton`, `CategoryRowSkeleton` and `ListPlaceholder` appear twice because their props
 * select different variants. A new variant needs its own `Piece` to keep the spacing even.
 */
export const Skeletons = () => (
  <>
    <Piece>
      <FullWidthBarSkeleton />
    </Piece>
    <Piece>
      <BannerSkeleton isBannerDots />
    </Piece>
    <Piece>
      <BannerSkeleton isVendorLoader />
    </Piece>
    <Piece>
      <RowPairSkeleton />
    </Piece>
    <Piece>
      <CategoryRowSkeleton />
    </Piece>
    <Piece>
      <CategoryRowSkeleton isFourthItem={false} widthTop={108} heightTop={90} />
    </Piece>
    <Piece>
      <ProductRowSkeleton mainView={{marginHorizontal: 15}} />
    </Piece>
    <Piece>
      <CardSkeleton isRow listSize={2} pRows={2} />
    </Piece>
    <Piece>
      <GridSkeleton isRow />
    </Piece>
    <Piece>
      <ParagraphCardSkeleton isRow />
    </Piece>
    <Piece>
      <ListPlaceholder isLoading isRow />
    </Piece>
    <Piece>
      <ListPlaceholder isLoading isVendorList />
    </Piece>
    <Piece>
      <ProductListSkeleton isLoading isProductList />
    </Piece>
  </>
);

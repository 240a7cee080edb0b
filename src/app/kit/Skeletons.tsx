/*
 * Lays out the loading placeholders one below another, so their shapes can be looked at without
 * waiting for a request. There is no state: the placeholders that take `isLoading` get a constant
 * true, so nothing here ends their loading. A component that appears twice is shown with different
 * props under the same caption.
 */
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
import {width} from '@/theme/sizes';
import {Example} from './Example';

/**
 * The placeholders are laid out over the whole screen width, so each wrapper takes back the
 * padding of 16 that `Example` adds on both sides.
 */
const fullBleed = {marginHorizontal: -16};

/**
 * The captions repeat, which is fine because these children are written out and not mapped, so
 * they need no keys. The second `CategoryRowSkeleton` sets its tile width from the screen: 50 is
 * taken off for the space around the tiles and the rest is split in three, so a width of 350 gives
 * (350 - 50) / 3 = 100.
 */
export const Skeletons = () => (
  <>
    <Example name="FullWidthBarSkeleton">
      <View style={fullBleed}>
        <FullWidthBarSkeleton />
      </View>
    </Example>
    <Example name="BannerSkeleton">
      <View style={fullBleed}>
        <BannerSkeleton isBannerDots />
      </View>
    </Example>
    <Example name="BannerSkeleton">
      <View style={fullBleed}>
        <BannerSkeleton isVendorLoader />
      </View>
    </Example>
    <Example name="RowPairSkeleton">
      <View style={fullBleed}>
        <RowPairSkeleton />
      </View>
    </Example>
    <Example name="CategoryRowSkeleton">
      <View style={fullBleed}>
        <CategoryRowSkeleton />
      </View>
    </Example>
    <Example name="CategoryRowSkeleton">
      <View style={fullBleed}>
        <CategoryRowSkeleton isFourthItem={false} widthTop={(width - 50) / 3} heightTop={90} />
      </View>
    </Example>
    <Example name="ProductRowSkeleton">
      <View style={fullBleed}>
        <ProductRowSkeleton mainView={{marginHorizontal: 15}} />
      </View>
    </Example>
    <Example name="CardSkeleton">
      <View style={fullBleed}>
        <CardSkeleton isRow listSize={2} pRows={2} />
      </View>
    </Example>
    <Example name="GridSkeleton">
      <View style={fullBleed}>
        <GridSkeleton isRow />
      </View>
    </Example>
    <Example name="ParagraphCardSkeleton">
      <View style={fullBleed}>
        <ParagraphCardSkeleton isRow />
      </View>
    </Example>
    <Example name="ListPlaceholder">
      <View style={fullBleed}>
        <ListPlaceholder isLoading isRow />
      </View>
    </Example>
    <Example name="ListPlaceholder">
      <View style={fullBleed}>
        <ListPlaceholder isLoading isVendorList />
      </View>
    </Example>
    <Example name="ProductListSkeleton">
      <View style={fullBleed}>
        <ProductListSkeleton isLoading isProductList />
      </View>
    </Example>
  </>
);

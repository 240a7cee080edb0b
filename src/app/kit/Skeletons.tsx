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
import {Show} from './Show';

const toTheEdge = {marginHorizontal: -16};

export const Skeletons = () => (
  <>
    <Show name="FullWidthBarSkeleton">
      <View style={toTheEdge}>
        <FullWidthBarSkeleton />
      </View>
    </Show>
    <Show name="BannerSkeleton">
      <View style={toTheEdge}>
        <BannerSkeleton isBannerDots />
      </View>
    </Show>
    <Show name="BannerSkeleton">
      <View style={toTheEdge}>
        <BannerSkeleton isVendorLoader />
      </View>
    </Show>
    <Show name="RowPairSkeleton">
      <View style={toTheEdge}>
        <RowPairSkeleton />
      </View>
    </Show>
    <Show name="CategoryRowSkeleton">
      <View style={toTheEdge}>
        <CategoryRowSkeleton />
      </View>
    </Show>
    <Show name="CategoryRowSkeleton">
      <View style={toTheEdge}>
        <CategoryRowSkeleton isFourthItem={false} widthTop={(width - 50) / 3} heightTop={90} />
      </View>
    </Show>
    <Show name="ProductRowSkeleton">
      <View style={toTheEdge}>
        <ProductRowSkeleton mainView={{marginHorizontal: 15}} />
      </View>
    </Show>
    <Show name="CardSkeleton">
      <View style={toTheEdge}>
        <CardSkeleton isRow listSize={2} pRows={2} />
      </View>
    </Show>
    <Show name="GridSkeleton">
      <View style={toTheEdge}>
        <GridSkeleton isRow />
      </View>
    </Show>
    <Show name="ParagraphCardSkeleton">
      <View style={toTheEdge}>
        <ParagraphCardSkeleton isRow />
      </View>
    </Show>
    <Show name="ListPlaceholder">
      <View style={toTheEdge}>
        <ListPlaceholder isLoading isRow />
      </View>
    </Show>
    <Show name="ListPlaceholder">
      <View style={toTheEdge}>
        <ListPlaceholder isLoading isVendorList />
      </View>
    </Show>
    <Show name="ProductListSkeleton">
      <View style={toTheEdge}>
        <ProductListSkeleton isLoading isProductList />
      </View>
    </Show>
  </>
);

import {StyleSheet, Text, View} from 'react-native';
import {FeaturedProductCard} from '@/components/cards/FeaturedProductCard';
import {Rail} from '@/components/lists/Rail';
import type {Product} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import {useCommonStyles} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';

/** Opened from here, a product can only be looked at. */
export function RelatedProducts({products}: {products: readonly Product[]}) {
  const common = useCommonStyles();
  if (!products.length) return null;
  return (
    <View style={styles.part}>
      <Text role="heading" style={common.futuraBtHeavyFont16}>
        {Strings.YOUMAYALSO}
      </Text>
      <Rail
        data={products}
        keyOf={({id}) => id}
        gap={10}
        style={styles.rail}
        renderItem={product => (
          <FeaturedProductCard
            item={product}
            onPress={() => pushRoute('productDetail', {data: {...product, showAddToCart: true}})}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  part: {marginTop: moderateScaleVertical(28), gap: moderateScaleVertical(12)},
  // As wide as the screen, past the page's own margin.
  rail: {marginHorizontal: -16},
});

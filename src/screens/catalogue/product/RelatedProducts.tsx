import type {ReactElement} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {HorizontalList} from '@/components/lists/HorizontalList';
import type {Product} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import {useCommonStyles} from '@/theme/common';
import {gutter, moderateScaleVertical} from '@/theme/sizes';

type Props = {products: readonly Product[]; renderCard: (product: Product, open: () => void) => ReactElement};

/** A horizontal list of related products. They open read-only. */
export function RelatedProducts({products, renderCard}: Props) {
  const common = useCommonStyles();
  if (!products.length) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={common.futuraBtHeavyFont16}>
        {Strings.YOUMAYALSO}
      </Text>
      <HorizontalList
        data={products}
        keyExtractor={({id}) => id}
        gap={10}
        style={styles.list}
        renderItem={product =>
          renderCard(product, () => pushRoute('productDetail', {data: {...product, showAddToCart: true}}))
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {marginTop: moderateScaleVertical(28), gap: moderateScaleVertical(12)},
  // Cancels the screen's padding, so the list spans the full width.
  list: {marginHorizontal: -gutter},
});

import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {FeaturedProductCard} from '@/components/cards/FeaturedProductCard';
import {VendorGridCard} from '@/components/cards/VendorGridCard';
import {HorizontalList} from '@/components/lists/HorizontalList';
import type {Product} from '@/domain/catalogue/product';
import type {Vendor} from '@/domain/catalogue/vendor';
import {openRoute, openTarget} from '@/routing/navigate';
import {recommendedVendorTarget} from '@/routing/searchTarget';
import {useCardStyles} from '@/theme/cards';
import {gutter, moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

export function Section({title, children}: {title: string; children: ReactNode}) {
  const card = useCardStyles();
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text role="heading" style={card.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

export function ProductRail({title, products}: {title: string; products: Product[] | null | undefined}) {
  const styles = useStyles();
  if (!products?.length) return null;
  return (
    <Section title={title}>
      <HorizontalList
        data={products}
        keyExtractor={product => product.id}
        renderItem={product => (
          <FeaturedProductCard item={product} onPress={() => openRoute('productDetail', {data: product})} />
        )}
        gap={moderateScale(16)}
        style={styles.rail}
      />
    </Section>
  );
}

export function VendorRail({title, vendors}: {title: string; vendors: Vendor[] | null | undefined}) {
  const styles = useStyles();
  if (!vendors?.length) return null;
  return (
    <Section title={title}>
      <HorizontalList
        data={vendors}
        keyExtractor={vendor => vendor.id}
        renderItem={vendor => (
          <VendorGridCard
            data={vendor}
            onPress={() => openTarget(recommendedVendorTarget(vendor))}
            extraStyles={styles.vendor}
            fastImageStyle={styles.vendorImage}
          />
        )}
        style={styles.rail}
      />
    </Section>
  );
}

const useStyles = makeStyles(() => ({
  section: {gap: moderateScaleVertical(10), marginTop: moderateScaleVertical(8)},
  rail: {marginHorizontal: -gutter},
  vendor: {width: moderateScale(width / 2), marginHorizontal: 0},
  vendorImage: {height: moderateScaleVertical(110)},
}));

import type {StaticScreenProps} from '@react-navigation/native';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {SortAndFilter} from '@/components/catalogue/SortAndFilter';
import {PagedList} from '@/components/lists/PagedList';
import {ListScreen} from '@/components/ListScreen';
import {LetterboxedPicture} from '@/components/pictures/LetterboxedPicture';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {DomainConstants} from '@/domain/constants';
import {mergeImageRefs} from '@/domain/image';
import {Strings} from '@/languages/strings';
import type {CollectionOptions, CollectionOwner} from '@/models/catalogue/collectionSource';
import {useCollection} from '@/models/catalogue/useCollection';
import type {RouteParams} from '@/routing/params';
import {gutter, moderateScale, renderedTextSize, sliderWidth, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {radius} from '@/theme/tokens';
import {InlineCartSheets} from '../cart/InlineCartSheets';
import {useInlineCart} from '../cart/useInlineCart';
import {MenuItemRow} from '../MenuItemRow';
import {MenuItemShimmer} from '../MenuItemShimmer';

export function BrandProducts2({route}: StaticScreenProps<RouteParams['BrandProducts']>) {
  const {data} = route.params;
  return <CollectionMenu key={data.id} kind="brand" params={data} />;
}

export function CelebrityProduct2({route}: StaticScreenProps<RouteParams['celebrityDetail']>) {
  const {data} = route.params;
  return <CollectionMenu key={data.id} kind="celebrity" params={data} />;
}

const BANNER_SIZE = {width: sliderWidth, height: width / 2.3};

/** A brand's or celebrity's products under a banner, as rows with an inline cart. */
function CollectionMenu({kind, params}: {kind: CollectionOptions['kind']; params: CollectionOwner}) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const cart = useInlineCart({checksVendor: false});
  const {pages, isLoading, title, owner, sort, filter, openFilter} = useCollection(params, {
    kind,
    headers: {groups: ['device']},
    cart,
  });
  const isBrand = kind === 'brand';
  const banner = isBrand ? owner.image && mergeImageRefs(owner.image_banner, owner.image) : owner.avatar;
  const header = (
    <View style={styles.header}>
      {isLoading ? (
        <SkeletonPulse>
          <SkeletonBox {...BANNER_SIZE} radius={radius.lg} />
        </SkeletonPulse>
      ) : banner ? (
        <LetterboxedPicture source={banner} {...BANNER_SIZE} style={styles.banner} />
      ) : null}
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          {Strings.PRODUCTS}
        </Text>
        {isBrand ? null : (
          <SortAndFilter sort={sort} filter={filter} onFilter={openFilter} style={styles.tools} />
        )}
      </View>
    </View>
  );
  return (
    <ListScreen
      title={title}
      searchScope={isBrand ? {type: DomainConstants.BRAND, id: params.id} : undefined}
    >
      <PagedList
        pages={pages}
        keyExtractor={({id}, index) => `${index}/${id}`}
        renderItem={({item}) => <MenuItemRow product={item} cart={cart} />}
        ListHeaderComponent={header}
        skeleton={<MenuItemShimmer count={4} />}
        contentContainerStyle={{paddingBottom: bottom + moderateScale(40)}}
      />
      <InlineCartSheets cart={cart} />
    </ListScreen>
  );
}

const useStyles = makeStyles(t => ({
  header: {gap: 14, paddingTop: 16, paddingHorizontal: gutter},
  banner: {borderRadius: t.radius.lg},
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  title: t.type('bold', 16),
  tools: {
    flex: 1,
    minWidth: renderedTextSize(140),
    maxWidth: Math.max(230, renderedTextSize(200)),
    margin: 0,
  },
}));

/*
 * Shows a vendor's categories as small tiles, below a card that presents the vendor. The hook
 * supplies pages, title, vendor and press handler, and the grid takes the vendor card as its
 * header, so both belong to one list. The sizes are worked out once from the screen width and
 * shared by pictures and texts, because the fitted texts need their width as a number.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {Text, View} from 'react-native';
import {DashedLine} from '@/components/DashedLine';
import {FittedText} from '@/components/FittedText';
import {Picture} from '@/components/pictures/Picture';
import {RatingPill} from '@/components/RatingPill';
import {Tap} from '@/components/Tap';
import {ratingText} from '@/domain/catalogue/rating';
import type {Vendor, VendorCategory} from '@/domain/catalogue/vendor';
import {mergeImageRefs} from '@/domain/image';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {moderateScale, textScale, TITLE_LINES, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {LeftTitleListScreen} from '../LeftTitleListScreen';
import {TileGrid} from '../TileGrid';
import {secondDesignTarget} from './categoryTargets';
import {useVendorCategories} from './useVendorCategories';

export function VendorDetail2({route}: StaticScreenProps<RouteParams['VendorDetail']>) {
  // While there is no vendor, the grid gets no header and shows the categories alone.
  const {pages, title, vendor, openCategory} = useVendorCategories(route.params.data, secondDesignTarget);
  return (
    <LeftTitleListScreen title={title} searchIcon={ImageMap.search}>
      <TileGrid
        pages={pages}
        header={vendor && <VendorCard vendor={vendor} />}
        renderTile={category => <CategoryTile data={category} onPress={() => openCategory(category)} />}
      />
    </LeftTitleListScreen>
  );
}

/**
 * Has to stand before the name's width, which is computed from it as the module loads.
 */
const LOGO_SIZE = moderateScale(95);
/** What the logo and the margins leave. */
const NAME_WIDTH = width - LOGO_SIZE - moderateScale(60);
/**
 * A third of the screen less 18, so three tiles in a row leave about 54 for margins and gaps.
 */
const TILE_SIZE = {width: width / 3 - moderateScale(18), height: moderateScale(100)};

/**
 * The description is left out when empty, but the dashed line and the rating pill stay, even for a
 * vendor without a rating.
 */
function VendorCard({vendor}: {vendor: Partial<Vendor>}) {
  const styles = useStyles();
  // The logo draws on both the vendor's image and its banner, merged into one source.
  const image = mergeImageRefs(vendor.image, vendor.banner);
  return (
    <View style={styles.card}>
      <Picture
        source={image}
        prefix="proxy_url"
        width={LOGO_SIZE}
        height={LOGO_SIZE}
        priority="high"
        style={styles.logo}
      />
      <View style={styles.details}>
        <FittedText width={NAME_WIDTH} style={styles.name}>
          {vendor.name}
        </FittedText>
        {vendor.desc ? <Text style={styles.description}>{vendor.desc}</Text> : null}
        <DashedLine />
        <RatingPill rating={ratingText(vendor.product_avg_average_rating)} />
      </View>
    </View>
  );
}

/**
 * The name gets 8 less than the tile's width, which matches the padding of 4 on each side in
 * `tileName`. Change the two together, or the text is fitted to the wrong width.
 */
function CategoryTile({data, onPress}: {data: VendorCategory; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Tap onPress={onPress} activeOpacity={0.5} style={styles.tile}>
      <Picture source={mergeImageRefs(data.avatar, data.image)} prefix="proxy_url" {...TILE_SIZE} />
      <FittedText
        numberOfLines={TITLE_LINES}
        width={TILE_SIZE.width - moderateScale(8)}
        style={styles.tileName}
      >
        {data.name}
      </FittedText>
    </Tap>
  );
}

/**
 * The tile's `overflow: 'hidden'` cuts its picture to the rounded corners. Its shadow is stronger
 * in the dark theme, 0.5 against 0.16, since a faint one would hardly show there. `details` takes
 * the width beside the logo.
 */
const useStyles = makeStyles(t => ({
  card: {
    flexDirection: 'row',
    gap: moderateScale(14),
    marginHorizontal: moderateScale(5),
    marginTop: moderateScale(6),
    marginBottom: moderateScale(14),
  },
  logo: {borderRadius: t.radius.xl},
  details: {flex: 1, justifyContent: 'center', gap: moderateScale(7)},
  name: t.type('bold', 18),
  description: {...t.type('regular', 12, t.textSecondary), lineHeight: textScale(17)},
  tile: {
    width: TILE_SIZE.width,
    overflow: 'hidden',
    borderRadius: t.radius.md,
    backgroundColor: t.surface,
    boxShadow: `0 1px 4px rgba(0, 0, 0, ${t.dark ? 0.5 : 0.16})`,
  },
  tileName: {
    ...t.type('medium', 12, t.textSecondary),
    paddingVertical: moderateScale(9),
    paddingHorizontal: moderateScale(4),
    lineHeight: textScale(17),
    textAlign: 'center',
  },
}));

/*
 * Draws the head of a vendor's menu: a picture under a dark scrim, the text on top of it, and a
 * card that hangs over the picture's lower edge. The heading text is the `name` the caller passes
 * in, while the rest is read from `vendor`. Picture and scrim come first in the banner, so the
 * back button and the text lines paint above them. Nothing is stored here; a new `vendor` simply
 * gives a new rendering.
 */
import {Image, Text, View} from 'react-native';
import {FittedText} from '@/components/FittedText';
import {BackButton} from '@/components/headers/HeaderIcon';
import {Picture} from '@/components/pictures/Picture';
import {ratingText} from '@/domain/catalogue/rating';
import type {Vendor} from '@/domain/catalogue/vendor';
import {isVendorOpen, vendorImage} from '@/domain/catalogue/vendorView';
import {Strings} from '@/languages/strings';
import {fill} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {gutter, height, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * The least height of the banner, not a fixed one: two lines of address or large text can make it
 * grow. With `height` at 800 it is 185.6.
 */
const PICTURE_HEIGHT = height * 0.232;
/**
 * Used twice, and both uses must agree: as the card's negative top margin and within the banner's
 * bottom padding. 26 + 14 gives 40 of padding, so 14 stay free between the address line and the
 * card.
 */
const CARD_OVERLAP = 26;
/** For the rating or the status beside a line of text. */
const BADGE_SPACE = 90;
// The scrim makes the picture dark in both themes, so the colours on it are fixed.
const WHITE = '#FFFFFF';
const DARK = '#1E2428';

/** A vendor's name, rating, address and opening state over its banner. */
export function VendorBanner({vendor, name}: {vendor: Vendor; name: string}) {
  const styles = useStyles();
  const rating = ratingText(vendor.product_avg_average_rating);
  const isOpen = isVendorOpen(vendor);
  // `||` lets an empty `desc` fall through to the first translation. If that has no text either,
  // the second line of the card is left out.
  const description = vendor.desc || vendor.translation?.[0]?.meta_description;
  // The name's width leaves out both gutters and the badge: with a `width` of 390 and a `gutter`
  // of 16 it is 390 - 32 - 90 = 268. The badge's 90 stay reserved even when there is no rating.
  return (
    <View>
      <View style={styles.banner}>
        <Picture source={vendorImage(vendor)} width={width} height={PICTURE_HEIGHT} style={styles.picture} />
        <View style={styles.scrim} />
        <BackButton style={styles.back} iconStyle={styles.backIcon} />
        <View style={styles.line}>
          <FittedText role="heading" width={width - 2 * gutter - BADGE_SPACE} style={styles.name}>
            {name}
          </FittedText>
          {rating ? (
            <View style={[styles.badge, styles.rating]}>
              <Text style={styles.ratingText}>{rating}</Text>
              <Image source={ImageMap.starWhite} style={styles.star} />
            </View>
          ) : null}
        </View>
        <View style={styles.line}>
          <Text numberOfLines={2} style={styles.address}>
            {vendor.address}
          </Text>
          <View style={[styles.badge, isOpen ? styles.open : styles.closed]}>
            <Text style={styles.status}>{isOpen ? Strings.OPEN : Strings.CLOSE}</Text>
          </View>
        </View>
      </View>
      <View style={styles.card}>
        <Text numberOfLines={1} style={styles.categories}>
          {vendor.categoriesList}
        </Text>
        {description ? (
          <Text numberOfLines={2} style={styles.description}>
            {description}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The automatic bottom margin of `back` takes up the spare height, which keeps the button at the
 * top and pushes the two text lines down to the card.
 */
const useStyles = makeStyles(t => ({
  banner: {minHeight: PICTURE_HEIGHT, gap: 6, paddingBottom: CARD_OVERLAP + 14},
  picture: {...fill, height: '100%'},
  scrim: {...fill, backgroundColor: 'rgba(0, 0, 0, 0.7)'},
  back: {alignSelf: 'flex-start', margin: 4, marginBottom: 'auto'},
  backIcon: {tintColor: WHITE},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: gutter},
  name: {...t.type('bold', 20, WHITE), flex: 1},
  address: {...t.type('regular', 12, WHITE), flex: 1},
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: t.radius.xs,
  },
  rating: {backgroundColor: t.star},
  ratingText: t.type('bold', 11, DARK),
  star: {width: 10, height: 10, tintColor: DARK},
  open: {backgroundColor: '#2E7D32'},
  closed: {backgroundColor: '#D3302F'},
  status: t.type('medium', 11, WHITE),
  card: {
    gap: 3,
    marginTop: -CARD_OVERLAP,
    marginHorizontal: gutter,
    padding: 12,
    borderRadius: t.radius.lg,
    backgroundColor: t.surface,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.12)',
  },
  categories: t.type('medium', 13),
  description: t.type('regular', 12, t.textSecondary),
}));

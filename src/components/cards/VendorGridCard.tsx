/*
 * Draws a vendor as a card that scales when pressed, with an image above a block of details. The
 * open or closed badge is built once and then placed in one of two spots, depending on a
 * preference in the store. Distance and time come from a helper component that returns two loose
 * labels, so they become direct children of the wrapping footer and share its gaps with the badge.
 * Parts without data are left out, except the footer, which keeps its top border even when it
 * holds nothing.
 */
import {Image, Text, View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {PressScale} from '@/components/PressScale';
import {RatingPill} from '@/components/RatingPill';
import {ratingText} from '@/domain/catalogue/rating';
import type {Vendor} from '@/domain/catalogue/vendor';
import {isVendorOpen, minutesRange, vendorImage} from '@/domain/catalogue/vendorView';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap, type BundledImage} from '@/theme/images';
import {moderateScale, moderateScaleVertical, TITLE_LINES, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

type Props = {
  data?: Partial<Vendor>;
  onPress?: () => void;
  extraStyles?: StyleProp<ViewStyle>;
  fastImageStyle?: StyleProp<ImageStyle>;
};

/**
 * Goes to the picture as a number together with the full `width`, while the image style sets 100%
 * to fit the card.
 */
const HEIGHT = moderateScaleVertical(140);

/** A vendor card: the image on top, then name, rating, categories, distance and travel time. */
export function VendorGridCard({data = {}, onPress, extraStyles, fastImageStyle}: Props) {
  // `extraStyles` and `fastImageStyle` come last in their style lists, so a caller can override
  // the card's margin or the image's corners.
  const styles = useStyles();
  // Hyperlocal tenants show the open/closed badge next to the distance instead of on the image.
  const isHyperlocal = useAppSelector(state => isSet(selectPreferences(state).is_hyperlocal));
  // Decides the badge's text and colour. The grey image depends on `is_vendor_closed` alone, so
  // the two are worked out separately and a change to one does not carry over to the other.
  const isOpen = isVendorOpen(data);
  const badge = (
    <Text style={[styles.badge, isOpen ? styles.open : styles.closed]}>
      {isOpen ? Strings.OPEN : Strings.CLOSE}
    </Text>
  );
  // The grey style is on a view around the picture, with the badge as its sibling, so the badge
  // keeps its full colour and opacity. The badge is positioned against the outer view, which is as
  // high as the image.
  return (
    <PressScale onPress={onPress} style={[styles.card, extraStyles]}>
      <View>
        <View style={isSet(data.is_vendor_closed) && styles.greyscale}>
          <Picture
            source={vendorImage(data)}
            prefix="proxy_url"
            width={width}
            height={HEIGHT}
            style={[styles.image, fastImageStyle]}
          />
        </View>
        {isHyperlocal ? null : <View style={styles.badgePill}>{badge}</View>}
      </View>
      <View style={styles.details}>
        <View style={styles.row}>
          <Text numberOfLines={TITLE_LINES} style={styles.name}>
            {data.name}
          </Text>
          <RatingPill rating={ratingText(data.product_avg_average_rating)} />
        </View>
        {data.categoriesList ? (
          <Text numberOfLines={1} style={styles.categories}>
            {data.categoriesList}
          </Text>
        ) : null}
        <View style={styles.footer}>
          {data.lineOfSightDistance ? <DistanceAndTime vendor={data} /> : null}
          {isHyperlocal ? <View style={styles.end}>{badge}</View> : null}
        </View>
      </View>
    </PressScale>
  );
}

/**
 * Rendered only when there is a distance, so a vendor with a time but no distance shows neither
 * label.
 */
function DistanceAndTime({vendor}: {vendor: Partial<Vendor>}) {
  // An empty result drops the time label. The unit is appended directly, so any space between
  // number and unit has to be part of `Strings.MINS`.
  const minutes = minutesRange(vendor.timeofLineOfSightDistance);
  return (
    <>
      <IconLabel icon={ImageMap.location2} text={vendor.lineOfSightDistance} />
      {minutes ? <IconLabel icon={ImageMap.icTime2} text={`${minutes}${Strings.MINS}`} /> : null}
    </>
  );
}

/**
 * Takes its accent colour from the theme at render time and passes it as the image's tint. The
 * text is limited to one line, which keeps icon and label at the same height.
 */
function IconLabel({icon, text}: {icon: BundledImage; text: string | null | undefined}) {
  const styles = useStyles();
  const {accent} = useTheme();
  return (
    <View style={styles.iconLabel}>
      <Image source={icon} tintColor={accent} style={styles.icon} />
      <Text numberOfLines={1} style={styles.iconLabelText}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The name's `flex: 1` takes the space beside the rating, so a long name wraps instead of pushing
 * the pill out. In the footer, the automatic start margin of `end` uses up the free space and
 * moves the badge to the far edge, with or without a distance before it. Start and end edges
 * follow the reading direction, so the layout mirrors for right-to-left languages.
 */
const useStyles = makeStyles(t => ({
  card: {
    margin: 6,
    borderRadius: t.radius.md,
    backgroundColor: t.surface,
    boxShadow: t.dark ? '0 0 4px rgba(0, 0, 0, 0.5)' : '0 0 4px rgba(0, 0, 0, 0.16)',
  },
  image: {width: '100%', borderTopStartRadius: t.radius.md, borderTopEndRadius: t.radius.md},
  // iOS ignores the filter, so the image is also faded.
  greyscale: {filter: 'grayscale(1)', opacity: 0.5},
  badgePill: {
    position: 'absolute',
    top: 10,
    end: 10,
    borderRadius: t.radius.xs,
    paddingVertical: moderateScale(2),
    paddingHorizontal: moderateScale(6),
    backgroundColor: t.surface,
  },
  badge: t.type('medium', 10),
  open: {color: t.success},
  closed: {color: t.danger},
  details: {padding: moderateScale(10)},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: moderateScale(8)},
  name: {...t.type('medium', 14), flex: 1},
  categories: {...t.type('regular', 11, t.textSecondary), marginTop: moderateScaleVertical(4)},
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: moderateScale(10),
    rowGap: moderateScaleVertical(4),
    marginTop: moderateScaleVertical(8),
    paddingTop: moderateScaleVertical(8),
    borderTopWidth: 1,
    borderTopColor: t.border,
  },
  iconLabel: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(4)},
  icon: {width: moderateScale(12), height: moderateScale(12)},
  iconLabelText: t.type('regular', 10, t.textSecondary),
  end: {marginStart: 'auto'},
}));

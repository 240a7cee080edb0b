/*
 * Draws a vendor as a picture banner with its details laid over it, and a matching skeleton for
 * the time before the data arrives. The layers depend on their order: picture first, then the
 * gradient, then the name, status and rating, so that the text stays on top. Card, picture and
 * skeleton share one size, which keeps the layout still when the skeleton gives way to the cards.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {Image, Text, View} from 'react-native';
import {FrostedGlass} from '@/components/FrostedGlass';
import {Picture} from '@/components/pictures/Picture';
import {PressScale} from '@/components/PressScale';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {ratingText} from '@/domain/catalogue/rating';
import type {Vendor} from '@/domain/catalogue/vendor';
import {hasSlots} from '@/domain/catalogue/vendorView';
import {Strings} from '@/languages/strings';
import {fill} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, TITLE_LINES, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {radius} from '@/theme/tokens';

/**
 * Each vendor field may be missing, and so may the vendor itself: the card then draws from an
 * empty object.
 */
type Props = {data?: Partial<Vendor>; onPress?: () => void};

/**
 * With the card centred, the 32 taken off the width leaves about 16 on either side.
 */
const SIZE = {width: width - moderateScale(32), height: moderateScaleVertical(170)};
/**
 * Darkest at the bottom, where the rating sits, and light at the top, where the name and status
 * have backgrounds of their own.
 */
const SCRIM_COLOURS = ['rgba(0, 0, 0, 0.1)', 'rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.65)'] as const;

/** Placeholder cards that fill the screen while vendors load. */
export const VendorBannerSkeleton = () => (
  <SkeletonPulse style={skeletonStyle}>
    {[1, 2, 3, 4].map(card => (
      <SkeletonBox key={card} {...SIZE} radius={radius.lg} />
    ))}
  </SkeletonPulse>
);
const skeletonStyle = {alignItems: 'center', gap: moderateScale(10)} as const;

/** A full-width vendor banner with the vendor's name, open status and rating. */
export function VendorBannerCard({data = {}, onPress}: Props) {
  const styles = useStyles();
  // An empty rating text leaves out the whole pill, star included.
  const rating = ratingText(data.product_avg_average_rating);
  // The open status comes from the vendor's slots and sets the dot, the label's colour and its
  // wording together.
  const isOpen = hasSlots(data);
  return (
    <PressScale onPress={onPress} style={styles.card}>
      {data.banner?.image_path ? <Picture source={data.banner} prefix="proxy_url" {...SIZE} /> : null}
      <LinearGradient colors={SCRIM_COLOURS} style={fill} />
      <View style={[styles.row, styles.top]}>
        <FrostedGlass style={styles.nameBox}>
          <Text numberOfLines={TITLE_LINES} style={styles.name}>
            {data.name}
          </Text>
        </FrostedGlass>
        <View style={styles.badge}>
          <View style={[styles.dot, isOpen ? styles.open : styles.closed]} />
          <Text style={[styles.status, isOpen ? styles.openText : styles.closedText]}>
            {isOpen ? Strings.OPEN : Strings.CLOSE}
          </Text>
        </View>
      </View>
      {rating ? (
        <View style={styles.rating}>
          <Image source={ImageMap.starWhite} style={styles.star} resizeMode="contain" />
          <Text style={styles.ratingText}>{rating}</Text>
        </View>
      ) : null}
    </PressScale>
  );
}

/**
 * Shared by the dot and the label, so the two cannot drift apart.
 */
const GREEN = '#2E7D32';
const RED = '#D3302F';

/**
 * `overflow: 'hidden'` cuts the picture and gradient to the rounded corners, and the primary
 * colour fills the card when there is no picture. The name box takes at most two thirds of the
 * screen width and may shrink, which leaves room for the status badge. `start` and `end` mirror
 * the overlays in right-to-left layouts.
 */
const useStyles = makeStyles(t => ({
  card: {
    ...SIZE,
    alignSelf: 'center',
    borderRadius: t.radius.lg,
    overflow: 'hidden',
    backgroundColor: t.primary,
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: moderateScale(10),
  },
  top: {position: 'absolute', top: 10, start: moderateScale(10), end: moderateScale(10)},
  nameBox: {
    maxWidth: (width * 2) / 3,
    flexShrink: 1,
    minHeight: moderateScale(38),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(12),
    borderRadius: t.radius.md,
  },
  name: {...t.type('bold', 16, '#FFFFFF'), textAlign: 'center'},
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: moderateScale(28),
    paddingHorizontal: moderateScale(10),
    borderRadius: t.radius.lg,
    backgroundColor: '#FFFFFF',
  },
  dot: {width: 7, height: 7, borderRadius: t.radius.full},
  open: {backgroundColor: GREEN},
  closed: {backgroundColor: RED},
  status: t.type('medium', 11),
  openText: {color: GREEN},
  closedText: {color: RED},
  rating: {
    position: 'absolute',
    bottom: 10,
    end: moderateScale(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: moderateScale(28),
    paddingHorizontal: moderateScale(10),
    borderRadius: t.radius.lg,
    backgroundColor: '#C75300', // dark enough for white text
  },
  star: {width: 12, height: 12},
  ratingText: t.type('bold', 12, '#FFFFFF'),
}));

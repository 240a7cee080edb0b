/*
 * Lays out a vendor as a tappable row with the texts first and a square picture at the end. Name
 * and dashed line are drawn in each case, while description and rating appear only when they have
 * content. The whole row is one tap target that calls `onPress`.
 */
import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {DashedLine} from '@/components/DashedLine';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import {ratingText} from '@/domain/catalogue/rating';
import type {Vendor} from '@/domain/catalogue/vendor';
import {vendorImage} from '@/domain/catalogue/vendorView';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, textScale, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

type Props = {data?: Partial<Vendor>; onPress?: () => void; extraStyles?: StyleProp<ViewStyle>};

/**
 * Scaled with the screen and used for both sides, so the picture stays square on any device.
 */
const IMAGE_SIZE = moderateScale(95);

export function VendorRowCard({data = {}, onPress, extraStyles}: Props) {
  const styles = useStyles();
  const {star} = useTheme();
  // Worked out before the markup because its text also decides whether the star is shown. An empty
  // result removes star and number together, so no star stands alone.
  const rating = ratingText(data.product_avg_average_rating);
  return (
    <Tap onPress={onPress} activeOpacity={0.5} style={[styles.row, extraStyles]}>
      <View style={styles.text}>
        <Text numberOfLines={TITLE_LINES} style={styles.name}>
          {data.name}
        </Text>
        {data.desc ? (
          <Text numberOfLines={2} style={styles.description}>
            {data.desc}
          </Text>
        ) : null}
        <DashedLine style={styles.divider} />
        {rating ? (
          <View style={styles.rating}>
            <Image source={ImageMap.star} tintColor={star} />
            <Text style={styles.ratingText}>{rating}</Text>
          </View>
        ) : null}
      </View>
      <Picture
        source={vendorImage(data)}
        prefix="proxy_url"
        width={IMAGE_SIZE}
        height={IMAGE_SIZE}
        style={styles.image}
      />
    </Tap>
  );
}

/**
 * The text column takes the width left by the picture and the gap. The fixed line height bounds
 * the description: two lines at `textScale(16)` take at most twice that height, plus the top
 * margin. The row sets no vertical spacing, which leaves the distance between rows to
 * `extraStyles` or the list.
 */
const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    marginHorizontal: moderateScale(5),
  },
  text: {flex: 1},
  name: t.type('medium', 15),
  description: {
    ...t.type('regular', 12, t.textSecondary),
    marginTop: moderateScaleVertical(4),
    lineHeight: textScale(16),
  },
  divider: {marginVertical: moderateScaleVertical(8)},
  rating: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(5)},
  ratingText: t.type('medium', 11),
  image: {borderRadius: t.radius.xl},
}));

import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {DashedRule} from '@/components/DashedRule';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import {ratingText} from '@/domain/catalogue/rating';
import type {Vendor} from '@/domain/catalogue/vendor';
import {vendorPicture} from '@/domain/catalogue/vendorView';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

type Props = {data?: Partial<Vendor>; onPress?: () => void; extraStyles?: StyleProp<ViewStyle>};

const PICTURE = moderateScale(95);

export function VendorRowCard({data = {}, onPress, extraStyles}: Props) {
  const styles = useStyles();
  const {star} = useTheme();
  const rating = ratingText(data.product_avg_average_rating);
  return (
    <Tap onPress={onPress} dim={0.5} style={[styles.row, extraStyles]}>
      <View style={styles.text}>
        <Text numberOfLines={1} style={styles.name}>
          {data.name}
        </Text>
        {data.desc ? (
          <Text numberOfLines={2} style={styles.description}>
            {data.desc}
          </Text>
        ) : null}
        <DashedRule style={styles.rule} />
        {rating ? (
          <View style={styles.rating}>
            <Image source={ImageMap.star} tintColor={star} />
            <Text style={styles.ratingText}>{rating}</Text>
          </View>
        ) : null}
      </View>
      <Picture of={vendorPicture(data)} width={PICTURE} height={PICTURE} style={styles.picture} />
    </Tap>
  );
}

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
    ...t.type('regular', 12, t.textSoft),
    marginTop: moderateScaleVertical(4),
    lineHeight: textScale(16),
  },
  rule: {marginVertical: moderateScaleVertical(8)},
  rating: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(5)},
  ratingText: t.type('medium', 11),
  picture: {borderRadius: t.radius.xl},
}));

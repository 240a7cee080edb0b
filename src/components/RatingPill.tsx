import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

export function RatingPill({rating, style}: {rating: string | undefined; style?: StyleProp<ViewStyle>}) {
  const styles = useStyles();
  if (!rating) return null;
  return (
    <View style={[styles.pill, style]}>
      <Text style={styles.text}>{rating}</Text>
      <Image source={ImageMap.icStar3} style={styles.star} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    alignSelf: 'flex-start',
    borderRadius: t.radius.xs,
    paddingVertical: moderateScale(2),
    paddingHorizontal: moderateScale(5),
    backgroundColor: '#2E7D32', // same in light and dark mode, so the white text stays readable
  },
  text: t.type('medium', 10, '#FFFFFF'),
  star: {width: 9, height: 9},
}));

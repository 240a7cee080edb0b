import {Image, StyleSheet, View} from 'react-native';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {Tap} from './Tap';

type Props = {
  /** 1 to 5, or 0 if not rated yet. */
  stars: number;
  size?: number;
  onRate: (stars: number) => void;
};

/** A five-star rating input. */
export function StarRow({stars, size = moderateScale(22), onRate}: Props) {
  const {star, textMuted} = useTheme();
  return (
    <View role="radiogroup" style={styles.row}>
      {[1, 2, 3, 4, 5].map(n => (
        <Tap
          key={n}
          role="radio"
          aria-checked={n === stars}
          accessibilityLabel={`${n} / 5`}
          onPress={() => onRate(n)}
          hitSlop={{top: 10, bottom: 10}}
          style={styles.star}
        >
          <Image
            source={ImageMap.starWhite}
            style={[
              {width: size, height: size},
              n <= stars ? {tintColor: star} : {tintColor: textMuted, opacity: 0.5},
            ]}
          />
        </Tap>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The negative margin aligns the first star, rather than its touch area, with the content above.
  row: {flexDirection: 'row', marginStart: -4, marginBottom: moderateScaleVertical(8)},
  star: {padding: 4},
});

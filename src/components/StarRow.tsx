import {Image, StyleSheet, View} from 'react-native';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {Tap} from './Tap';

type Props = {
  /** Of five; none while not rated. */
  stars: number;
  size?: number;
  onRate: (stars: number) => void;
};

/** Stars to give: a tap on the third one gives three. */
export function StarRow({stars, size = moderateScale(22), onRate}: Props) {
  const {star, border} = useTheme();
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
            style={{width: size, height: size, tintColor: n <= stars ? star : border}}
          />
        </Tap>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The first star, not the room to tap it, stands where the line above begins.
  row: {flexDirection: 'row', marginStart: -4, marginBottom: moderateScaleVertical(8)},
  star: {padding: 4},
});

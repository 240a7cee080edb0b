import {Image, StyleSheet, View} from 'react-native';
import {countryCodes} from '@/domain/place/countries';
import {rightToLeft} from '@/theme/direction';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';

const COLUMNS = 16;
const ROWS = Math.ceil(countryCodes.length / COLUMNS);

/** Shows a country's flag, cropped from the sprite sheet of all flags. */
export function Flag({cca2, size = 22}: {cca2: string; size?: number}) {
  const {surfaceVariant} = useTheme();
  const index = countryCodes.indexOf(cca2.toUpperCase());
  const column = index % COLUMNS;
  // The sprite is anchored at the start edge, so right-to-left layouts shift it in the opposite direction.
  const translateX = size * (rightToLeft ? COLUMNS - 1 - column : -column);
  const translateY = -size * Math.floor(index / COLUMNS);
  return (
    <View style={[styles.frame, {width: size, height: size, backgroundColor: surfaceVariant}]}>
      {index < 0 ? null : (
        <Image
          source={require('@/assets/flags.png')}
          style={[
            styles.sprite,
            {width: size * COLUMNS, height: size * ROWS, transform: [{translateX}, {translateY}]},
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', borderRadius: radius.full},
  sprite: {position: 'absolute', top: 0, start: 0},
});

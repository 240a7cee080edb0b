import {Image, StyleSheet, View} from 'react-native';
import {countryCodes} from '@/domain/place/countries';
import {rightToLeft} from '@/theme/direction';
import {useTheme} from '@/theme/theme';

const COLUMNS = 16;
const ROWS = Math.ceil(countryCodes.length / COLUMNS);

/** One cell of the picture that holds all flags. */
export function Flag({cca2, size = 22}: {cca2: string; size?: number}) {
  const {sunken} = useTheme();
  const index = countryCodes.indexOf(cca2.toUpperCase());
  const column = index % COLUMNS;
  // The picture lies at the start of its window: in Arabic at the right, so it is drawn out the other way.
  const translateX = size * (rightToLeft ? COLUMNS - 1 - column : -column);
  const translateY = -size * Math.floor(index / COLUMNS);
  return (
    <View
      style={[styles.window, {width: size, height: size, borderRadius: size / 2, backgroundColor: sunken}]}
    >
      {index < 0 ? null : (
        <Image
          source={require('@/assets/flags.png')}
          style={[
            styles.sheet,
            {width: size * COLUMNS, height: size * ROWS, transform: [{translateX}, {translateY}]},
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  window: {overflow: 'hidden'},
  sheet: {position: 'absolute', top: 0, start: 0},
});

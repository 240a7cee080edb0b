import {StyleSheet, View} from 'react-native';
import {Animation} from '@/components/loaders/Animation';
import {LoaderAnimations} from '@/theme/animations';
import {useTheme} from '@/theme/theme';
import {Show} from './Show';

const small = ['defaultLoader', 'loaderOne'] as const;
const large = ['loaderFive', 'loaderSix', 'noDataFound', 'searchLoader', 'searchingLoader'] as const;

export function Animations() {
  const {accent} = useTheme();
  return (
    <View style={styles.row}>
      {small.map(name => (
        <Show key={name} name={name}>
          <Animation source={LoaderAnimations[name]} tint={accent} style={styles.small} />
        </Show>
      ))}
      {large.map(name => (
        <Show key={name} name={name}>
          <Animation source={LoaderAnimations[name]} style={styles.large} />
        </Show>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  small: {width: 76, height: 76},
  large: {width: 140, height: 140},
});

import {StyleSheet, View} from 'react-native';
import {Animation} from '@/components/loaders/Animation';
import {LoaderAnimations} from '@/theme/animations';
import {useTheme} from '@/theme/theme';
import {Example} from './Example';

const small = ['defaultLoader', 'loaderOne', 'loaderThree', 'loaderFour'] as const;
const large = [
  'loaderTwo',
  'loaderFive',
  'loaderSix',
  'noDataFound',
  'searchLoader',
  'searchingLoader',
] as const;

export function Animations() {
  const {accent} = useTheme();
  return (
    <View style={styles.row}>
      {small.map(name => (
        <Example key={name} name={name}>
          <Animation source={LoaderAnimations[name]} tint={accent} style={styles.small} />
        </Example>
      ))}
      {large.map(name => (
        <Example key={name} name={name}>
          <Animation source={LoaderAnimations[name]} style={styles.large} />
        </Example>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  small: {width: 76, height: 76},
  large: {width: 140, height: 140},
});

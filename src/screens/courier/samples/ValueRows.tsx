/*
 * Turns label and value pairs into rows, with the label as the React key, so labels have to be
 * unique within one list.
 */
import {Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';

export function ValueRows({rows}: {rows: readonly [label: string, value: string][]}) {
  const {row, flex, caption, text} = useBookingStyles();
  return rows.map(([label, value]) => (
    <View key={label} style={row}>
      <Text style={[caption, flex]}>{label}</Text>
      <Text style={text}>{value}</Text>
    </View>
  ));
}

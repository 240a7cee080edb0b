import {StyleSheet, Text, View} from 'react-native';
import {selectCartCount} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';

/** Shows the cart's item count on the corner of the tab icon. */
export function CartBadge() {
  const count = useAppSelector(selectCartCount);
  const {fonts} = useTheme();
  if (!count) return null;
  return (
    <View style={styles.badge}>
      <Text style={[styles.count, {fontFamily: fonts.bold}]} allowFontScaling={false}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -5,
    end: -9,
    height: 18,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#D3302F',
  },
  count: {fontSize: 10, lineHeight: 14, color: '#FFFFFF'},
});

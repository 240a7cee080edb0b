import {StyleSheet, Text, View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {Strings} from '@/languages/strings';
import {useCommonStyles} from '@/theme/common';

/**
 * The error state of a failed load, with a retry button. It stays after the flash message with the cause has
 * gone.
 */
export function TryAgain({onPress}: {onPress: () => void}) {
  const {mediumFont14} = useCommonStyles();
  return (
    <View style={styles.centered}>
      <Text style={[mediumFont14, styles.message]}>{Strings.COULD_NOT_LOAD_PAGE}</Text>
      <BorderedButton btnText={Strings.TRY_AGAIN} onPress={onPress} containerStyle={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  centered: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 40},
  message: {textAlign: 'center'},
  button: {minWidth: 180},
});

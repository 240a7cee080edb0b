import {BorderedButton} from '@/components/buttons/BorderedButton';
import {Strings} from '@/languages/strings';
import {StyleSheet, View} from 'react-native';

/** Nothing came, and a message has said why. The way on. */
export const TryAgain = ({onPress}: {onPress: () => void}) => (
  <View style={styles.middle}>
    <BorderedButton btnText={Strings.TRY_AGAIN} onPress={onPress} containerStyle={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 40},
  button: {minWidth: 180},
});

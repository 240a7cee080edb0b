import {StyleSheet, Text, View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {Strings} from '@/languages/strings';
import {useCommonStyles} from '@/theme/common';

/** Nothing came. The message that said why goes by itself; what stands here says what is missing, and the way on. */
export function TryAgain({onPress}: {onPress: () => void}) {
  const {mediumFont14} = useCommonStyles();
  return (
    <View style={styles.middle}>
      <Text style={[mediumFont14, styles.word]}>{Strings.COULD_NOT_LOAD_PAGE}</Text>
      <BorderedButton btnText={Strings.TRY_AGAIN} onPress={onPress} containerStyle={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 40},
  word: {textAlign: 'center'},
  button: {minWidth: 180},
});

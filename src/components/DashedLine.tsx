import {View, type StyleProp, type ViewStyle} from 'react-native';
import {makeStyles} from '@/theme/styles';

/** Shows the top edge of a dashed box: a dashed border on one side renders unevenly, or not at all, on phones. */
export function DashedLine({style}: {style?: StyleProp<ViewStyle>}) {
  const styles = useStyles();
  return (
    <View style={[styles.clip, style]}>
      <View style={styles.box} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  clip: {height: 1, overflow: 'hidden'},
  box: {height: 8, borderWidth: 1, borderStyle: 'dashed', borderColor: t.border},
}));

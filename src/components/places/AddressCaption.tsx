import {Text} from 'react-native';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** The caption above a group of controls in an address form. */
export function AddressCaption({text}: {text: string}) {
  const styles = useStyles();
  return <Text style={styles.caption}>{text}</Text>;
}

const useStyles = makeStyles(t => ({
  caption: {...t.type('medium', 12, t.textSecondary), marginBottom: moderateScaleVertical(10)},
}));

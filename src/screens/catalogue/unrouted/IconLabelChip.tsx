/*
 * Puts an icon and its label side by side in a centred row, with no background of its own.
 */
import {
  Image,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {makeStyles} from '@/theme/styles';

type Props = {
  text: string;
  icon: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** An icon and a white label, for use over a dark picture. */
export function IconLabelChip({text, icon, containerStyle, textStyle}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.row, containerStyle]}>
      <Image source={icon} />
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </View>
  );
}

/**
 * The caller's styles come after these in the style arrays, so they can override the gap or the
 * white text.
 */
const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: 5},
  text: t.type('medium', 12, '#FFFFFF'),
}));

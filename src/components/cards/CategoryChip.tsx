import {Text, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Tap} from '@/components/Tap';
import {RemotePicture} from '@/platform/remotePicture';
import {makeStyles} from '@/theme/styles';

type Props = {
  text?: string;
  /** Address of a small picture. */
  icon?: string;
  isActive?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** For the label of the chosen chip. */
  activeStyle?: StyleProp<TextStyle>;
};

/** One of a row of categories, of which one is chosen. */
export function CategoryChip({text, icon, isActive = false, onPress, ...own}: Props) {
  const styles = useStyles();
  return (
    <Tap
      onPress={onPress}
      accessibilityState={{selected: isActive}}
      style={[styles.chip, own.containerStyle, isActive && styles.chosen]}
    >
      <RemotePicture source={icon} style={[styles.icon, own.imageStyle]} />
      <Text style={[styles.label, own.textStyle, isActive && [styles.chosenLabel, own.activeStyle]]}>
        {text}
      </Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  chip: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    marginEnd: 10,
    padding: 8,
    borderRadius: t.radius.md,
  },
  chosen: {backgroundColor: t.tint},
  icon: {width: 30, height: 30},
  label: t.type('medium', 12, t.textFaint),
  chosenLabel: {color: t.accent},
}));

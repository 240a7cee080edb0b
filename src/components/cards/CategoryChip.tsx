import {Text, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Tap} from '@/components/Tap';
import {RemotePicture} from '@/platform/remotePicture';
import {makeStyles} from '@/theme/styles';

type Props = {
  text?: string;
  /** URL of the icon. */
  icon?: string;
  isActive?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Label style while the chip is selected. */
  activeStyle?: StyleProp<TextStyle>;
};

/** A selectable category in a horizontal list. */
export function CategoryChip({text, icon, isActive = false, onPress, ...props}: Props) {
  const styles = useStyles();
  return (
    <Tap
      onPress={onPress}
      accessibilityState={{selected: isActive}}
      style={[styles.chip, props.containerStyle, isActive && styles.selected]}
    >
      <RemotePicture source={icon} style={[styles.icon, props.imageStyle]} />
      <Text style={[styles.label, props.textStyle, isActive && [styles.selectedLabel, props.activeStyle]]}>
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
  selected: {backgroundColor: t.tint},
  icon: {width: 30, height: 30},
  label: t.type('medium', 12, t.textMuted),
  selectedLabel: {color: t.accent},
}));

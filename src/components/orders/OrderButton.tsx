/*
 * Renders a label on a filled background and swaps it for a spinner while a request runs, without
 * changing the button's size. Fill and text colour are chosen as a pair, and the spinner takes the
 * text colour.
 */
import {ActivityIndicator, Text} from 'react-native';
import {readableColourOn} from '@/theme/contrast';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {Tap} from '../Tap';

type Props = {
  label: string;
  /** Defaults to the tenant's colour. */
  colour?: string;
  onPress?: () => void;
  /**
   * `isBusy` doesn't block presses by itself, so a caller that wants that must set this too. A
   * button that is both stays at full opacity; one that is only disabled is dimmed to 0.5.
   */
  disabled?: boolean;
  /** Shows a spinner over the label. */
  isBusy?: boolean;
};

/** A small filled button on an order card. */
export function OrderButton({label, colour, onPress, disabled = false, isBusy = false}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const backgroundColor = colour ?? theme.primary;
  // A custom fill can't use `onPrimary`, which belongs to the theme's primary colour, so its text
  // colour is derived from the fill.
  const color = colour ? readableColourOn(colour, '#FFFFFF') : theme.onPrimary;
  return (
    <Tap
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={label}
      accessibilityState={{disabled, busy: isBusy}}
      hitSlop={4}
      style={[styles.button, {backgroundColor}, disabled && !isBusy && styles.disabled]}
    >
      {/* Hidden rather than removed, so that the buttons keep their places. */}
      <Text style={[styles.label, {color}, isBusy && styles.hidden]}>{label}</Text>
      {isBusy ? <ActivityIndicator color={color} style={styles.spinner} /> : null}
    </Tap>
  );
}

/**
 * The spinner is positioned absolutely, so it takes no room beside the hidden label.
 */
const useStyles = makeStyles(t => ({
  button: {
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(14),
    borderRadius: t.radius.sm,
  },
  disabled: {opacity: 0.5},
  label: {...t.type('bold', 11), textAlign: 'center'},
  hidden: {opacity: 0},
  spinner: {position: 'absolute'},
}));

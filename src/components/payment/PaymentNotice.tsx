/*
 * Renders a payment notice as a tinted card: its text, a detail line that can be selected for
 * copying, and its buttons. The notice carries its own callbacks, so this component decides
 * nothing about the payment. Dismiss is always offered, while the retry button appears only if the
 * notice has an onRetry.
 */
import {Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import type {Notice} from '@/models/payment/usePayment';
import {moderateScale, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';

/** Shows a payment that is still open, unconfirmed or unused, and what the user can do about it. */
export function PaymentNotice({notice, style}: {notice: Notice | undefined; style?: StyleProp<ViewStyle>}) {
  const styles = useStyles();
  // Callers can render this unconditionally, as no notice means no output. The check has to follow
  // useStyles, because hooks must run in the same order on every render.
  if (!notice) return null;
  return (
    <View style={[styles.card, style]} role="status">
      <Text style={styles.text}>{notice.text}</Text>
      <Text style={styles.detail} selectable>
        {notice.detail}
      </Text>
      <View style={styles.buttons}>
        <Tap onPress={notice.onDismiss} style={styles.button}>
          <Text style={styles.label}>{Strings.DISMISS}</Text>
        </Tap>
        {notice.onRetry ? (
          <Tap onPress={notice.onRetry} style={styles.button}>
            <Text style={styles.label}>{Strings.TRY_AGAIN}</Text>
          </Tap>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The card sets no bottom padding: the buttons are at least 44 high with their labels centred,
 * which already leaves room below the text.
 */
const useStyles = makeStyles(t => ({
  card: {
    gap: 4,
    paddingTop: moderateScale(14),
    paddingHorizontal: moderateScale(14),
    borderRadius: t.radius.lg,
    backgroundColor: t.tint,
  },
  text: {...t.type('medium', 12), lineHeight: textScale(17)},
  detail: t.type('bold', 12),
  buttons: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: moderateScale(24)},
  button: {minHeight: 44, justifyContent: 'center'},
  label: t.type('bold', 12, t.accent),
}));

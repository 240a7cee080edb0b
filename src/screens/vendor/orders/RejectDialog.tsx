/*
 * Shows a dialog with a text box for the rejection reason and a button that submits it. The text
 * stays inside the form until the button hands it to onSubmit. Sending the reason and closing the
 * dialog are left to the parent, which also reports progress through isBusy.
 */
import {useState} from 'react';
import {Text} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Strings} from '@/languages/strings';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Dialog} from '../Dialog';

type FormProps = {isBusy: boolean; onSubmit: (reason: string) => void};
type Props = FormProps & {isVisible: boolean; onClose: () => void};

/** Asks why an order is rejected. The reason may be empty, and is discarded when the dialog closes. */
export const RejectDialog = ({isVisible, onClose, ...form}: Props) => (
  <Dialog isVisible={isVisible} title={Strings.REJECT_REASON} onClose={onClose}>
    <ReasonForm {...form} />
  </Dialog>
);

/**
 * Holds the text itself because it lives only as long as the dialog's content. In RejectDialog,
 * the state could outlast a close and bring the old reason up for the next order.
 */
function ReasonForm({isBusy, onSubmit}: FormProps) {
  const styles = useStyles();
  // Passed on exactly as typed, including spaces and line breaks. While isBusy is set, the button
  // is disabled, so the same reason can't be submitted twice.
  const [reason, setReason] = useState('');
  return (
    <>
      <Text style={styles.label}>{Strings.ENTER_REASON_FOR_REJECTING_ORDER}</Text>
      <BorderedTextInput
        multiline
        value={reason}
        onChangeText={setReason}
        autoCapitalize="sentences"
        accessibilityLabel={Strings.ENTER_REASON_FOR_REJECTING_ORDER}
        textAlignVertical="top"
        containerStyle={styles.box}
        textInputStyle={styles.input}
      />
      <GradientButton
        btnText={Strings.SUBMIT}
        onPress={() => onSubmit(reason)}
        indicator={isBusy}
        disabled={isBusy}
      />
    </>
  );
}

const useStyles = makeStyles(t => ({
  label: {...t.type('regular', 12, t.textSecondary), marginBottom: moderateScaleVertical(10)},
  box: {height: moderateScaleVertical(190), flexShrink: 1}, // shrinks when the keyboard is open
  input: {alignSelf: 'stretch'},
}));

/*
 * Binds a multi-line text field to the note in the order details model, keeping no copy of its
 * own, so the caller chooses only the placeholder.
 */
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import type {OrderDetailsModel} from '@/models/cart/useOrderDetails';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** The customer's note for the vendor. */
export function NoteInput({details, placeholder}: {details: OrderDetailsModel; placeholder: string}) {
  const styles = useStyles();
  return (
    <BorderedTextInput
      multiline
      numberOfLines={4}
      autoCapitalize="sentences"
      value={details.note}
      onChangeText={details.setNote}
      placeholder={placeholder}
      marginBottom={0}
      containerStyle={styles.box}
    />
  );
}

/**
 * A minimum height, not a fixed one, so the box can grow with the text. The zero bottom margin
 * passed above leaves spacing to the parent.
 */
const useStyles = makeStyles(t => ({
  box: {
    minHeight: moderateScaleVertical(88),
    paddingHorizontal: moderateScale(4),
    backgroundColor: t.surface,
  },
}));

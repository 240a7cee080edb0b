/*
 * Collects a reason in a bottom sheet and sends it with the order to be cancelled. `order` is both
 * the data and the visibility switch, so the parent owns opening and closing. The inner form holds
 * the text and the busy state while the request runs. Success is reported through `onCancelled`
 * alone, without a call to `onClose`, so the parent has to clear `order` itself.
 */
import {useState} from 'react';
import {Keyboard, Text} from 'react-native';
import {Actions} from '@/actions/actions';
import {errorMessage} from '@/api/apiError';
import {PlainButton} from '@/components/buttons/PlainButton';
import {InputBox} from '@/components/inputs/InputBox';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import type {OrderSummary} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {showAlert} from '@/utils/feedback/dialogs';

type Props = {
  /** The sheet is visible while this is set. */
  order: OrderSummary | undefined;
  onClose: () => void;
  /** Called even if the sheet was closed before the response arrived. */
  onCancelled: (order: OrderSummary) => void;
};

/** Asks for a reason and cancels the order. */
export function CancelOrderSheet({order, onClose, onCancelled}: Props) {
  return (
    <BottomSheetModal
      label={Strings.CANCEL_ORDER}
      isModalVisible={order !== undefined}
      onBackdropPress={onClose}
      mainContainView={() =>
        order && <ReasonForm order={order} onClose={onClose} onCancelled={onCancelled} />
      }
    />
  );
}

/**
 * The intersection makes `order` required here, so the form needs no check for undefined. The
 * sheet renders it only when there is an order.
 */
function ReasonForm({order, onClose, onCancelled}: Props & {order: OrderSummary}) {
  const styles = useStyles();
  const [reason, setReason] = useState('');
  const [isMissing, setMissing] = useState(false);
  const [isBusy, setBusy] = useState(false);

  async function cancel() {
    // Leaves before the busy state is set, so the button can be pressed again once a reason is
    // typed.
    if (reason === '') return setMissing(true);
    setBusy(true);
    const {order_id, vendor, vendor_id} = order;
    // The nested vendor's id wins. Without a `vendor` and with a `vendor_id` of 7, the request
    // carries 7.
    const request = {order_id, vendor_id: vendor?.id ?? vendor_id, reject_reason: reason};
    try {
      await Actions.cancelOrder(request);
      // On success the form stays busy, which keeps the button disabled until the parent closes
      // the sheet and prevents a second request.
      onCancelled(order);
    } catch (error) {
      showAlert('', errorMessage(error), [{text: Strings.OK}]);
      // Enables the button again for another try. The typed reason is still in the state.
      setBusy(false);
    }
  }

  return (
    <>
      <SheetHeader title={Strings.CANCELLATION_REASON.trim()} onClose={onClose} />
      {isMissing ? <Text style={styles.missing}>{Strings.REQUIRED}*</Text> : null}
      <InputBox
        multiline
        value={reason}
        onChangeText={setReason}
        onSubmitEditing={Keyboard.dismiss}
        submitBehavior="blurAndSubmit"
        placeholder={Strings.WRITE_YOUR_REASON_HERE}
        boxStyle={styles.box}
      />
      <PlainButton
        btnText={Strings.CONFIRM_CANCELLATION}
        onPress={cancel}
        isLoading={isBusy}
        disabled={isBusy}
        btnStyle={styles.button}
      />
    </>
  );
}

const useStyles = makeStyles(t => ({
  missing: {...t.type('medium', 12, t.danger), marginBottom: moderateScaleVertical(8)},
  box: {height: moderateScaleVertical(82), borderColor: t.surfaceVariant, backgroundColor: t.surfaceVariant},
  button: {backgroundColor: t.primary, borderColor: t.primary},
}));

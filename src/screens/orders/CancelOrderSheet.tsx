import {useState} from 'react';
import {Keyboard, Text} from 'react-native';
import {Actions} from '@/actions/actions';
import {errorText} from '@/api/failure';
import {PlainButton} from '@/components/buttons/PlainButton';
import {EntryBox} from '@/components/inputs/EntryBox';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHead} from '@/components/overlays/SheetHead';
import type {OrderSummary} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {showAlert} from '@/utils/feedback/dialogs';

type Props = {
  /** Open while there is one. */
  order: OrderSummary | undefined;
  onClose: () => void;
  /** Also when the sheet was closed before the answer came. */
  onCancelled: (order: OrderSummary) => void;
};

/** Asks why an order is cancelled, and cancels it. */
export function CancelOrderSheet({order, onClose, onCancelled}: Props) {
  return (
    <BottomSheetModal
      isModalVisible={order !== undefined}
      onBackdropPress={onClose}
      mainContainView={() => order && <Reason order={order} onClose={onClose} onCancelled={onCancelled} />}
    />
  );
}

function Reason({order, onClose, onCancelled}: Props & {order: OrderSummary}) {
  const styles = useStyles();
  const [reason, setReason] = useState('');
  const [isMissing, setMissing] = useState(false);
  const [isBusy, setBusy] = useState(false);

  async function cancel() {
    if (reason === '') return setMissing(true);
    setBusy(true);
    const {order_id, vendor, vendor_id} = order;
    try {
      await Actions.cancelOrder({order_id, vendor_id: vendor?.id ?? vendor_id, reject_reason: reason});
      onCancelled(order);
    } catch (error) {
      showAlert('', errorText(error), [{text: Strings.OK}]);
      setBusy(false);
    }
  }

  return (
    <>
      <SheetHead title={Strings.CANCELLATION_REASON.trim()} onClose={onClose} />
      {isMissing ? <Text style={styles.missing}>{Strings.REQUIRED}*</Text> : null}
      <EntryBox
        multiline
        value={reason}
        onChangeText={setReason}
        onSubmitEditing={Keyboard.dismiss}
        submitBehavior="blurAndSubmit"
        placeholder={Strings.WRITE_YOUR_REASON_HERE}
        boxStyle={styles.box}
      />
      <PlainButton
        btnText={Strings.CANCEL_FOR_GOOD}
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
  box: {height: moderateScaleVertical(82), borderColor: t.sunken, backgroundColor: t.sunken},
  button: {backgroundColor: t.primary, borderColor: t.primary},
}));

import type {ReactNode} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Overlay} from '@/components/overlays/Overlay';
import {TallSheet} from '@/components/overlays/TallSheet';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {Strings} from '@/languages/strings';
import type {AddressFormModel} from '@/models/places/useAddressForm';
import {KeyboardScroll} from '@/platform/keyboard';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** The props of the address modal in every design. */
export type AddressModalProps = {
  isVisible?: boolean;
  /** The saved address to edit. Omit it to add a new one. */
  updateData?: AddressRecord;
  onClose: () => void;
  /** Saves the address and resolves to true on success. The sheet stays open until the parent closes it. */
  passLocation: (address: AddressRequest) => Promise<boolean>;
};

type Props = Pick<AddressModalProps, 'isVisible' | 'onClose'> & {
  model: AddressFormModel;
  title: string;
  closesOnBackdropPress?: boolean;
  children: ReactNode;
};

/** The frame of an address modal: a title, the design's inputs and the save button. */
export function AddressSheet({
  isVisible = false,
  onClose,
  model,
  title,
  closesOnBackdropPress,
  children,
}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const isBusy = model.isResolvingPlace || model.isSaving;
  const close = () => {
    model.cancelPlaceLookup();
    onClose();
  };
  return (
    <Overlay
      label={title}
      visible={isVisible && !model.isPinning}
      position="bottom"
      onBack={close}
      onBackdropPress={closesOnBackdropPress ? close : undefined}
      hasKeyboardScroll
    >
      <TallSheet title={title} onClose={close} headerStyle={styles.header}>
        <KeyboardScroll
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.form}
        >
          {children}
          <GradientButton
            btnText={Strings.SAVE_ADDRESS}
            indicator={isBusy}
            disabled={isBusy}
            onPress={model.submit}
            marginBottom={bottom}
          />
        </KeyboardScroll>
      </TallSheet>
    </Overlay>
  );
}

const useStyles = makeStyles(() => ({
  header: {
    marginBottom: 0,
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScaleVertical(10),
  },
  form: {padding: moderateScale(20), paddingBottom: moderateScaleVertical(20)},
}));

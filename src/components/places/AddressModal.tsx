import {ActivityIndicator, Image, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {Overlay} from '@/components/overlays/Overlay';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Tap} from '@/components/Tap';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {Strings} from '@/languages/strings';
import {useAddressForm, type AddressFormModel} from '@/models/places/useAddressForm';
import {KeyboardScroll} from '@/platform/keyboard';
import {ImageMap} from '@/theme/images';
import {height, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AddressFields} from './AddressFields';
import {AddressTypes} from './AddressTypes';
import {PlacesAutocompleteField} from './PlacesAutocompleteField';

type Props = {
  isVisible?: boolean;
  /** The saved address to edit. Omit it to add a new one. */
  updateData?: AddressRecord;
  onClose: () => void;
  /** Saves the address and resolves to true on success. The sheet stays open until the parent closes it. */
  passLocation: (address: AddressRequest) => Promise<boolean>;
};

export function AddressModal({isVisible = false, updateData, onClose, passLocation}: Props) {
  const styles = useStyles();
  const model = useAddressForm({entry: updateData, save: passLocation});
  const close = () => {
    model.cancelPlaceLookup();
    onClose();
  };
  return (
    <Overlay visible={isVisible} position="bottom" onBack={close} hasKeyboardScroll>
      <View style={styles.sheet}>
        <SheetHeader title={Strings.ADD_NEW_ADDRESS} onClose={close} style={styles.header} />
        <KeyboardScroll
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.form}
        >
          <AddressForm {...model} />
        </KeyboardScroll>
      </View>
    </Overlay>
  );
}

function AddressForm({
  form,
  addressField,
  isResolvingPlace,
  locate,
  type,
  setType,
  isSaving,
  submit,
}: AddressFormModel) {
  const styles = useStyles();
  const isBusy = isResolvingPlace || isSaving;
  const {bottom} = useSafeAreaInsets();
  return (
    <>
      <PlacesAutocompleteField {...addressField} />
      <Tap onPress={locate} disabled={isResolvingPlace} style={styles.locateButton}>
        {isResolvingPlace ? (
          <ActivityIndicator size="small" color={styles.pin.tintColor} />
        ) : (
          <Image source={ImageMap.locationGreen} style={styles.pin} resizeMode="contain" />
        )}
        <Text style={styles.link}>{Strings.USECURRENTLOACTION.trim()}</Text>
      </Tap>
      <AddressFields kit={borderedKit} form={form} />
      <AddressTypes selected={type} onSelect={setType} />
      <GradientButton
        btnText={Strings.SAVE_ADDRESS}
        indicator={isBusy}
        disabled={isBusy}
        onPress={submit}
        marginBottom={bottom}
      />
    </>
  );
}

const useStyles = makeStyles(t => ({
  sheet: {
    height: height * 0.9,
    flexShrink: 1,
    borderTopStartRadius: t.radius.xxl,
    borderTopEndRadius: t.radius.xxl,
    backgroundColor: t.surface,
  },
  header: {
    marginBottom: 0,
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScaleVertical(10),
  },
  form: {padding: moderateScale(20), paddingBottom: moderateScaleVertical(20)},
  locateButton: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    marginTop: -12,
    marginBottom: moderateScaleVertical(10),
  },
  pin: {width: 18, height: 18, tintColor: t.accent},
  link: t.type('medium', 12, t.accent),
}));

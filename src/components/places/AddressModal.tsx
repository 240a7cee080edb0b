import {ActivityIndicator, Image, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Overlay} from '@/components/overlays/Overlay';
import {SheetHead} from '@/components/overlays/SheetHead';
import {Tap} from '@/components/Tap';
import type {AddressRecord} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {Strings} from '@/languages/strings';
import {useAddressForm, type AddressFormModel} from '@/models/places/useAddressForm';
import {KeyboardScroll} from '@/platform/keyboard';
import {ImageMap} from '@/theme/images';
import {height, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AddressTypes} from './AddressTypes';
import {PlacesAutocompleteField} from './PlacesAutocompleteField';

type Props = {
  isVisible?: boolean;
  /** The entry of the address book to change; a new address without one. */
  updateData?: AddressRecord;
  onClose: () => void;
  /** Saves the address and says whether it worked. The sheet stays, with all that was typed, until its owner closes it. */
  passLocation: (address: AddressRequest) => Promise<boolean>;
};

export function AddressModal({isVisible = false, updateData, onClose, passLocation}: Props) {
  const styles = useStyles();
  const model = useAddressForm({entry: updateData, save: passLocation});
  const close = () => {
    model.leave();
    onClose();
  };
  return (
    <Overlay visible={isVisible} place="bottom" onBack={close} scrolls>
      <View style={styles.sheet}>
        <SheetHead title={Strings.ADD_NEW_ADDRESS} onClose={close} style={styles.head} />
        <KeyboardScroll
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.form}
        >
          <Fields {...model} />
        </KeyboardScroll>
      </View>
    </Overlay>
  );
}

function Fields({form, addressField, isFinding, locate, type, setType, isSaving, submit}: AddressFormModel) {
  const styles = useStyles();
  const isBusy = isFinding || isSaving;
  const {bottom} = useSafeAreaInsets();
  return (
    <>
      <PlacesAutocompleteField {...addressField} />
      <Tap onPress={locate} disabled={isFinding} style={styles.locate}>
        {isFinding ? (
          <ActivityIndicator size="small" color={styles.pin.tintColor} />
        ) : (
          <Image source={ImageMap.locationGreen} style={styles.pin} resizeMode="contain" />
        )}
        <Text style={styles.link}>{Strings.USECURRENTLOACTION.trim()}</Text>
      </Tap>
      <BorderedTextInput {...form.field('street', 'city')} placeholder={Strings.ENTER_STREET} {...words} />
      <BorderedTextInput {...form.field('city', 'states')} placeholder={Strings.CITY} {...words} />
      <BorderedTextInput {...form.field('states', 'country')} placeholder={Strings.STATE} {...words} />
      <View style={styles.pair}>
        <View style={styles.half}>
          <BorderedTextInput {...form.field('country', 'pincode')} placeholder={Strings.COUNTRY} {...words} />
        </View>
        <View style={styles.half}>
          <BorderedTextInput {...form.field('pincode')} placeholder={Strings.PINCODE} inputMode="numeric" />
        </View>
      </View>
      <AddressTypes chosen={type} onChoose={setType} />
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

const words = {autoCapitalize: 'words', autoCorrect: false} as const;

const useStyles = makeStyles(t => ({
  sheet: {
    height: height * 0.9,
    flexShrink: 1,
    borderTopStartRadius: moderateScale(20),
    borderTopEndRadius: moderateScale(20),
    backgroundColor: t.surface,
  },
  head: {
    marginBottom: 0,
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScaleVertical(10),
  },
  form: {padding: moderateScale(20), paddingBottom: moderateScaleVertical(20)},
  locate: {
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
  pair: {flexDirection: 'row', gap: moderateScale(12)},
  half: {flex: 1},
}));

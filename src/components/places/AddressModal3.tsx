/*
 * Builds the address form from flat inputs around one model, which AddressSheet submits and
 * cancels. The main fields live in model.form, while the house number and custom name live in
 * model.detailsForm. Pressing the map row starts pinning, and the sheet hides itself for as long
 * as the model reports it.
 */
import {Image, Text, View} from 'react-native';
import {flatKit} from '@/components/inputs/kits/flatKit';
import {Tap} from '@/components/Tap';
import {detailedAddressRequest, OTHER_ADDRESS_TYPE} from '@/domain/place/addressForm';
import {Strings} from '@/languages/strings';
import {useAddressForm} from '@/models/places/useAddressForm';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AddressCaption} from './AddressCaption';
import {AddressFields} from './AddressFields';
import {AddressSheet, type AddressModalProps} from './AddressSheet';
import {CheckedAddressTypes} from './AddressTypes';
import {LocateButton} from './LocateButton';
import {PlacesAutocompleteField} from './PlacesAutocompleteField';

/** The detailed address form: it adds a house number, addresses with their own name, and pinning on a map. */
export function AddressModal3({updateData, passLocation, ...sheet}: AddressModalProps) {
  // The locate button sits inside the search field here, instead of on a line of its own. The map
  // row is disabled during a save, so pinning can't start from it while the address is being sent.
  const styles = useStyles();
  // The hook runs outside the overlay, so hiding the sheet while pinning doesn't unmount the
  // model. detailedAddressRequest replaces the default way of building the request, which the
  // other two modals keep. The input for a custom name is mounted only while the selected type is
  // OTHER_ADDRESS_TYPE, so switching the type adds or removes it at once.
  const model = useAddressForm({entry: updateData, save: passLocation, toRequest: detailedAddressRequest});
  return (
    <AddressSheet {...sheet} model={model} title={Strings.ADD_ADDRESS1} closesOnBackdropPress>
      <AddressCaption text={Strings.YOUR_LOCATION} />
      <PlacesAutocompleteField {...model.addressField} trailing={<LocateButton model={model} />} />
      <Tap onPress={model.pinOnMap} disabled={model.isSaving} style={styles.pinButton}>
        <Image source={ImageMap.ic_pinIcon} style={styles.pin} resizeMode="contain" />
        <Text style={styles.pinLabel}>{Strings.SELECT_VIA_MAP}</Text>
        <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} resizeMode="contain" />
      </Tap>
      <View style={styles.divider} />
      <AddressCaption text={Strings.COMPLETE_ADDRESS} />
      <flatKit.Input {...model.detailsForm.field('houseNo')} label={Strings.HOUSE_NO} />
      <View style={styles.fields}>
        <AddressFields kit={flatKit} form={model.form} />
      </View>
      <AddressCaption text={Strings.SAVE_AS} />
      <CheckedAddressTypes selected={model.type} onSelect={model.setType} />
      {model.type === OTHER_ADDRESS_TYPE ? (
        <flatKit.Input
          {...model.detailsForm.field('customAddress')}
          label={Strings.ENETER_YOUR_ADDRESS}
          autoCapitalize="sentences"
        />
      ) : null}
    </AddressSheet>
  );
}

/**
 * The label takes the free width and so pushes the arrow to the end of the row. The row is at
 * least 44 high although its icons are smaller, which leaves enough area to press.
 */
const useStyles = makeStyles(t => ({
  pinButton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    minHeight: 44,
    marginTop: -10,
  },
  pin: {width: 20, height: 20, tintColor: t.accent},
  pinLabel: {...t.type('medium', 13, t.accent), flex: 1},
  arrow: {width: 14, height: 14, tintColor: t.accent},
  fields: {marginBottom: moderateScaleVertical(10)},
  divider: {height: 1, marginTop: 6, marginBottom: moderateScaleVertical(18), backgroundColor: t.border},
}));

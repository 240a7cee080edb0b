/*
 * Composes the same address form as AddressModal, but with floating inputs and a caption above the
 * type chips. The search field, locate link, inputs and chips all work on one model, which
 * AddressSheet submits.
 */
import {floatingKit} from '@/components/inputs/kits/floatingKit';
import {Strings} from '@/languages/strings';
import {useAddressForm} from '@/models/places/useAddressForm';
import {AddressCaption} from './AddressCaption';
import {AddressFields} from './AddressFields';
import {AddressSheet, type AddressModalProps} from './AddressSheet';
import {AddressTypes} from './AddressTypes';
import {LocateLink} from './LocateButton';
import {PlacesAutocompleteField} from './PlacesAutocompleteField';

export function AddressModal2({updateData, passLocation, ...sheet}: AddressModalProps) {
  // Created here rather than inside the sheet, because the inputs and the sheet's save and close
  // buttons need the same instance.
  const model = useAddressForm({entry: updateData, save: passLocation});
  return (
    <AddressSheet {...sheet} model={model} title={Strings.ADD_NEW_ADDRESS}>
      <PlacesAutocompleteField {...model.addressField} />
      <LocateLink model={model} />
      <AddressFields kit={floatingKit} form={model.form} />
      <AddressCaption text={Strings.SAVE_AS} />
      <AddressTypes selected={model.type} onSelect={model.setType} />
    </AddressSheet>
  );
}

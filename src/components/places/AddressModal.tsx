/*
 * Composes the address form from bordered inputs, with place search and a locate link above them
 * and home or work chips below. One model from useAddressForm connects the parts, and AddressSheet
 * submits it.
 */
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {Strings} from '@/languages/strings';
import {useAddressForm} from '@/models/places/useAddressForm';
import {AddressFields} from './AddressFields';
import {AddressSheet, type AddressModalProps} from './AddressSheet';
import {AddressTypes} from './AddressTypes';
import {LocateLink} from './LocateButton';
import {PlacesAutocompleteField} from './PlacesAutocompleteField';

/**
 * updateData and passLocation go to the model; the remaining props, isVisible and onClose, go to
 * the sheet.
 */
export function AddressModal({updateData, passLocation, ...sheet}: AddressModalProps) {
  const model = useAddressForm({entry: updateData, save: passLocation});
  return (
    <AddressSheet {...sheet} model={model} title={Strings.ADD_NEW_ADDRESS}>
      <PlacesAutocompleteField {...model.addressField} />
      <LocateLink model={model} />
      <AddressFields kit={borderedKit} form={model.form} />
      <AddressTypes selected={model.type} onSelect={model.setType} />
    </AddressSheet>
  );
}

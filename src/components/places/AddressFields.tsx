/*
 * Renders the address inputs with whichever input kit the design passes in, so several address
 * modals share one set of fields. Values and handlers come from form.field, and this component
 * holds no state.
 */
import {StyleSheet, View} from 'react-native';
import type {TextInputKit} from '@/components/inputs/types';
import {Strings} from '@/languages/strings';
import type {AddressFormModel} from '@/models/places/useAddressForm';
import {moderateScale} from '@/theme/sizes';

type Props = {kit: TextInputKit; form: AddressFormModel['form']};

/**
 * Spread after the field's own props, so these values win. The postal code goes without them and
 * asks for a numeric keyboard instead.
 */
const placeNameProps = {autoCapitalize: 'words', autoCorrect: false} as const;

/** The street, city, state, country and postal code inputs of an address form. */
export function AddressFields({kit, form}: Props) {
  // The second argument of form.field names the input that comes next on screen, and the last
  // input has none. Keep these pairs in step when reordering or adding inputs.
  return (
    <>
      <kit.Input {...form.field('street', 'city')} label={Strings.ENTER_STREET} {...placeNameProps} />
      <kit.Input {...form.field('city', 'states')} label={Strings.CITY} {...placeNameProps} />
      <kit.Input {...form.field('states', 'country')} label={Strings.STATE} {...placeNameProps} />
      <View style={styles.row}>
        <View style={styles.column}>
          <kit.Input {...form.field('country', 'pincode')} label={Strings.COUNTRY} {...placeNameProps} />
        </View>
        <View style={styles.column}>
          <kit.Input {...form.field('pincode')} label={Strings.PINCODE} inputMode="numeric" />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: moderateScale(12)},
  column: {flex: 1},
});

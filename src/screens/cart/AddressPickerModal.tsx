import {useEffect} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {DividerLine} from '@/components/DividerLine';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Tap} from '@/components/Tap';
import {isSameAddress} from '@/domain/place/deliveryAddress';
import type {AddressRecord} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {fetchAddressBook} from '@/models/places/deliveryAddress';
import {showApiError} from '@/models/requests/showApiError';
import {selectAddressBook, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {textStart} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {height, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  isVisible?: boolean;
  onClose?: () => void;
  openAddressModal?: () => void;
  selectAddress?: (address: AddressRecord) => void;
  selectedAddress?: AddressRecord | null;
};

/** A sheet that lists the saved addresses. The parent handles the selection and closes it. */
export function AddressPickerModal({isVisible = false, onClose, ...rest}: Props) {
  return (
    <BottomSheetModal
      label={Strings.SELECT_AN_ADDRESS}
      isModalVisible={isVisible}
      onBackdropPress={onClose}
      mainContainView={() => <AddressList onClose={onClose} {...rest} />}
    />
  );
}

function AddressList({onClose, openAddressModal, selectAddress, selectedAddress = null}: Props) {
  const styles = useStyles();
  const isSignedIn = useAppSelector(selectSignedIn);
  const addresses = useAppSelector(selectAddressBook);

  // Loads into the store, so that a selected address is available to other screens too.
  useEffect(() => {
    if (isSignedIn) fetchAddressBook().catch(showApiError);
  }, [isSignedIn]);

  return (
    <View style={styles.sheet}>
      <SheetHeader title={Strings.SELECT_AN_ADDRESS} onClose={onClose} />
      <BorderedButton icon={ImageMap.add} btnText={Strings.ADD_NEW_ADDRESS} onPress={openAddressModal} />
      {addresses.length ? (
        <>
          <DividerLine lineStyle={styles.rule} />
          <Text role="heading" numberOfLines={1} style={styles.saved}>
            {Strings.SAVED_ADDRESS}
          </Text>
        </>
      ) : null}
      <ScrollView showsVerticalScrollIndicator={false} style={styles.rows}>
        {addresses.map(address => {
          const isSelected = isSameAddress(selectedAddress, address);
          return (
            <Tap
              key={address.id}
              onPress={() => selectAddress?.(address)}
              accessibilityState={{selected: isSelected}}
              style={styles.row}
            >
              <Image source={ImageMap.home} style={styles.icon} />
              <Text numberOfLines={2} style={styles.address}>
                {address.address}
              </Text>
              {isSelected ? (
                <Image source={ImageMap.done} style={styles.icon} />
              ) : (
                <View style={styles.icon} />
              )}
            </Tap>
          );
        })}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  sheet: {maxHeight: height * 0.8},
  rule: {marginVertical: moderateScaleVertical(16)},
  saved: t.type('medium', 13, t.textSecondary),
  rows: {flexShrink: 1, marginTop: moderateScaleVertical(6)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: 56,
    borderBottomWidth: 1,
    borderColor: t.border,
  },
  icon: {width: moderateScale(18), height: moderateScale(18), tintColor: t.accent, resizeMode: 'contain'},
  address: {...t.type('regular', 13), flex: 1, textAlign: textStart},
}));

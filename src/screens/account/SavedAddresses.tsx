import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {isSet} from '@/domain/flag';
import type {AddressRecord} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import type {AddressBookModel} from '@/models/places/useAddressBook';
import {mix, readableColourOn} from '@/theme/contrast';
import {ImageMap, type BundledImage} from '@/theme/images';
import {moderateScale, moderateScaleVertical, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

export function SavedAddressesHeading({onAdd}: {onAdd: () => void}) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {Strings.SAVED_LOCATIONS}
      </Text>
      <Tap onPress={onAdd} hitSlop={12} style={styles.addButton}>
        <Text style={styles.add}>{Strings.ADD_NEW_ADDRESS}</Text>
      </Tap>
    </View>
  );
}

/** The address book. Pressing an address makes it the primary delivery address. */
export const SavedAddresses = ({addressBook}: {addressBook: AddressBookModel}) =>
  addressBook.addresses.map(address => (
    <AddressRow key={address.id} address={address} addressBook={addressBook} />
  ));

function AddressRow({address, addressBook}: {address: AddressRecord; addressBook: AddressBookModel}) {
  const styles = useStyles();
  const {accent, danger} = useTheme();
  const isPrimary = isSet(address.is_primary);
  return (
    <View style={styles.item}>
      <Tap
        onPress={() => void addressBook.makePrimary(address)}
        role="radio"
        aria-checked={isPrimary}
        style={styles.row}
      >
        <Image
          source={Number(address.type) === 1 ? ImageMap.home : ImageMap.workInActive}
          style={styles.typeIcon}
        />
        <Text style={styles.address}>{address.address}</Text>
        {isPrimary ? <Image source={ImageMap.done} style={styles.checkIcon} /> : null}
      </Tap>
      <View style={styles.pills}>
        <Pill
          icon={ImageMap.editBlue}
          text={Strings.EDIT}
          colour={accent}
          onPress={() => addressBook.edit(address)}
        />
        <Pill
          icon={ImageMap.deleteRed}
          text={Strings.DELETE}
          colour={danger}
          onPress={() => void addressBook.remove(address)}
        />
      </View>
    </View>
  );
}

type PillProps = {icon: BundledImage; text: string; colour: string; onPress: () => void};

function Pill({icon, text, colour, onPress}: PillProps) {
  const styles = useStyles();
  const backgroundColor = mix(colour, useTheme().background, 0.12);
  const color = readableColourOn(backgroundColor, colour, {keepHue: true});
  return (
    <Tap onPress={onPress} hitSlop={6} style={[styles.pill, {backgroundColor}]}>
      <Image source={icon} style={[styles.pillIcon, {tintColor: color}]} resizeMode="contain" />
      <Text numberOfLines={1} style={[styles.pillText, {color}]}>
        {text}
      </Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(12),
  },
  title: t.type('medium', 14),
  addButton: {flexShrink: 1},
  add: t.type('bold', 12, t.accent),
  item: {
    paddingVertical: moderateScaleVertical(14),
    borderBottomWidth: 1,
    borderColor: t.border,
    gap: moderateScaleVertical(8),
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), minHeight: 28},
  typeIcon: {width: 20, height: 20, tintColor: t.textSecondary},
  address: {...t.type('medium', 12), flex: 1, lineHeight: textScale(18)},
  checkIcon: {width: 20, height: 20, tintColor: t.accent},
  pills: {flexDirection: 'row', gap: moderateScale(10), marginStart: 20 + moderateScale(12)},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: width / 4.5,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: t.radius.full,
  },
  pillIcon: {width: 14, height: 14},
  pillText: t.type('medium', 11),
}));

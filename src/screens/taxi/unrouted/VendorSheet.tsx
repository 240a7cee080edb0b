/*
 * Greets the user by name and offers the available vendors as a two-column radio group. The parent
 * owns the selection: a press reports the vendor, and the mark moves once the parent passes it
 * back as selectedVendorOption. The button below the grid then confirms through _select, which
 * carries no vendor. Without vendors, either a skeleton or the empty notice takes the grid's
 * place, depending on isLoading.
 */
import {Image, Text, View} from 'react-native';
import {AcceptanceNote} from '@/components/booking/AcceptanceNote';
import {useBookingStyles} from '@/components/booking/styles';
import {NoVehicles, VehicleRowSkeleton} from '@/components/booking/VehicleList';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {CabVendor} from '@/domain/booking/records';
import {Strings} from '@/languages/strings';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';

type Props = {
  availableVendors: readonly CabVendor[];
  /**
   * Null and undefined both mean that no vendor is marked yet.
   */
  selectedVendorOption?: CabVendor | null;
  /**
   * Adds the skeleton rows above whatever is there, so vendors already listed stay visible and
   * usable during a reload. It also holds back the empty notice until loading has ended.
   */
  isLoading?: boolean;
  onPressAvailableVendor: (vendor: CabVendor) => void;
  _select: () => void;
};

/** A grid from which to choose a taxi or courier vendor. The booking screens use tabs and chips instead. */
export function VendorSheet({
  availableVendors,
  selectedVendorOption,
  isLoading,
  onPressAvailableVendor,
  _select,
}: Props) {
  const styles = useStyles();
  const shared = useBookingStyles();
  // An empty name stands in when there is no user or the user has no name, which keeps "undefined"
  // out of the greeting.
  const name = useAppSelector(selectUser)?.name ?? '';
  return (
    <View style={[shared.panel, shared.content]}>
      <Text style={[shared.title, shared.centred]}>{`Hey ${name} ,\nwhat are you up to today?`}</Text>
      {isLoading ? <VehicleRowSkeleton rows={4} /> : null}
      {availableVendors.length ? (
        <>
          <View role="radiogroup" style={styles.grid}>
            {availableVendors.map(vendor => {
              // Compared by id and not by object, so the mark survives when the list is loaded
              // again with new objects.
              const isSelected = vendor.id === selectedVendorOption?.id;
              return (
                <Tap
                  key={vendor.id}
                  role="radio"
                  aria-checked={isSelected}
                  onPress={() => onPressAvailableVendor(vendor)}
                  style={[styles.cell, isSelected && styles.selected]}
                >
                  <Picture source={vendor.banner} prefix="proxy_url" width={100} height={40} />
                  <Text numberOfLines={1} style={shared.text}>
                    {vendor.name}
                  </Text>
                  {isSelected ? <Image source={ImageMap.checkbox} style={styles.check} /> : null}
                </Tap>
              );
            })}
          </View>
          <GradientButton btnText={Strings.SELECT} onPress={_select} textStyle={shared.buttonText} />
          <AcceptanceNote lead={Strings.BYCONFIRMING} />
        </>
      ) : isLoading ? null : (
        <NoVehicles />
      )}
    </View>
  );
}

/**
 * Two cells of 48% fill a row, and space-between turns the remaining 4% into the gap between them.
 * The check mark is positioned absolutely, so selecting a cell doesn't shift its contents.
 */
const useStyles = makeStyles(t => ({
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12},
  cell: {
    width: '48%',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: t.radius.lg,
    borderColor: t.border,
  },
  selected: {borderColor: t.tint, backgroundColor: t.tint},
  check: {position: 'absolute', top: 6, start: 6},
}));

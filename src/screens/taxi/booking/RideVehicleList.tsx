import {ScrollView, Text} from 'react-native';
import {VehicleList} from '@/components/booking/VehicleList';
import {Tap} from '@/components/Tap';
import type {VehicleOption} from '@/domain/booking/records';
import {vehicleTitle} from '@/domain/booking/vehicle';
import {Strings} from '@/languages/strings';
import type {VehiclesModel} from '@/models/booking/useVehicles';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const caption = (vehicle: VehicleOption) =>
  vehicleTitle(vehicle) && Strings.VEHICLE_RIDE.replace('{0}', () => vehicleTitle(vehicle));

/** A chip for each vendor, above the selected vendor's vehicles. */
export function RideVehicleList(model: VehiclesModel) {
  const styles = useStyles();
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.rail}
        contentContainerStyle={styles.chips}
      >
        {model.vendors.map(vendor => {
          const selected = vendor.id === model.vendor?.id;
          return (
            <Tap
              key={vendor.id}
              accessibilityState={{selected}}
              onPress={() => model.selectVendor(vendor)}
              style={[styles.chip, selected && styles.selectedChip]}
            >
              <Text style={[styles.label, selected && styles.selectedLabel]}>{vendor.name}</Text>
            </Tap>
          );
        })}
      </ScrollView>
      <VehicleList model={model} imagePrefix="proxy_url" skeletonRows={8} caption={caption} />
    </>
  );
}

const useStyles = makeStyles(t => ({
  rail: {flexGrow: 0, marginHorizontal: -gutter},
  chips: {gap: 8, paddingHorizontal: gutter},
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: t.radius.full,
    borderColor: t.accent,
  },
  selectedChip: {backgroundColor: t.primary},
  label: t.type('medium', 12),
  selectedLabel: {color: t.onPrimary},
}));

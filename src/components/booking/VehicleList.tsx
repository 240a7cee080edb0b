/*
 * Presents the vehicles of a booking model as a single-choice list, together with the vendor tabs
 * and the views for loading, failure and no result. Data and selection live in the model: a tap
 * calls it, and the highlight moves once it passes down a new selection. The picture and summary
 * pieces are exported as well, so one vehicle can be shown outside the list. The loading rows
 * reuse the list's own styles and picture size to keep the layout steady when the data arrives.
 */
import type {ReactElement} from 'react';
import {Image, Text, View} from 'react-native';
import {TryAgain} from '@/components/lists/TryAgain';
import {Picture} from '@/components/pictures/Picture';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import {Tap} from '@/components/Tap';
import type {VehicleOption} from '@/domain/booking/records';
import {vehicleImage, vehicleTitle} from '@/domain/booking/vehicle';
import type {ImagePrefix} from '@/domain/image';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import type {VehiclesModel} from '@/models/booking/useVehicles';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {moderateScale, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useBookingStyles} from './styles';

const PICTURE_SIZE = moderateScale(52);

type PictureProps = {vehicle: VehicleOption; imagePrefix?: ImagePrefix};

export function VehiclePicture({vehicle, imagePrefix}: PictureProps) {
  const {picture} = useStyles();
  return (
    <Picture
      source={vehicleImage(vehicle)}
      prefix={imagePrefix}
      width={PICTURE_SIZE}
      height={PICTURE_SIZE}
      fallback={ImageMap.cabImage}
      style={picture}
    />
  );
}

/** A vehicle's picture and name, followed by `children`. */
export function VehicleSummary({
  vehicle,
  imagePrefix,
  caption,
  children,
}: PictureProps & {caption?: string; children?: ReactElement}) {
  // `children` comes after the flexible middle column and so sits at the end of the row, where the
  // list puts the price. An empty `caption` is left out and takes no space.
  const shared = useBookingStyles();
  return (
    <View style={shared.row}>
      <VehiclePicture vehicle={vehicle} imagePrefix={imagePrefix} />
      <View style={shared.flex}>
        <Text numberOfLines={TITLE_LINES} style={shared.title}>
          {vehicleTitle(vehicle)}
        </Text>
        {caption ? <Text style={shared.caption}>{caption}</Text> : null}
      </View>
      {children}
    </View>
  );
}

/** One tab for each vendor, if there is a choice. */
export function VehicleVendorTabs({
  vendors,
  vendor,
  selectVendor,
}: Pick<VehiclesModel, 'vendors' | 'vendor' | 'selectVendor'>) {
  // With no vendor or just one there is nothing to choose, so the tabs disappear.
  if (vendors.length < 2) return null;
  // A vendor without a name gets an empty title. While no vendor is selected, `vendor?.id` is
  // undefined and matches no real id.
  const tabs = vendors.map(({id, name}) => ({id, title: name ?? '', isActive: id === vendor?.id}));
  return <TextTabBar tabBarItems={tabs} onPress={selectVendor} />;
}

export function VehicleRowSkeleton({rows}: {rows: number}) {
  // Each row copies the shape of a real one: a square for the picture, two bars for name and
  // caption, and a short bar for the price.
  const styles = useStyles();
  const {row, flex} = useBookingStyles();
  return (
    <SkeletonPulse style={styles.list}>
      {Array.from({length: rows}, (_, i) => (
        <View key={i} style={[row, styles.option]}>
          <SkeletonBox width={PICTURE_SIZE} height={PICTURE_SIZE} radius={10} />
          <View style={[flex, styles.list]}>
            <SkeletonBox width="60%" height={14} />
            <SkeletonBox width="40%" height={10} />
          </View>
          <SkeletonBox width={56} height={16} />
        </View>
      ))}
    </SkeletonPulse>
  );
}

/**
 * Calls a hook in its body, so use it as an element and not as a plain function call.
 */
export const NoVehicles = () => <Text style={useStyles().empty}>{Strings.NO_CARS_AVAILABLE}</Text>;

/** What to show in place of an empty list of vehicles. */
export function VehiclesPlaceholder({model, rows = 4}: {model: VehiclesModel; rows?: number}) {
  // Loading is tested before failure, so a retry that sets `isLoading` brings back the skeleton
  // even if `hasFailed` is still set. 'No cars' appears only when neither holds.
  if (model.isLoading) return <VehicleRowSkeleton rows={rows} />;
  return model.hasFailed ? <TryAgain onPress={model.retry} /> : <NoVehicles />;
}

type Props = Pick<PictureProps, 'imagePrefix'> & {
  model: VehiclesModel;
  /**
   * If omitted, `undefined` is passed on and the placeholder's default of 4 applies.
   */
  skeletonRows?: number;
  /**
   * Called for each vehicle on every render of the list, so it should be cheap. Returning ''
   * leaves the caption out.
   */
  caption?: (vehicle: VehicleOption) => string;
};

/** The selected vendor's vehicles. It is one short page, so the parent's scroll view renders all rows. */
export function VehicleList({model, skeletonRows, caption, imagePrefix}: Props) {
  const styles = useStyles();
  const {amount} = useBookingStyles();
  const currency = useAppSelector(selectCurrency);
  // Only an empty list gives way to the placeholder; vehicles already present stay visible during
  // a reload or after a failure. The return must stay below the hooks, which have to run in the
  // same order on each render.
  if (!model.vehicles.length) return <VehiclesPlaceholder model={model} rows={skeletonRows} />;
  return (
    <View role="radiogroup" style={styles.list}>
      {model.vehicles.map(vehicle => {
        // Compares object identity, not ids. `model.vehicle` must be the very object from
        // `model.vehicles`; an equal copy with the same id would leave all rows unchecked.
        const isSelected = vehicle === model.vehicle;
        return (
          <Tap
            key={vehicle.id}
            role="radio"
            aria-checked={isSelected}
            onPress={() => model.selectVehicle(vehicle)}
            style={[styles.option, isSelected && styles.selected]}
          >
            <VehicleSummary vehicle={vehicle} imagePrefix={imagePrefix} caption={caption?.(vehicle)}>
              <Text style={amount}>{money(currency, vehicle.tags_price)}</Text>
            </VehicleSummary>
            {isSelected ? <Image source={ImageMap.checkbox} style={styles.check} /> : null}
          </Tap>
        );
      })}
    </View>
  );
}

/**
 * Every option has a border of width 1 and selecting one changes only colours, so rows keep their
 * size. The check mark is positioned absolutely over the top corner for the same reason.
 */
const useStyles = makeStyles(t => ({
  list: {gap: moderateScale(8)},
  option: {
    padding: moderateScale(8),
    paddingEnd: moderateScale(12),
    borderWidth: 1,
    borderRadius: t.radius.lg,
    borderColor: t.border,
  },
  selected: {borderColor: t.accent, backgroundColor: t.tint},
  check: {position: 'absolute', top: 4, start: 4, width: 18, height: 18},
  picture: {borderRadius: t.radius.md},
  empty: {...t.type('medium', 14, t.textSecondary), paddingVertical: moderateScale(56), textAlign: 'center'},
}));

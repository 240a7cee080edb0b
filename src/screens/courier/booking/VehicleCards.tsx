/*
 * Lays out the vehicles as a horizontal radio group and reports a tap back to the model. The
 * selected card is not kept here: the model's current vehicle decides which card is checked and
 * highlighted, so a tap shows only after the model has changed. Prices use the currency from the
 * store.
 */
import {ScrollView, Text} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {VehiclePicture, VehiclesPlaceholder} from '@/components/booking/VehicleList';
import {Tap} from '@/components/Tap';
import {vehicleTitle} from '@/domain/booking/vehicle';
import {money} from '@/domain/money';
import type {VehiclesModel} from '@/models/booking/useVehicles';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {gutter, moderateScale, renderedTextSize, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** The selected vendor's vehicles, as a row of cards. */
export function VehicleCards({model}: {model: VehiclesModel}) {
  const styles = useStyles();
  const {text, amount} = useBookingStyles();
  const currency = useAppSelector(selectCurrency);
  // An empty list passes the whole model on, leaving the placeholder to work out what to show. The
  // hooks above run either way.
  if (!model.vehicles.length) return <VehiclesPlaceholder model={model} rows={2} />;
  // Selection compares object identity, so model.vehicle must be the very object in
  // model.vehicles; an equal copy would leave every card unchecked.
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.rail}
      contentContainerStyle={styles.cards}
    >
      {model.vehicles.map(vehicle => (
        <Tap
          key={vehicle.id}
          role="radio"
          aria-checked={vehicle === model.vehicle}
          onPress={() => model.selectVehicle(vehicle)}
          style={[styles.card, vehicle === model.vehicle && styles.selected]}
        >
          <VehiclePicture vehicle={vehicle} />
          <Text numberOfLines={TITLE_LINES} style={text}>
            {vehicleTitle(vehicle)}
          </Text>
          <Text style={amount}>{money(currency, vehicle.tags_price)}</Text>
        </Tap>
      ))}
    </ScrollView>
  );
}

/**
 * The rail's negative margin and the cards' padding cancel out: with a gutter of 16, the first
 * card rests at -16 + 16 = 0, yet cards can scroll through the gutter. The card takes the larger
 * of a screen-scaled and a text-scaled width, so enlarged text gets room. Both states have the
 * 2-point border, so selecting a card shifts nothing.
 */
const useStyles = makeStyles(t => ({
  rail: {flexGrow: 0, marginHorizontal: -gutter},
  cards: {gap: 10, paddingHorizontal: gutter},
  card: {
    width: Math.max(moderateScale(112), renderedTextSize(80)),
    alignItems: 'center',
    gap: 4,
    padding: 10,
    borderWidth: 2,
    borderRadius: t.radius.lg,
    borderColor: t.border,
  },
  selected: {borderColor: t.accent, backgroundColor: t.tint},
}));

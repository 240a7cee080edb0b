/*
 * Renders one row per stop of a ride, with a search input in each, above a shared list of places
 * and a button that submits the stops. State and actions come from `useRideStops`; the code here
 * decides which controls a row shows. Focusing a row makes it the current one, and a place tapped
 * in the list below goes to that row.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {View} from 'react-native';
import {StopRow} from '@/components/booking/StopRow';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {PlaceList} from '@/components/places/PlaceList';
import {PlaceSearchInput} from '@/components/places/PlaceSearchInput';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {AddaddressParams} from '@/domain/booking/routeParams';
import {Strings} from '@/languages/strings';
import {KeyboardAvoider} from '@/platform/keyboard';
import {ImageMap} from '@/theme/images';
import {useRideStops} from './useRideStops';

/**
 * Row 0 gets the pick-up text and row 1 the destination text. From row 2 on, the index is past the
 * end of the array, so `??` supplies the text for an extra stop.
 */
const placeholderOf = (row: number) =>
  [Strings.PICKUP_LOCATION.trim(), Strings.WHERETO][row] ?? Strings.ADD_A_STOP;

/** Collects the pick-up and the drop-offs of a ride. */
export function Addaddress({route}: StaticScreenProps<AddaddressParams>) {
  const styles = useBookingStyles();
  const model = useRideStops(route.params);
  return (
    <ScreenWrapper>
      <HeaderBar leftIcon={ImageMap.backArrowCourier} centerTitle={Strings.SELECT_LOCATION} />
      <KeyboardAvoider style={styles.flex}>
        {model.stops.map((stop, i) => {
          const isLast = i === model.stops.length - 1;
          // A row offers either adding or removing. With three stops, row 2 adds and row 1 can be
          // removed; at the maximum, `canAdd` is false, so the last row can be removed too. The
          // first row has no remove action.
          const adds = isLast && model.canAdd;
          return (
            <StopRow
              key={stop.key}
              isFirst={i === 0}
              isLast={isLast}
              isCurrent={stop.key === model.currentKey}
              onAdd={adds ? model.add : undefined}
              onRemove={i > 0 && !adds ? () => model.remove(stop.key) : undefined}
            >
              <PlaceSearchInput
                {...model.field(stop)}
                placeholder={placeholderOf(i)}
                autoFocus={isLast}
                onFocus={() => model.focus(stop)}
                onChangeText={text => model.changeText(stop.key, text)}
                onClear={() => model.changeText(stop.key, '')}
                onLocate={() => model.pin(stop)}
                locateLabel={Strings.SETLOCATIONONMAP}
              />
            </StopRow>
          );
        })}
        <DividerLine lineStyle={{marginTop: 10}} />
        <PlaceList results={model.results} nearby={model.nearby} onPick={model.pick} />
        <View style={styles.footer}>
          <GradientButton
            btnText={Strings.DONE}
            indicator={model.busy}
            onPress={model.done}
            textStyle={styles.buttonText}
          />
        </View>
      </KeyboardAvoider>
    </ScreenWrapper>
  );
}

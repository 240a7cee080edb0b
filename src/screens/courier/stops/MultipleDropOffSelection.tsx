/*
 * Lays out the stop rows, one list of options below them and the button that submits the form. The
 * state and the actions come from `useDropOffStops`; the component keeps none of its own. Focusing
 * a row makes it the current one, and a suggestion or saved address tapped afterwards fills that
 * row. The map link also acts for the current row.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {StopRow} from '@/components/booking/StopRow';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {BaseTextInput} from '@/components/inputs/BaseTextInput';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {KeyboardAvoider} from '@/platform/keyboard';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {gutter} from '@/theme/sizes';
import {PlaceOption} from './PlaceOption';
import {useDropOffStops} from './useDropOffStops';

/** Collects the pick-up and one or two drop-offs of a courier job. */
export function MultipleDropOffSelection({route}: StaticScreenProps<RouteParams['multiselectcategory']>) {
  const shared = useBookingStyles();
  const model = useDropOffStops(route.params);
  const {stops, suggestions, addresses} = model;
  // Saved addresses and suggestions take turns in the same space: a single prediction hides the
  // saved list, and it returns once the predictions are empty. Without saved addresses the heading
  // stays away too.
  const showsSaved = addresses.length > 0 && !suggestions.predictions.length;
  // The index decides what a row can do. With two rows, index 1 offers to add a stop; with three,
  // `canAdd` is false and only index 2 can be removed, so the pick-up and the first drop-off stay.
  // `autoFocus` skips index 1, so the form opens on the pick-up and an added third row takes the
  // focus when it mounts. The list handles taps while the keyboard is open, so the first tap on an
  // option already counts.
  return (
    <ScreenWrapper>
      <HeaderBar leftIcon={ImageMap.backArrowCourier} centerTitle={Strings.WHERETOPICKUP} />
      <KeyboardAvoider style={shared.flex}>
        {stops.map((stop, i) => (
          <StopRow
            key={stop.key}
            isFirst={i === 0}
            isLast={i === stops.length - 1}
            isCurrent={stop.key === model.currentKey}
            onAdd={i === 1 && model.canAdd ? model.add : undefined}
            onRemove={i === 2 ? () => model.remove(stop.key) : undefined}
          >
            <BaseTextInput
              {...model.field(stop)}
              placeholder={i === 0 ? Strings.PICKUPADDRESS : Strings.DROPOFFADDRESS}
              autoFocus={i !== 1}
              autoCorrect={false}
              autoComplete="off"
              onFocus={() => model.focus(stop)}
              onChangeText={suggestions.changeText}
            />
          </StopRow>
        ))}
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
          <PlaceOption isLink text={Strings.SETLOCATIONONMAP} onPress={model.pin} />
          {suggestions.predictions.map(prediction => (
            <PlaceOption
              key={prediction.place_id}
              text={prediction.description}
              onPress={() => suggestions.pick(prediction)}
            />
          ))}
          {showsSaved ? (
            <>
              <Text role="heading" style={[shared.title, styles.heading]}>
                {Strings.SAVED_ADDRESS}
              </Text>
              {addresses.map(saved => (
                <PlaceOption key={saved.id} text={saved.address} onPress={() => model.pickSaved(saved)} />
              ))}
            </>
          ) : null}
        </ScrollView>
        <View style={shared.footer}>
          <GradientButton
            btnText={Strings.DONE}
            indicator={model.busy}
            onPress={model.done}
            textStyle={shared.buttonText}
          />
        </View>
      </KeyboardAvoider>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  list: {paddingHorizontal: gutter},
  heading: {marginTop: 20, marginBottom: 4},
});

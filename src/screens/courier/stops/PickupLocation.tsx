/*
 * Offers a pick-up and a drop-off field whose state is two strings, with a request tracker for
 * each under the same `Field` key. Text gets there in three ways: by typing, from a picked
 * suggestion whose details load later, and from route params that carry a place. Only the picked
 * suggestion has to wait, so only it asks its tracker before it writes. The plus button and the
 * map link open their routes without params, so the texts entered here do not travel along.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import {Image, View} from 'react-native';
import {DottedRail} from '@/components/booking/DottedRail';
import {useBookingStyles} from '@/components/booking/styles';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {PlacesAutocompleteField} from '@/components/places/PlacesAutocompleteField';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {Strings} from '@/languages/strings';
import {KeyboardScroll} from '@/platform/keyboard';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';
import {createRequestTracker} from '@/utils/requestTracker';
import {PlaceOption} from './PlaceOption';

type Field = 'pickup' | 'dropoff';

/**
 * Serves as the bottom margin of both fields and as the bottom padding of the rail, so the rail is
 * centred without counting the gap after the last field.
 */
const FIELD_GAP = 12;

/** A simpler entry to a courier job. It keeps only the texts of two places, and leads to the full form or the map. */
export function PickupLocation({route: {params}}: StaticScreenProps<RouteParams['pickupLocation']>) {
  const styles = useStyles();
  const {content, flex} = useBookingStyles();
  const [texts, setTexts] = useState({pickup: '', dropoff: ''});
  // Each field has its own tracker, so typing in one does not cancel a lookup for the other. The
  // pair is created once and kept in state; new trackers on each render would forget a lookup
  // already started.
  const [trackers] = useState(() => ({pickup: createRequestTracker(), dropoff: createRequestTracker()}));
  const setText = (field: Field, text: string | undefined) => {
    // `undefined` stands for a place without an address and keeps the current text, whereas an
    // empty string is a value and clears the field.
    if (text !== undefined) setTexts(current => ({...current, [field]: text}));
  };

  const [appliedParams, setAppliedParams] = useState<typeof params>();
  // Params are compared by identity and applied during the render, so new ones take effect before
  // the old text is shown. Recording them is what ends the loop: React renders again at once and
  // then finds both equal. Params without an `addressType` are recorded but change no text.
  if (params !== appliedParams) {
    setAppliedParams(params);
    if (params?.addressType) setText(params.addressType, params.details?.formatted_address);
  }

  const fieldProps = (field: Field) => ({
    value: texts[field],
    marginBottom: FIELD_GAP,
    onChangeText(text: string) {
      trackers[field].invalidate(); // further typing overrides the selected place
      setText(field, text);
    },
    async onPick(details: Promise<PlaceResult | undefined>) {
      // The check is obtained before the wait. If the user types while the details load,
      // `invalidate` makes it fail and the late address is dropped.
      const isLatest = trackers[field].start();
      const place = await details;
      if (isLatest()) setText(field, place?.formatted_address);
    },
  });
  const stopIcon = <Image source={ImageMap.radioLocation} style={styles.stop} />;
  return (
    <ScreenWrapper>
      <HeaderBar
        leftIcon={ImageMap.backArrowCourier}
        centerTitle={Strings.WHERETOPICKUP}
        rightIcon={ImageMap.plus}
        rightIconLabel={Strings.ADD_A_STOP}
        onPressRight={() => openRoute('multiselectcategory')}
      />
      <KeyboardScroll
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[content, {flexGrow: 1, gap: 0}]}
      >
        <View style={styles.stops}>
          <View style={styles.rail}>
            <DottedRail start={stopIcon} end={stopIcon} />
          </View>
          <View style={flex}>
            <View style={{zIndex: 2}}>
              <PlacesAutocompleteField
                {...fieldProps('pickup')}
                autoFocus
                placeholder={Strings.PICKUPADDRESS}
              />
            </View>
            <PlacesAutocompleteField {...fieldProps('dropoff')} placeholder={Strings.DROPOFFADDRESS} />
          </View>
        </View>
        <PlaceOption isLink text={Strings.SETLOCATIONONMAP} onPress={() => openRoute('SetLocationInMap')} />
      </KeyboardScroll>
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  // The suggestions overlay the link below.
  stops: {zIndex: 1, flexDirection: 'row', gap: 10},
  rail: {justifyContent: 'center', paddingBottom: FIELD_GAP},
  stop: {width: 12, height: 12, margin: 4, tintColor: t.accent},
}));

/*
 * Lays out a search bar with a back button above the list of results and nearby places. Text,
 * results and actions all live in `useLocationScreen`, which also navigates away once a place is
 * complete. Focusing the input cancels a place that is still loading, so a user who returns to
 * type stays here.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {BackButton} from '@/components/headers/HeaderIcon';
import {PlaceList} from '@/components/places/PlaceList';
import {PlaceSearchInput} from '@/components/places/PlaceSearchInput';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {moderateScale} from '@/theme/sizes';
import {useLocationScreen} from './useLocationScreen';

/** Lets the user select a location by search, from nearby places or from the device position. */
export function Location({route}: StaticScreenProps<RouteParams['Location']>) {
  // The route params decide where a place goes: type 'Pickup' opens the pick-up screen, any other
  // type opens home.
  const places = useLocationScreen(route.params);
  return (
    <ScreenWrapper>
      <View style={styles.bar}>
        <BackButton />
        <PlaceSearchInput
          value={places.text}
          onFocus={places.cancelSelection}
          onChangeText={places.changeText}
          placeholder={Strings.SEARCH_LOCATION}
          autoFocus
          onClear={places.clear}
          onLocate={places.locate}
        />
      </View>
      <PlaceList results={places.results} nearby={places.nearby} onPick={places.pick} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: moderateScale(4),
    paddingEnd: moderateScale(16),
    paddingVertical: moderateScale(6),
  },
});

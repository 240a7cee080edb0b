/*
 * Renders the home's shortcuts into a booking as rows of one shape. The rows hold no state: places
 * and handlers come from the home model, which sends a guest to log in when a row is pressed.
 */
import {Image, Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {mirrored} from '@/theme/direction';
import {ImageMap, type BundledImage} from '@/theme/images';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {TaxiHomeModel} from './useTaxiHome';

/**
 * The row for adding an address shows just while the list is empty. That includes guests, since
 * the model gives them an empty list whatever the address book holds.
 */
export function SavedPlaces({savedPlaces, addAddress, startFrom, chooseSavedPlace}: TaxiHomeModel) {
  return (
    <View>
      {savedPlaces.length ? null : (
        <PlaceRow
          icon={ImageMap.plushRoundedBackground}
          title={Strings.ADD_NEW_ADDRESS}
          onPress={addAddress}
        />
      )}
      {savedPlaces.map(place => (
        <PlaceRow
          key={place.id}
          icon={ImageMap.locationRoundedBackground}
          title={place.street}
          caption={place.address}
          onPress={() => startFrom(place)}
        />
      ))}
      <PlaceRow
        icon={ImageMap.starRoundedBackground}
        title={Strings.CHOOSESAVEDPLACE}
        onPress={chooseSavedPlace}
      />
    </View>
  );
}

/**
 * The title may be null or undefined because a place's street is passed on unchecked.
 */
type RowProps = {icon: BundledImage; title?: string | null; caption?: string; onPress: () => void};

/**
 * An empty title or caption renders no Text at all, so it takes up no line. Longer ones are cut
 * after two lines, which limits the row's height.
 */
function PlaceRow({icon, title, caption, onPress}: RowProps) {
  const styles = useStyles();
  const shared = useBookingStyles();
  return (
    <Tap onPress={onPress} style={[shared.row, styles.row]}>
      <Image source={icon} />
      <View style={shared.flex}>
        {title ? (
          <Text numberOfLines={2} style={shared.text}>
            {title}
          </Text>
        ) : null}
        {caption ? (
          <Text numberOfLines={2} style={shared.caption}>
            {caption}
          </Text>
        ) : null}
      </View>
      <Image source={ImageMap.goRight} style={[shared.chevron, mirrored]} />
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  row: {marginHorizontal: gutter, paddingVertical: 10, borderBottomWidth: 1, borderColor: t.border},
}));

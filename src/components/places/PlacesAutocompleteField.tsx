import type {ComponentProps} from 'react';
import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {Strings} from '@/languages/strings';
import {usePredictions} from '@/models/places/usePredictions';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = ComponentProps<typeof BorderedTextInput> & {
  onChangeText: (text: string) => void;
  /** Gets what is being read about the suggestion that was tapped: nothing in the end, when it cannot be read. */
  onPick: (place: Promise<PlaceResult | undefined>) => void;
};

/** A press on a suggestion takes the field its focus in browsers: the suggestions must outlive that. */
const PRESS = 250;

/** A field for an address, with suggestions that lie over what is below it. */
export function PlacesAutocompleteField({onChangeText, onPick, ...field}: Props) {
  const styles = useStyles();
  const {predictions, type, pick, hide} = usePredictions({onChangeText, onPick});
  return (
    <View style={styles.place}>
      <BorderedTextInput
        placeholder={Strings.SEARCH_LOCATION}
        autoCorrect={false}
        autoComplete="off"
        {...field}
        onChangeText={text => void type(text)}
        onBlur={() => setTimeout(hide, PRESS)}
      />
      {predictions.length ? (
        <View style={styles.list}>
          {predictions.map(prediction => (
            <Tap key={prediction.place_id} onPress={() => pick(prediction)} style={styles.row}>
              <View style={styles.badge}>
                <Image source={ImageMap.icLocation1} style={styles.pin} resizeMode="contain" />
              </View>
              <Text numberOfLines={2} style={styles.text}>
                {prediction.description}
              </Text>
            </Tap>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  place: {zIndex: 1},
  list: {
    position: 'absolute',
    top: '100%',
    start: 0,
    end: 0,
    marginTop: -14, // the field keeps a gap to the next one
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderRadius: t.radius.lg,
    borderColor: t.border,
    backgroundColor: t.surface,
    boxShadow: `0 6px 18px rgba(0, 0, 0, ${t.dark ? 0.5 : 0.16})`,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), minHeight: 50},
  badge: {
    width: 23,
    height: 23,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.textFaint,
  },
  pin: {width: 15, height: 15, tintColor: t.surface},
  text: {...t.type('regular', 12), flex: 1},
}));

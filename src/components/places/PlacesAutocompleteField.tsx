import {useRef, type ComponentProps, type ReactNode} from 'react';
import {Image, Text, View} from 'react-native';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Tap} from '@/components/Tap';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {Strings} from '@/languages/strings';
import {usePredictions} from '@/models/places/usePredictions';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = ComponentProps<typeof BorderedTextInput> & {
  onChangeText: (text: string) => void;
  /** Receives the pending details of the pressed suggestion. They resolve to undefined if the request fails. */
  onPick: (place: Promise<PlaceResult | undefined>) => void;
  /** Shows suggestions for the text as soon as the input gets the focus. */
  suggestsOnFocus?: boolean;
  /** Shown at the end of the input's line. */
  trailing?: ReactNode;
};

/** In browsers, pressing a suggestion blurs the input first. The list must stay until the press ends. */
const HIDE_DELAY_MS = 250;

/** An address input whose suggestions overlay the content below it. */
export function PlacesAutocompleteField({
  onChangeText,
  onPick,
  suggestsOnFocus,
  trailing,
  ...inputProps
}: Props) {
  const styles = useStyles();
  const {predictions, changeText, suggest, pick, hide} = usePredictions({onChangeText, onPick});
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (
    <View style={styles.container}>
      <View style={styles.line}>
        <View style={styles.input}>
          <BorderedTextInput
            placeholder={Strings.SEARCH_LOCATION}
            autoCorrect={false}
            autoComplete="off"
            {...inputProps}
            onChangeText={changeText}
            onFocus={() => {
              clearTimeout(hideTimer.current);
              if (suggestsOnFocus) void suggest(inputProps.value ?? '');
            }}
            onBlur={() => void (hideTimer.current = setTimeout(hide, HIDE_DELAY_MS))}
          />
        </View>
        {trailing}
      </View>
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
  container: {zIndex: 1},
  line: {flexDirection: 'row', gap: moderateScale(10)},
  input: {flex: 1},
  list: {
    position: 'absolute',
    top: '100%',
    start: 0,
    end: 0,
    marginTop: -14, // overlaps most of the input's bottom margin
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
    borderRadius: t.radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.textMuted,
  },
  pin: {width: 15, height: 15, tintColor: t.surface},
  text: {...t.type('regular', 12), flex: 1},
}));

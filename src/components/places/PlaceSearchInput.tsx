import {Image, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {TextEntry} from '@/components/inputs/TextEntry';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  autoFocus?: boolean;
  onClear: () => void;
  /** Takes the place where the phone is. */
  onLocate: () => void;
};

/** One line to search for a place, or to take the present one. What is found is drawn by its owner. */
export function PlaceSearchInput({onClear, onLocate, ...entry}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.box} accessibilityRole="search">
      <TextEntry {...entry} autoCorrect={false} returnKeyType="search" style={styles.entry} />
      {entry.value ? (
        <Tap onPress={onClear} hitSlop={6} accessibilityLabel={Strings.CLEAR} style={styles.button}>
          <Image source={ImageMap.closeButton} style={styles.cross} resizeMode="contain" />
        </Tap>
      ) : null}
      <Tap
        onPress={onLocate}
        hitSlop={6}
        accessibilityLabel={Strings.USECURRENTLOACTION.trim()}
        style={styles.button}
      >
        <Image source={ImageMap.currentLocation} style={styles.arrow} resizeMode="contain" />
      </Tap>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(42),
    paddingEnd: moderateScale(4),
    borderRadius: t.radius.md,
    backgroundColor: t.sunken,
  },
  entry: {fontSize: textScale(12)},
  button: {width: 36, height: 36, alignItems: 'center', justifyContent: 'center'},
  cross: {width: 13, height: 13, tintColor: t.textSoft},
  arrow: {width: 20, height: 20, tintColor: t.accent},
}));

/*
 * Lets the user choose a place by moving the map instead of the pin. The map reports the start and
 * the end of a movement to `usePinnedPlace`, which returns the place, an error or neither, and the
 * panel below shows whichever it has. The pin is drawn over the map and takes no touches, so drags
 * reach the map. A press on the confirm button hands the current place to `onConfirm`.
 */
import {ActivityIndicator, Image, StatusBar, Text, View, type StyleProp, type TextStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {BackButton} from '@/components/headers/HeaderIcon';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {usePinnedPlace, type PinnedPlace, type PinnedPlaceModel} from '@/models/places/usePinnedPlace';
import {MapView} from '@/platform/map';
import {STREET_SPAN} from '@/platform/map/region';
import type {Point} from '@/platform/position/types';
import {fill} from '@/theme/common';
import {ImageMap, type BundledImage} from '@/theme/images';
import {moderateScale, renderedTextSize, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  /** The first centre of the map. */
  start: Point;
  /**
   * Tinted with the theme's primary colour, so its shape counts and its own colours do not. The
   * tip must touch the lower edge of the image, because that edge is placed on the map's centre.
   */
  pinIcon: BundledImage;
  backIcon: BundledImage;
  /** Shown above the address. */
  hint?: string;
  confirmLabel: string;
  confirmLabelStyle?: StyleProp<TextStyle>;
  /**
   * Receives the place held at the moment of the press. It is not called while there is none.
   */
  onConfirm: (place: PinnedPlace) => void;
  /** Called when the user starts to move the map. */
  onGestureStart?: () => void;
};

/**
 * Serves as the pin's width, height and bottom margin. The image and its margin form a box 88
 * high, and centring that box puts its middle, 44 from the top, on the map's centre. That is the
 * image's lower edge, so the margin must change together with the height.
 */
const PIN_SIZE = 44;
/** The panel's rounded corners show the map behind them. */
const PANEL_OVERLAP = 20;

/** A full screen on which the user moves a map under a fixed pin, and confirms the address under it. */
export function PinMap({start, pinIcon, backIcon, hint, onConfirm, onGestureStart, ...props}: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const pin = usePinnedPlace(start);
  // While `place` is missing, the confirm button is dimmed and disabled. The check inside
  // `onPress` also narrows the type for `onConfirm`.
  const {place} = pin;
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.map}>
        <MapView
          initialPoints={[start]}
          initialSpan={STREET_SPAN}
          onRegionChangeStart={pin.onRegionChangeStart}
          onGestureStart={onGestureStart}
          onRegionSettled={pin.onRegionSettled}
          style={fill}
        />
        <View style={styles.centre}>
          <View style={styles.spot} />
          <Image
            source={pinIcon}
            resizeMode="contain"
            style={[styles.pin, pin.isMoving && styles.liftedPin]}
          />
        </View>
      </View>
      <BackButton icon={backIcon} style={[styles.back, {top: insets.top + 12}]} />
      <View style={[styles.panel, {paddingBottom: insets.bottom + moderateScale(20)}]}>
        {hint ? <Text style={styles.hint}>{hint}</Text> : null}
        <View aria-live="polite" style={styles.addressRow}>
          <PinnedAddress {...pin} />
        </View>
        <GradientButton
          btnText={props.confirmLabel}
          disabled={!place}
          onPress={() => place && onConfirm(place)}
          containerStyle={!place && styles.disabled}
          textStyle={props.confirmLabelStyle}
        />
      </View>
    </View>
  );
}

function PinnedAddress({place, error, retry}: PinnedPlaceModel) {
  const styles = useStyles();
  // Neither a place nor an error means that there is no outcome to show yet, so the spinner takes
  // the whole row.
  if (!place && !error)
    return (
      <ActivityIndicator aria-label={Strings.LOADING} color={styles.icon.tintColor} style={styles.spinner} />
    );
  // The address wins over the error text if both are set, but the retry button depends on the
  // error alone and would then appear beside the address.
  return (
    <>
      <Image source={ImageMap.locationGreen} resizeMode="contain" style={styles.icon} />
      <Text numberOfLines={2} style={styles.address}>
        {place?.formatted_address ?? error}
      </Text>
      {error ? (
        <Tap onPress={retry} hitSlop={14}>
          <Text style={styles.retry}>{Strings.TRY_AGAIN}</Text>
        </Tap>
      ) : null}
    </>
  );
}

/**
 * The negative margin sits on the view that holds both the map and the pin overlay, so their
 * centres stay together. On the map alone, the 20 extra would move its centre 10 below the pin's
 * tip. The panel comes later in the tree and covers the overlap. `liftedPin` raises the image by 8
 * with a transform, which leaves the layout and the spot under it in place.
 */
const useStyles = makeStyles(t => ({
  screen: {flex: 1, backgroundColor: t.surfaceVariant},
  map: {flex: 1, marginBottom: -PANEL_OVERLAP},
  centre: {...fill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  spot: {
    position: 'absolute',
    width: 10,
    height: 4,
    borderRadius: t.radius.full,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  // The tip of the pin, not its middle, marks the centre of the map.
  pin: {width: PIN_SIZE, height: PIN_SIZE, marginBottom: PIN_SIZE, tintColor: t.primary},
  liftedPin: {transform: [{translateY: -8}]},
  back: {
    position: 'absolute',
    start: moderateScale(16),
    borderRadius: t.radius.full,
    backgroundColor: t.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  panel: {
    gap: moderateScale(12),
    padding: moderateScale(20),
    borderTopStartRadius: t.radius.xxl,
    borderTopEndRadius: t.radius.xxl,
    backgroundColor: t.surface,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.12)',
  },
  hint: {...t.type('regular', 12, t.textSecondary), textAlign: 'center'},
  // Tall enough for two lines: a change of height would resize the map and start another lookup.
  addressRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    height: renderedTextSize(20) * 2 + 24,
    paddingHorizontal: moderateScale(14),
    borderRadius: t.radius.lg,
    backgroundColor: t.surfaceVariant,
  },
  spinner: {flex: 1},
  icon: {width: 20, height: 20, tintColor: t.accent},
  address: {...t.type('medium', 13), flex: 1, lineHeight: textScale(20)},
  retry: t.type('bold', 12, t.accent),
  disabled: {opacity: 0.5},
}));

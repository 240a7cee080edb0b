/*
 * Shows the user's surroundings twice: as a static preview within the home, and as a movable map
 * in an overlay. AroundYou owns the open state; FullMap merely reports presses on its back button
 * and its "where to" button. Both maps start from the same centre and span.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {MapBackButton} from '@/components/booking/MapBackButton';
import {useBookingStyles} from '@/components/booking/styles';
import {taxiMapStyle} from '@/components/booking/taxiMapStyle';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Overlay} from '@/components/overlays/Overlay';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {MapView} from '@/platform/map';
import {STREET_SPAN} from '@/platform/map/region';
import type {Point} from '@/platform/position/types';
import {ImageMap} from '@/theme/images';
import {gutter, height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useIsAfterFirstCommit} from '@/utils/useIsAfterFirstCommit';

type Props = {centre: Point; onWhereTo: () => void};

/** A small map of the user's surroundings. A tap opens it on the whole screen. */
export function AroundYou({centre, onWhereTo}: Props) {
  const styles = useStyles();
  const {title} = useBookingStyles();
  const [isOpen, setOpen] = useState(false);
  // The preview map waits until the first commit is done, so the rest of the home does not wait
  // for it; the sized box around it keeps the layout from jumping. The map is keyed by its
  // coordinates because initialPoints sets just the starting view: a new centre, say 47.37,8.54
  // becoming 47.38,8.54, mounts a new map there.
  const showsMap = useIsAfterFirstCommit();
  const close = () => setOpen(false);
  return (
    <View style={styles.section}>
      <Text role="heading" style={title}>
        {Strings.AROUNDYOU}
      </Text>
      <Tap onPress={() => setOpen(true)} accessibilityLabel={Strings.AROUNDYOU} style={styles.preview}>
        {showsMap ? (
          <MapView
            key={`${centre.latitude},${centre.longitude}`}
            isStatic
            showsUserLocation
            initialPoints={[centre]}
            initialSpan={STREET_SPAN}
            markers={[{key: 'centre', coordinate: centre, image: ImageMap.markerPin, isPin: true}]}
            style={styles.previewMap}
          />
        ) : null}
      </Tap>
      <Overlay label={Strings.AROUNDYOU} visible={isOpen} position="bottom" onBack={close}>
        <FullMap
          centre={centre}
          onClose={close}
          onWhereTo={() => {
            // Closing comes first, so that the overlay is not left open over the home when the
            // user returns from the next screen.
            close();
            onWhereTo();
          }}
        />
      </Overlay>
    </View>
  );
}

/**
 * The bottom inset becomes padding, which lifts the footer's button above the system's gesture
 * area. The map takes the space that is left.
 */
function FullMap({centre, onClose, onWhereTo}: Props & {onClose: () => void}) {
  const styles = useStyles();
  const {flex, footer, buttonText} = useBookingStyles();
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.fullMap, {paddingBottom: bottom}]}>
      <MapView
        showsUserLocation
        initialPoints={[centre]}
        initialSpan={STREET_SPAN}
        customStyle={taxiMapStyle()}
        style={flex}
      />
      <MapBackButton onPress={onClose} />
      <View style={footer}>
        <GradientButton btnText={Strings.WHERETO} onPress={onWhereTo} textStyle={buttonText} />
      </View>
    </View>
  );
}

/**
 * The preview is a quarter of the height in theme sizes, 200 for 800, and hides its overflow so
 * that the map follows the rounded corners. fullMap asks for the whole height but may shrink to
 * what the overlay gives it.
 */
const useStyles = makeStyles(t => ({
  section: {gap: 10, marginHorizontal: gutter},
  preview: {
    height: height / 4,
    borderRadius: t.radius.xl,
    overflow: 'hidden',
    backgroundColor: t.surfaceVariant,
  },
  previewMap: {flex: 1},
  fullMap: {height, flexShrink: 1, backgroundColor: t.surface},
}));

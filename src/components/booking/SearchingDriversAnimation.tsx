/*
 * Shows a looping-style search graphic in the theme's accent colour above two centred lines of
 * text. It takes no props and does not know about the job, so the parent decides when to mount and
 * remove it.
 */
import {Text, View} from 'react-native';
import {Animation} from '@/components/loaders/Animation';
import {Strings} from '@/languages/strings';
import {LoaderAnimations} from '@/theme/animations';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

/**
 * Yields 'Shape Layer 5' to 'Shape Layer 20', as `i` runs from 0 to 15. Built outside the
 * component, the array stays the same object across renders.
 */
const RING_LAYERS = Array.from({length: 16}, (_, i) => `Shape Layer ${i + 5}`);

/** Shown while a job has no driver. */
export function SearchingDriversAnimation() {
  const styles = useStyles();
  const {accent} = useTheme();
  return (
    <View style={styles.block}>
      <Animation
        source={LoaderAnimations.searchingLoader}
        tint={accent}
        layers={RING_LAYERS}
        style={styles.animation}
      />
      <Text style={styles.title}>{Strings.CONNECTING_YOU_TO_NEARBY_DERIVER}</Text>
      <Text style={styles.caption}>{Strings.YOUR_RIDE_WILL_START_SOON}</Text>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  block: {alignItems: 'center', gap: 6, paddingBottom: 12},
  animation: {width: 100, height: 100},
  title: {...t.type('medium', 12), textAlign: 'center'},
  caption: {...t.type('regular', 12, t.textSecondary), textAlign: 'center'},
}));

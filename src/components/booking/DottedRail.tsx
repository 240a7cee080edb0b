/*
 * Stacks two icons supplied by the caller in a centred column, with a run of small dots between
 * them.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {makeStyles} from '@/theme/styles';

/** Links the icons of a pick-up and a drop-off. */
export function DottedRail({start, end}: {start: ReactNode; end: ReactNode}) {
  const styles = useStyles();
  return (
    <View style={styles.rail}>
      {start}
      {Array.from({length: 7}, (_, i) => (
        <View key={i} style={styles.dot} />
      ))}
      {end}
    </View>
  );
}

/**
 * The link between two icons is 38 high: seven dots of 2 and eight gaps of 3.
 */
const useStyles = makeStyles(t => ({
  rail: {alignItems: 'center', gap: 3},
  dot: {width: 2, height: 2, backgroundColor: t.textMuted},
}));

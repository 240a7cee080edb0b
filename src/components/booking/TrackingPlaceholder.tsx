/*
 * Chooses between a retry view, a spinner and a sign-in message from three values of the tracking
 * model.
 */
import {ActivityIndicator, Text, View} from 'react-native';
import {TryAgain} from '@/components/lists/TryAgain';
import {Strings} from '@/languages/strings';
import type {JobTracking} from '@/models/booking/useJobTracking';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

/** Fills a tracking screen until its job has loaded. Unlike a modal loader, it leaves the back button usable. */
export function TrackingPlaceholder({
  isSignedIn,
  hasFailed,
  retry,
}: Pick<JobTracking, 'isSignedIn' | 'hasFailed' | 'retry'>) {
  const styles = useStyles();
  const {accent} = useTheme();
  // Failure is tested first, so it wins over the signed-out message, and `retry` is offered
  // whatever `isSignedIn` says.
  if (hasFailed) return <TryAgain onPress={retry} />;
  return (
    <View style={styles.centre}>
      {isSignedIn ? (
        <ActivityIndicator aria-label={Strings.LOADING} size="large" color={accent} />
      ) : (
        <Text style={styles.message}>{Strings.UNAUTHORIZED_MESSAGE}</Text>
      )}
    </View>
  );
}

/**
 * `flex: 1` makes the block fill its parent, which centres the spinner or message in the free
 * space.
 */
const useStyles = makeStyles(t => ({
  centre: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 40},
  message: {...t.type('medium', 14, t.textSecondary), textAlign: 'center'},
}));

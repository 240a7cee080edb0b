import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {BackButton} from '@/components/headers/HeaderIcon';
import {ImageMap} from '@/theme/images';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  /** Defaults to navigating back. */
  onPress?: () => void;
  /** Set this if the map extends under the status bar. */
  avoidsStatusBar?: boolean;
};

/** A back button that floats over a map. */
export function MapBackButton({onPress, avoidsStatusBar}: Props) {
  const styles = useStyles();
  const {top} = useSafeAreaInsets();
  return (
    <BackButton
      icon={ImageMap.backArrowCourier}
      onPress={onPress}
      style={[styles.button, avoidsStatusBar && {marginTop: top}]}
    />
  );
}

const useStyles = makeStyles(t => ({
  button: {
    position: 'absolute',
    top: 12,
    start: gutter,
    borderRadius: t.radius.xl,
    backgroundColor: t.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
}));

import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Overlay} from '@/components/overlays/Overlay';
import {Strings} from '@/languages/strings';
import {selectOffline} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Covers the app while the device is known to be offline. */
export function NoInternetModal() {
  const offline = useAppSelector(selectOffline);
  const {bottom} = useSafeAreaInsets();
  const styles = useStyles();
  return (
    <Overlay label={Strings.CONNECTION_ERROR} visible={offline} position="bottom" duration={600}>
      <View style={[styles.panel, {paddingBottom: bottom + 40}]} role="alert">
        <Text style={styles.title}>{Strings.CONNECTION_ERROR}</Text>
        <Text style={styles.text}>{Strings.INTERNET_CONNECTION_ERROR}</Text>
      </View>
    </Overlay>
  );
}

const useStyles = makeStyles(t => ({
  panel: {
    alignItems: 'center',
    paddingTop: 24,
    paddingHorizontal: 24,
    borderTopStartRadius: t.radius.xxl,
    borderTopEndRadius: t.radius.xxl,
    backgroundColor: t.surface,
  },
  title: t.type('bold', 18),
  text: {
    ...t.type('regular', 14, t.textSecondary),
    marginTop: 12,
    lineHeight: textScale(21),
    textAlign: 'center',
  },
}));

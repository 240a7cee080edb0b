import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Overlay} from '@/components/overlays/Overlay';
import {Strings} from '@/languages/strings';
import {selectOffline} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {makeStyles} from '@/theme/styles';

/** Covers the app while the phone is surely offline, and goes away by itself. */
export function NoInternetModal() {
  const offline = useAppSelector(selectOffline);
  const {bottom} = useSafeAreaInsets();
  const styles = useStyles();
  return (
    <Overlay visible={offline} place="bottom" duration={600}>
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
  title: {fontFamily: t.fonts.bold, fontSize: 20, color: t.text},
  text: {
    marginTop: 12,
    fontFamily: t.fonts.regular,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: t.textSoft,
  },
}));

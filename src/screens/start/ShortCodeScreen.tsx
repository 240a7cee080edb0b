import {useEffect, useState} from 'react';
import {ActivityIndicator, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Actions} from '@/actions/actions';
import {ApiError, errorText} from '@/api/failure';
import {PlainButton} from '@/components/buttons/PlainButton';
import {getInitialRoute} from '@/routing/initialRoute';
import {Strings} from '@/languages/strings';
import {resetTo} from '@/routing/navigate';
import {RemotePicture} from '@/platform/remotePicture';
import {splash} from '@/platform/splash';
import {selectOffline} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {useAppSelector} from '@/store/store';
import {labelOn} from '@/theme/contrast';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

/** The first start: asks the back end for whom this app is. Later starts open with what they remember. */
export function ShortCodeScreen() {
  const {failure, retry} = useSettings();
  const {bottom} = useSafeAreaInsets();
  const {background, text} = useTheme();
  const styles = useStyles();
  // The tenant's colours are not known yet: the page goes on where the phone's own start picture ended.
  const ground = splash.ground ?? background;
  const ink = splash.ground ? labelOn(ground, '#FFFFFF') : text;
  return (
    <View style={[styles.page, {backgroundColor: ground}]}>
      <RemotePicture
        source={splash.picture}
        contentFit="contain"
        style={{width: splash.size, height: splash.size}}
      />
      <View style={[styles.below, {bottom: bottom + 60}]}>
        {failure ? (
          <>
            <Text style={[styles.failure, {color: ink}]} role="alert">
              {failure}
            </Text>
            <PlainButton
              btnText={Strings.TRY_AGAIN}
              onPress={retry}
              color={ground}
              btnStyle={[styles.retry, {backgroundColor: ink}]}
            />
          </>
        ) : (
          <ActivityIndicator size="large" color={ink} />
        )}
      </View>
    </View>
  );
}

/** Tries again by itself as soon as the phone is connected once more. */
function useSettings() {
  const [failure, setFailure] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  const offline = useAppSelector(selectOffline);
  const retry = () => {
    setFailure(undefined);
    setAttempt(n => n + 1);
  };

  useEffect(() => {
    let current = true;
    Actions.initApp().then(
      ({data}) => {
        if (!current) return;
        const {name, params} = getInitialRoute(data, getItem('firstTime') === true);
        resetTo(name, params);
      },
      (error: unknown) => {
        if (!current) return;
        const kind = error instanceof ApiError ? error.kind : undefined;
        // An old session has just been ended: a guest is as welcome.
        if (kind === 'session') setAttempt(n => n + 1);
        else setFailure(kind === 'offline' ? Strings.INTERNET_CONNECTION_ERROR : errorText(error));
      },
    );
    return () => {
      current = false;
    };
  }, [attempt, offline]);

  return {failure, retry};
}

const useStyles = makeStyles(t => ({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  below: {position: 'absolute', start: 32, end: 32, alignItems: 'center'},
  failure: {fontFamily: t.fonts.regular, fontSize: 15, lineHeight: 22, textAlign: 'center'},
  retry: {alignSelf: 'stretch'},
}));

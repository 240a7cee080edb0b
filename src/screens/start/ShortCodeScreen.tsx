import {useEffect, useState} from 'react';
import {ActivityIndicator, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ApiError, errorMessage} from '@/api/apiError';
import {PlainButton} from '@/components/buttons/PlainButton';
import {Strings} from '@/languages/strings';
import {loadTenant} from '@/models/tenant/loadTenant';
import {RemotePicture} from '@/platform/remotePicture';
import {splash} from '@/platform/splash';
import {resetTo} from '@/routing/navigate';
import {selectOffline} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {readableColourOn} from '@/theme/contrast';
import {textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

/**
 * Loads the tenant's settings on first launch. Later launches use the stored settings and skip this screen.
 */
export function ShortCodeScreen() {
  const {errorText, retry} = useInitialLoad();
  const {bottom} = useSafeAreaInsets();
  const {background, text} = useTheme();
  const styles = useStyles();
  // The tenant's theme isn't loaded yet, so this screen matches the native splash screen.
  const backgroundColor = splash.backgroundColour ?? background;
  const foreground = splash.backgroundColour ? readableColourOn(backgroundColor, '#FFFFFF') : text;
  return (
    <View style={[styles.screen, {backgroundColor}]}>
      <RemotePicture
        source={splash.image}
        contentFit="contain"
        style={{width: splash.size, height: splash.size}}
      />
      <View style={[styles.footer, {bottom: bottom + 60}]}>
        {errorText ? (
          <>
            <Text style={[styles.error, {color: foreground}]} role="alert">
              {errorText}
            </Text>
            <PlainButton
              btnText={Strings.TRY_AGAIN}
              onPress={retry}
              color={backgroundColor}
              btnStyle={[styles.retry, {backgroundColor: foreground}]}
            />
          </>
        ) : (
          <ActivityIndicator size="large" color={foreground} />
        )}
      </View>
    </View>
  );
}

/** Loads the settings, then opens the initial route. Retries automatically when the connection returns. */
function useInitialLoad() {
  const [errorText, setErrorText] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  const offline = useAppSelector(selectOffline);
  const retry = () => {
    setErrorText(undefined);
    setAttempt(n => n + 1);
  };

  useEffect(() => {
    let isCurrent = true;
    loadTenant().then(
      route => {
        if (isCurrent) resetTo(route.name, route.params);
      },
      (error: unknown) => {
        if (!isCurrent) return;
        // The stored session had expired and has just been cleared. Retry as a guest, for whom a 401 is a refusal.
        if (error instanceof ApiError && error.kind === 'session') return setAttempt(n => n + 1);
        const text = errorMessage(error);
        setErrorText(text === Strings.NETWORK_ERROR ? Strings.INTERNET_CONNECTION_ERROR : text);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [attempt, offline]);

  return {errorText, retry};
}

const useStyles = makeStyles(t => ({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  footer: {position: 'absolute', start: 32, end: 32, alignItems: 'center'},
  error: {...t.type('regular', 13), lineHeight: textScale(19), textAlign: 'center'},
  retry: {alignSelf: 'stretch'},
}));

import {Platform} from 'react-native';
import {WebView} from 'react-native-webview';
import {KeyboardAvoider} from '../keyboard';
import {links} from '../links';
import type {PageRequest, WebPageComponent} from './types';

function toSource({url, headers, body}: PageRequest) {
  if (body === undefined) return {uri: url, headers, method: 'GET'};
  // Android takes no headers with a POST; it always sends the body as a URL-encoded form.
  return {uri: url, headers: Platform.OS === 'android' ? undefined : headers, body, method: 'POST'};
}

const isWebPage = (url: string) => /^(https?|about|data|blob):/i.test(url);

export const WebPage: WebPageComponent = ({onNavigate, onError, ...request}) => (
  <KeyboardAvoider style={{flex: 1}}>
    <WebView
      source={toSource(request)}
      startInLoadingState
      // Android would load a link with `target="_blank"` in a window that is never shown.
      setSupportMultipleWindows={false}
      // Otherwise the library only opens schemes that the app has declared, and a bank's app has a scheme of its own.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url, isTopFrame}) => {
        if (!isWebPage(url)) {
          void links.open(url);
          return false;
        }
        // Android reports a URL that redirects only here.
        if (isTopFrame) onNavigate?.(url);
        return true;
      }}
      onNavigationStateChange={page => onNavigate?.(page.url)}
      onError={() => onError?.()}
    />
  </KeyboardAvoider>
);

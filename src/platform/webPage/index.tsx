import {useRef, useState} from 'react';
import {Platform, View} from 'react-native';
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

/**
 * Opens another app, such as a bank's. Only browsers understand Android's `intent:` links: they hold the app's URL, and
 * may name a page for phones without that app.
 */
async function openApp(url: string, loadPage: (url: string) => void) {
  const [, target, details] = /^intent:(.*)#Intent;(.*)/.exec(url) ?? [];
  if (details === undefined) return void links.open(url);
  const fields = new URLSearchParams(details.replaceAll(';', '&'));
  const scheme = fields.get('scheme');
  if (scheme && (await links.open(`${scheme}:${target}`))) return;
  const page = fields.get('S.browser_fallback_url') ?? '';
  if (isWebPage(page)) loadPage(page);
}

export const WebPage: WebPageComponent = ({onNavigate, onError, ...request}) => {
  const [fallbackUrl, setFallbackUrl] = useState<string>();
  const hasLoaded = useRef(false);
  const fail = () => onError?.(hasLoaded.current);
  return (
    <KeyboardAvoider style={{flex: 1}}>
      <WebView
        source={toSource(fallbackUrl ? {url: fallbackUrl} : request)}
        startInLoadingState
        // Android would load a link with `target="_blank"` in a window that is never shown.
        setSupportMultipleWindows={false}
        // Otherwise the library only opens schemes that the app has declared, and a bank's app has a scheme of its own.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({url, isTopFrame}) => {
          if (!isWebPage(url)) {
            void openApp(url, setFallbackUrl);
            return false;
          }
          // Android reports a URL that redirects only here, without `isTopFrame`, and never the page of an inner frame.
          if (isTopFrame || Platform.OS === 'android') onNavigate?.(url);
          return true;
        }}
        onNavigationStateChange={page => onNavigate?.(page.url)}
        onLoad={() => void (hasLoaded.current = true)}
        onError={fail}
        // The OS may end the page's process while the user is in another app. The page would stay blank.
        onRenderProcessGone={fail}
        onContentProcessDidTerminate={fail}
        renderError={() => <View />} // the library's own text is English
      />
    </KeyboardAvoider>
  );
};

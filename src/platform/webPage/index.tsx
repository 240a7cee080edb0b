import {Platform} from 'react-native';
import {WebView} from 'react-native-webview';
import type {PageRequest, WebPageComponent} from './types';

function toSource({url, headers, body}: PageRequest) {
  if (body === undefined) return {uri: url, headers, method: 'GET'};
  // Android takes no headers with a POST; it always sends the body as a URL-encoded form.
  return {uri: url, headers: Platform.OS === 'android' ? undefined : headers, body, method: 'POST'};
}

export const WebPage: WebPageComponent = ({onNavigate, onError, ...request}) => (
  <WebView
    source={toSource(request)}
    startInLoadingState
    onNavigationStateChange={page => onNavigate?.(page.url)}
    onError={() => onError?.()}
  />
);

import {WebView} from 'react-native-webview';
import type {WebPageComponent} from './types';

export const WebPage: WebPageComponent = ({url, headers, body, onNavigate, onError}) => (
  <WebView
    source={{uri: url, headers, body, method: body === undefined ? 'GET' : 'POST'}}
    startInLoadingState
    onNavigationStateChange={page => onNavigate?.(page.url)}
    onError={() => onError?.()}
  />
);

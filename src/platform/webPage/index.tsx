import {WebView} from 'react-native-webview';
import type {WebPageComponent} from './types';

export const WebPage: WebPageComponent = ({url, onNavigate}) => (
  <WebView source={{uri: url}} startInLoadingState onNavigationStateChange={page => onNavigate?.(page.url)} />
);

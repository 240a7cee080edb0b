import {WebView} from 'react-native-webview';
import type {WebPage as Contract} from './types';

export const WebPage: Contract = ({url, onNavigate}) => (
  <WebView source={{uri: url}} startInLoadingState onNavigationStateChange={page => onNavigate?.(page.url)} />
);

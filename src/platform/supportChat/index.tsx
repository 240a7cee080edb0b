import {WebView} from 'react-native-webview';
import {buildSettings} from '@/config';
import {KeyboardAvoider} from '../keyboard';
import {links} from '../links';
import type {SupportChatComponent} from './types';
import {LOAD_FAILED, widgetPage} from './widgetPage';

/** The provider's web widget in a web view, because it has no maintained native package. */
export const SupportChat: SupportChatComponent = ({accountKey, visitor, onError}) => (
  <KeyboardAvoider style={{flex: 1}}>
    <WebView
      // The widget keeps the conversation in the page's storage, which needs an origin.
      source={{html: widgetPage(accountKey, visitor), baseUrl: buildSettings.backEnd}}
      startInLoadingState
      onError={onError}
      onMessage={({nativeEvent}) => nativeEvent.data === LOAD_FAILED && onError()}
      // Without this, a link in a message does nothing on Android and replaces the chat on iOS.
      onOpenWindow={({nativeEvent}) => void links.open(nativeEvent.targetUrl)}
    />
  </KeyboardAvoider>
);

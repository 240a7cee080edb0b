import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import {debugLine} from '@/utils/debug';
import type {Push, PushPayload} from './types';

const payload = (message: RemoteMessage) => message as unknown as PushPayload;

/** A build without a messaging project has no messages; everything else works as ever. */
function subscribe(start: () => () => void): () => void {
  try {
    return start();
  } catch {
    debugLine('push is not set up');
    return () => undefined;
  }
}

export const push: Push = {
  onBackground: handle =>
    void subscribe(() => {
      setBackgroundMessageHandler(getMessaging(), message => handle(payload(message)));
      return () => undefined;
    }),
  onMessage: handle => subscribe(() => onMessage(getMessaging(), message => handle(payload(message)))),
  onOpened: handle =>
    subscribe(() => onNotificationOpenedApp(getMessaging(), message => handle(payload(message)))),
  async launchedBy() {
    const message = await getInitialNotification(getMessaging());
    return message ? payload(message) : undefined;
  },
  token: async () => getToken(getMessaging()),
  onNewToken: keep => subscribe(() => onTokenRefresh(getMessaging(), keep)),
};

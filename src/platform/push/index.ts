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

/** An iPhone's sound lies one level deeper than the back end wrote it. */
function payload({notification, ...message}: RemoteMessage): PushPayload {
  const sound = notification?.ios?.sound;
  return {
    ...(message as PushPayload),
    notification: notification && {...notification, sound: typeof sound === 'object' ? sound.name : sound},
  };
}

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

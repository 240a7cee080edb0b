/*
 * Connects the app to Firebase Cloud Messaging. Incoming messages pass through `toPayload` before
 * a handler or caller gets them. The four registrations run inside `trySubscribe`,
 * `getMessaging()` included, so a throw there becomes an unsubscribe function that does nothing.
 * `getInitialMessage` and `getToken` have no such guard: if the library throws, they reject and
 * the caller must handle it.
 */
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
import {debugLog} from '@/utils/debug';
import type {Push, PushPayload} from './types';

/**
 * Moves the iOS sound from `notification.ios.sound` back to `notification.sound`, where the back end put it.
 */
function toPayload({notification, ...message}: RemoteMessage): PushPayload {
  // iOS may report the sound as an object: `{name: 'ding.wav'}` becomes 'ding.wav', while a plain
  // string stays as it is.
  const sound = notification?.ios?.sound;
  return {
    ...(message as PushPayload),
    notification: notification && {...notification, sound: typeof sound === 'object' ? sound.name : sound},
  };
}

/** In a build without a messaging project, subscribing throws. The app then runs without push messages. */
function trySubscribe(subscribe: () => () => void): () => void {
  try {
    return subscribe();
  } catch {
    debugLog('push is not set up');
    return () => undefined;
  }
}

export const push: Push = {
  setBackgroundHandler: handler =>
    void trySubscribe(() => {
      // The handler's promise is passed on to the library, which waits for it before it treats the
      // background work as done.
      setBackgroundMessageHandler(getMessaging(), message => handler(toPayload(message)));
      return () => undefined;
    }),
  onMessage: handler => trySubscribe(() => onMessage(getMessaging(), message => handler(toPayload(message)))),
  onOpened: handler =>
    trySubscribe(() => onNotificationOpenedApp(getMessaging(), message => handler(toPayload(message)))),
  async getInitialMessage() {
    const message = await getInitialNotification(getMessaging());
    return message ? toPayload(message) : undefined;
  },
  getToken: async () => getToken(getMessaging()),
  onTokenRefresh: handler => trySubscribe(() => onTokenRefresh(getMessaging(), handler)),
};

import {device} from '@/platform/device';
import {notifications} from '@/platform/notifications';
import type {Channel} from '@/platform/notifications/types';
import {push} from '@/platform/push';
import type {PushPayload} from '@/platform/push/types';
import {restoreStore} from '@/store/restore';
import {selectProfile} from '@/store/selectors';
import {setText} from '@/store/storage';
import {AppStore} from '@/store/store';
import {debugLog} from '@/utils/debug';
import {handleVendorOrder} from './vendorOrder';

/** Android notification channels. The back end specifies one in each message. */
const channels: readonly Channel[] = [
  {id: 'default-channel-id', name: 'Default channel', description: 'A default channel', sound: 'default'},
  {
    id: 'sound-channel-id',
    name: 'Sound channel 2',
    description: 'A sound channel 2',
    sound: 'notification.wav',
  },
];

/**
 * If Android started the app only for this message, the store hasn't been restored yet, and without the
 * user's session the back end would not return the order.
 */
export async function handleBackgroundMessage(message: PushPayload) {
  if (!selectProfile(AppStore.getState())) restoreStore(false);
  // Android stops the app's timers as soon as this handler has finished.
  await handleVendorOrder(message, 'background');
}

/** Sets up push notifications for the running app. Returns an unsubscribe function. */
export function notificationListener(): () => void {
  const unsubscribes = [
    push.onMessage(message => {
      showLocalNotification(message);
      void handleVendorOrder(message, 'foreground');
    }),
    push.onOpened(message => void handleVendorOrder(message, 'opened')),
    push.onTokenRefresh(token => setText('fcmToken', token)),
  ];
  initNotifications().catch(() => debugLog('push setup failed'));
  return () => unsubscribes.forEach(unsubscribe => unsubscribe());
}

async function initNotifications() {
  await notifications.createChannels(channels);
  const initialMessage = await push.getInitialMessage();
  if (initialMessage) void handleVendorOrder(initialMessage, 'launched');
  await requestUserPermission();
}

async function requestUserPermission() {
  if (await notifications.requestPermission()) await ensureFcmToken();
}

/**
 * Stores the token that the next sign-in sends to the back end. It is fetched on every launch, because it can
 * change while the app is closed and storage can be restored onto a new device.
 */
async function ensureFcmToken() {
  setText('fcmToken', await push.getToken());
}

/** The OS displays a push message only while the app is in the background, so post a local copy. */
function showLocalNotification({messageId = '', notification, data = {}}: PushPayload) {
  if (!notification) return;
  const content =
    device.platform === 'android'
      ? {title: data.type, body: data.message, sound: notification.android?.sound}
      : {title: data.title, body: data.body, sound: notification.sound};
  const posted = notifications.post({
    id: messageId,
    title: content.title ?? '',
    body: content.body ?? '',
    sound: content.sound,
    channelId: notification.android?.channelId,
  });
  posted.catch(() => debugLog('notification failed'));
}

import {device} from '@/platform/device';
import {notifications} from '@/platform/notifications';
import type {Channel} from '@/platform/notifications/types';
import {push} from '@/platform/push';
import type {PushPayload} from '@/platform/push/types';
import {restoreStore} from '@/store/restore';
import {selectProfile} from '@/store/selectors';
import {setText} from '@/store/storage';
import {AppStore} from '@/store/store';
import {debugLine} from '@/utils/debug';
import {onVendorOrder} from './vendorOrder';

/** The back end names one of them in each message. */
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
 * Must be registered before anything is drawn: Android may start the app for a message alone. Then nobody has read yet
 * whose phone this is, and the back end would not give out the order.
 */
export const handleBackgroundMessages = () =>
  push.onBackground(async message => {
    if (!selectProfile(AppStore.getState())) restoreStore(false);
    onVendorOrder(message, 'background');
  });

/** From the first screen on. Messages are shown, and the back end learns the token at the next sign-in. */
export function listenForPushes(): () => void {
  const stops = [
    push.onMessage(message => {
      show(message);
      onVendorOrder(message, 'foreground');
    }),
    push.onOpened(message => onVendorOrder(message, 'opened')),
    push.onNewToken(token => setText('fcmToken', token)),
  ];
  register().catch(() => debugLine('no push messages'));
  return () => stops.forEach(stop => stop());
}

async function register() {
  await notifications.createChannels(channels);
  const launcher = await push.launchedBy();
  if (launcher) onVendorOrder(launcher, 'launched');
  // Asked each time: the token can change while the app is closed, and a new phone may be given the old one's storage.
  if (await notifications.askPermission()) setText('fcmToken', await push.token());
}

/** The phone shows messages itself only while the app is behind. */
function show({messageId = '', notification, data = {}}: PushPayload) {
  if (!notification) return;
  const texts =
    device.platform === 'android'
      ? {title: data.type, body: data.message, sound: notification.android?.sound}
      : {title: data.title, body: data.body, sound: notification.sound};
  void notifications.post({
    id: messageId,
    title: texts.title ?? '',
    body: texts.body ?? '',
    sound: texts.sound,
    channelId: notification.android?.channelId,
  });
}

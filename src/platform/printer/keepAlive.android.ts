import {AppState} from 'react-native';
import BackgroundService from 'react-native-background-actions';
import {debugLog} from '@/utils/debug';
import type {KeepAliveNotification} from './types';

/** Undefined while the service should be stopped. */
let wanted: KeepAliveNotification | undefined;
let appStateSubscription: {remove(): void} | undefined;
let lastUpdate = Promise.resolve();

/** The service has no work of its own. `BackgroundService.stop` ends the task. */
const waitUntilStopped = () => new Promise<void>(() => undefined);

async function applyWantedState() {
  if (!wanted) {
    if (BackgroundService.isRunning()) await BackgroundService.stop();
    return;
  }
  // Android doesn't let an app in the background start a foreground service.
  if (BackgroundService.isRunning() || AppState.currentState !== 'active') return;
  await BackgroundService.start(waitUntilStopped, {
    taskName: wanted.taskName,
    taskTitle: wanted.title,
    taskDesc: wanted.description,
    // Not the launcher icon: Android draws only the outline, which would be a filled circle.
    taskIcon: {name: 'notification_icon', type: 'drawable'},
    color: '#ff00ff',
    // Must match the manifest: see config/printerService.ts.
    foregroundServiceType: ['connectedDevice'],
  });
}

/** One at a time, because `isRunning` is out of date while the service starts or stops. */
function update() {
  lastUpdate = lastUpdate.then(applyWantedState).catch(() => debugLog('printer service failed'));
}

/** In the background, the service starts when the app next comes to the foreground. */
export function startKeepAlive(notification: KeepAliveNotification) {
  wanted = notification;
  appStateSubscription ??= AppState.addEventListener('change', update);
  update();
}

export function stopKeepAlive() {
  wanted = undefined;
  appStateSubscription?.remove();
  appStateSubscription = undefined;
  update();
}

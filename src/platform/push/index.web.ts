import {buildSettings} from '@/config';
import {deviceId} from '@/platform/device/id';
import {launch} from '@/platform/launch';
import type {Push, PushPayload} from './types';

const POLL_INTERVAL_MS = 4000;

type Handler = (message: PushPayload) => unknown;

const token = deviceId();
const handlers: {background?: Handler; foreground: Set<Handler>; opened: Set<Handler>} = {
  foreground: new Set(),
  opened: new Set(),
};
/** The newest message received while the page was hidden. Returning to the page counts as tapping it. */
let missedMessage: PushPayload | undefined;

function deliver(message: PushPayload) {
  if (document.hidden) {
    missedMessage = message;
    handlers.background?.(message);
  } else handlers.foreground.forEach(handler => handler(message));
}

document.addEventListener('visibilitychange', () => {
  if (document.hidden || !missedMessage) return;
  const message = missedMessage;
  missedMessage = undefined;
  handlers.opened.forEach(handler => handler(message));
});

/** The browser build has no messaging service, so it polls the sandbox instead. */
async function pollMessages() {
  const url = `${launch.origin ?? buildSettings.backEnd}/api/v1/push/messages?token=${token}&after=`;
  const fetchMessages = async (after: number): Promise<{last: number; messages: PushPayload[]}> =>
    (await (await fetch(url + after)).json()).data;
  let lastId: number | undefined;
  for (;;) {
    try {
      const response = await fetchMessages(lastId ?? 0);
      // Skip messages sent before this page was opened.
      if (lastId !== undefined) response.messages.forEach(deliver);
      lastId = response.last;
    } catch {
      // Offline: try again on the next poll.
    }
    await new Promise(resolve => setTimeout(resolve, POLL_INTERVAL_MS));
  }
}

/** Polling never ends, so it is started only once, however often the app subscribes. */
let polling: Promise<void> | undefined;

export const push: Push = {
  setBackgroundHandler: handler => void (handlers.background = handler),
  onMessage(handler) {
    polling ??= pollMessages();
    handlers.foreground.add(handler);
    return () => handlers.foreground.delete(handler);
  },
  onOpened(handler) {
    handlers.opened.add(handler);
    return () => handlers.opened.delete(handler);
  },
  getInitialMessage: async () => undefined,
  getToken: async () => token,
  onTokenRefresh: () => () => undefined,
};

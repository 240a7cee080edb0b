import {buildSettings} from '@/config';
import {deviceId} from '@/platform/device/id';
import {launch} from '@/platform/launch';
import type {Push, PushPayload} from './types';

const POLL_MS = 4000;

type Handler = (message: PushPayload) => unknown;

const token = deviceId();
const handlers: {background?: Handler; front: Set<Handler>; opened: Set<Handler>} = {
  front: new Set(),
  opened: new Set(),
};
/** Came while the page was hidden. Coming back to it counts as a tap on the newest. */
let missed: PushPayload | undefined;

function deliver(message: PushPayload) {
  if (document.hidden) {
    missed = message;
    handlers.background?.(message);
  } else handlers.front.forEach(handle => handle(message));
}

document.addEventListener('visibilitychange', () => {
  if (document.hidden || !missed) return;
  const message = missed;
  missed = undefined;
  handlers.opened.forEach(handle => handle(message));
});

/** Browsers reach no messaging service here: the back end of development is asked what has come. */
async function listen() {
  const address = `${launch.origin ?? buildSettings.backEnd}/api/v1/push/messages?token=${token}&after=`;
  const ask = async (after: number): Promise<{last: number; messages: PushPayload[]}> =>
    (await (await fetch(address + after)).json()).data;
  let last: number | undefined;
  for (;;) {
    try {
      const news = await ask(last ?? 0);
      // What was sent before this page was opened is no news.
      if (last !== undefined) news.messages.forEach(deliver);
      last = news.last;
    } catch {
      // Without a connection there are no messages.
    }
    await new Promise(resolve => setTimeout(resolve, POLL_MS));
  }
}

export const push: Push = {
  onBackground: handle => void (handlers.background = handle),
  onMessage(handle) {
    if (!handlers.front.size) void listen();
    handlers.front.add(handle);
    return () => handlers.front.delete(handle);
  },
  onOpened(handle) {
    handlers.opened.add(handle);
    return () => handlers.opened.delete(handle);
  },
  launchedBy: async () => undefined,
  token: async () => token,
  onNewToken: () => () => undefined,
};

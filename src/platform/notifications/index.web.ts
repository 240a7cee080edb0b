import {showInfo} from '@/utils/feedback/messages';
import type {Notifications} from './types';

/** Shows notifications as flash messages, so that visitors don't get the browser's permission prompt. */
export const notifications: Notifications = {
  requestPermission: async () => true,
  createChannels: async () => undefined,
  post: async ({title, body}) => showInfo([title, body].filter(Boolean).join('\n')),
};

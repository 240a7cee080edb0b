import {showInfo} from '@/utils/feedback/messages';
import type {Notifications} from './types';

/** The page shows notifications itself: asking the browser for the right to would stand in the way of every visitor. */
export const notifications: Notifications = {
  askPermission: async () => true,
  createChannels: async () => undefined,
  post: async ({title, body}) => showInfo([title, body].filter(Boolean).join('\n')),
};

import {showInfo} from '@/utils/messages';
import type {LocalNotification, Notifications} from './types';

/** What was posted, newest last, for tests to read. */
export const posted: LocalNotification[] = [];

/** The page shows notifications itself: asking the browser for the right to would stand in the way of every visitor. */
export const notifications: Notifications = {
  askPermission: async () => true,
  createChannels: async () => undefined,
  async post(notification) {
    posted.push(notification);
    showInfo([notification.title, notification.body].filter(Boolean).join('\n'));
  },
};

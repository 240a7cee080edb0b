import {z} from 'zod';
import {route} from '../engine/route';
import {escapeHtml} from '../db/text';
import {htmlPage} from './hostedPages';

/** Stands in for the chat provider's widget, and shows what the app handed to it. */
export const supportRoutes = [
  route({
    method: 'GET',
    path: '/pages/support/chat',
    headers: 'none',
    query: z.strictObject({key: z.string().min(1), name: z.string(), phone: z.string()}),
    handler: ({query}) =>
      htmlPage(
        `Hello ${escapeHtml(query.name)}`,
        `<p>How can we help? If the chat is cut off, we will call you on ${escapeHtml(query.phone)}.</p>`,
      ),
  }),
];

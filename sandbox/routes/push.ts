import {z} from 'zod';
import {numeric} from '../engine/check';
import {done, route} from '../engine/route';

/** Stands in for the messaging service where there is none: a browser asks for what has come since the last time. */
export const pushRoutes = [
  route({
    method: 'GET',
    path: '/push/messages',
    headers: 'none',
    query: z.strictObject({token: z.string().min(1), after: numeric}),
    answer({world, query}) {
      const news = world.pushes.filter(
        push => push.number > query.after && (push.to === null || push.to === query.token),
      );
      return done({last: world.pushes.length, messages: news.map(push => push.message)});
    },
  }),
];

import {z} from 'zod';
import {numeric} from '../engine/check';
import {success, route} from '../engine/route';

/** Replaces the messaging service in the browser, which polls for messages newer than `after`. */
export const pushRoutes = [
  route({
    method: 'GET',
    path: '/push/messages',
    headers: 'none',
    query: z.strictObject({token: z.string().min(1), after: numeric}),
    handler({db, query}) {
      const unseen = db.pushes.filter(
        push => push.number > query.after && (push.to === null || push.to === query.token),
      );
      return success({last: db.pushes.length, messages: unseen.map(push => push.message)});
    },
  }),
];

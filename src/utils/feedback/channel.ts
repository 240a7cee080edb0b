/**
 * Passes messages from plain functions to a single listener, usually a host component. Messages are queued
 * until there is a listener, because a session can expire before the first screen has mounted.
 */
export function createChannel<Message>() {
  let listener: ((message: Message) => void) | undefined;
  let queue: Message[] = [];
  return {
    send(message: Message) {
      if (listener) listener(message);
      else queue.push(message);
    },
    listen(newListener: (message: Message) => void) {
      listener = newListener;
      const queued = queue;
      queue = [];
      queued.forEach(newListener);
      return () => {
        if (listener === newListener) listener = undefined;
      };
    },
  };
}

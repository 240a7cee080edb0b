/**
 * Carries calls from plain functions to whatever draws them. What is sent before anybody listens waits:
 * a session can end before the first screen is there.
 */
export function createChannel<Message>() {
  let listener: ((message: Message) => void) | undefined;
  let waiting: Message[] = [];
  return {
    send(message: Message) {
      if (listener) listener(message);
      else waiting.push(message);
    },
    listen(next: (message: Message) => void) {
      listener = next;
      const held = waiting;
      waiting = [];
      held.forEach(next);
      return () => {
        if (listener === next) listener = undefined;
      };
    },
  };
}

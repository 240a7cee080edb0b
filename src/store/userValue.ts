import {parseJson} from '@/utils/text';
import {getText, setItem, type StorageKey} from './storage';
import {AppStore} from './store';
import {currentUserKey} from './userKey';

/**
 * A persisted value for each user, by default the current one or a guest. It survives signing out, because a session can
 * expire at any time.
 */
export function createUserValue<Value>(key: StorageKey) {
  type Values = Record<string, Value | undefined>;
  const listeners = new Set<() => void>();
  let cache: {text: string | null; values: Values} = {text: null, values: {}};

  /** Returns the same objects until the next write, so that callers can detect a change by reference. */
  function read() {
    const text = getText(key);
    if (text !== cache.text) cache = {text, values: (parseJson(text) as Values | null) ?? {}};
    return cache.values;
  }

  function write(changes: Values) {
    setItem(key, {...read(), ...changes});
    listeners.forEach(listener => listener());
  }

  return {
    get: (user = currentUserKey()) => read()[user],
    set: (value: Value | undefined, user = currentUserKey()) => write({[user]: value}),
    move: (from: string, to: string) => write({[from]: undefined, [to]: read()[from]}),
    subscribe(listener: () => void) {
      listeners.add(listener);
      const unsubscribe = AppStore.subscribe(listener); // the user may change
      return () => {
        listeners.delete(listener);
        unsubscribe();
      };
    },
  };
}

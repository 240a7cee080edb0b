import {useSyncExternalStore} from 'react';

type Observable<Value> = {
  get: () => Value;
  set: (value: Value) => void;
  subscribe: (listener: () => void) => () => void;
};

/** Holds a value outside React, so that a change re-renders only the components that select it. */
export function createObservable<Value>(initial: Value): Observable<Value> {
  let value = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      if (next === value) return;
      value = next;
      listeners.forEach(listener => listener());
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** `select` must return a primitive or a stable reference. */
export const useObservable = <Value, Selected>(
  {subscribe, get}: Observable<Value>,
  select: (value: Value) => Selected,
): Selected => useSyncExternalStore(subscribe, () => select(get()));

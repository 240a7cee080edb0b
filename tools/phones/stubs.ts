type Members = Record<string | symbol, unknown>;

/** Returns an object with the given members, in which `fallback` supplies all others. */
export function withFallback(members: object, fallback: (name: string) => unknown): Members {
  return new Proxy(members as Members, {
    get(target, name) {
      // Without `then` and `toJSON`, the object isn't mistaken for a promise and can be logged.
      const isReserved = typeof name === 'symbol' || name === 'then' || name === 'toJSON';
      return name in target || isReserved ? target[name] : fallback(name);
    },
    // Native objects claim to have every key. The worklets library tells them from plain objects by that.
    has: () => true,
  });
}

/** Data from native code. An object literal won't do: it comes from outside the app's context, so it isn't plain there. */
export const nativeObject = <Data extends object>(data: Data) => withFallback(data, () => undefined) as Data;

export const subscription = () => ({remove() {}});

/** A native module whose other methods accept any arguments and resolve with null. */
export const stubModule = (members: object = {}) =>
  withFallback(members, name => {
    if (name === 'getConstants') return () => nativeObject(members);
    return /^(add|remove)Listener/.test(name) ? subscription : async () => null;
  });

/** A synchronous native module whose other methods do nothing. */
export const syncModule = (members: object = {}) => withFallback(members, () => () => undefined);

/** Looks modules up by name, creating each on first use. */
export function moduleRegistry(create: (name: string) => unknown) {
  const modules = new Map<string, unknown>();
  return withFallback({}, name => {
    if (!modules.has(name)) modules.set(name, create(name));
    return modules.get(name);
  });
}

/*
 * Supplies the fake globals through which a phone bundle reaches native code on one platform.
 * `createNativeModules` answers a module name with null if the module is absent, and otherwise
 * with `measurements`, a synchronous stub or a stub around its entry in `members`. The registry
 * keeps the first answer, so later lookups of a name get the same object. Storage and the worklet
 * libraries have globals of their own, while idle callbacks run on the given clock.
 */
import {version as nitroVersion} from 'react-native-nitro-modules/package.json';
import type {Clock} from './clock';
import {moduleRegistry, nativeObject, stubModule, syncModule, withFallback} from './stubs';

export type Platform = 'android' | 'ios';

/** Modules that a release build lacks. Their callers must cope with that. */
export const OPTIONAL_MODULES =
  /^(NativePerformanceCxx|NativeIntersection|NativeMutation|NativeUnimoduleProxy|RNFBUtils$|EXDevLauncher|ExpoGo|ExpoObserve|ExpoAppMetrics)/;

const notLinked: Record<Platform, string[]> = {
  android: ['RazorpayEventEmitter'],
  ios: ['RNBluetoothClassic', 'RNBackgroundActions'],
};

const screen = nativeObject({width: 390, height: 844, scale: 3, fontScale: 1});
const frame = {x: 0, y: 0, width: screen.width, height: screen.height};

const firebaseApp = {
  FIREBASE_RAW_JSON: '{}',
  NATIVE_FIREBASE_APPS: [
    {
      appConfig: {name: '[DEFAULT]'},
      options: {
        appId: 'a',
        apiKey: 'k',
        projectId: 'p',
        messagingSenderId: '1',
        databaseURL: '',
        storageBucket: '',
      },
    },
  ],
};

/** There is no layout, so every view reports the same size. */
const measurements = syncModule({
  linkRootNode: () => syncModule(),
  getChildNodes: () => [],
  getBoundingClientRect: () => [0, 0, screen.width, 200],
  // Calls back before it returns, and never calls the failure callback.
  measureLayout: (
    _view: unknown,
    _parent: unknown,
    _onFail: unknown,
    onSuccess: (...box: number[]) => void,
  ) => onSuccess(0, 0, screen.width, 200),
});

/**
 * Storage is reached in steps: the proxy creates the factory, and the factory creates the storage
 * around the map. Whatever name or configuration is passed, the same storage comes back, so all
 * instances share their keys. Each call of this function starts with a new map.
 */
function createStorage() {
  const values = new Map<string, unknown>();
  const storage = stubModule({
    getString: (key: string) => values.get(key),
    getAllKeys: () => [...values.keys()],
    set: (key: string, value: unknown) => void values.set(key, value),
    remove: (key: string) => values.delete(key),
    clearAll: () => values.clear(),
  });
  const factory = stubModule({
    createMMKV: () => storage,
    getBaseDirectory: () => '/',
    getAppGroupDirectory: () => undefined,
    defaultMMKVInstanceId: 'default',
  });
  // The type is written out because the initialiser refers to `proxy` itself, which defeats
  // inference. `box` reads the constant only when called, after it has been assigned.
  const proxy: object = stubModule({
    version: nitroVersion,
    createHybridObject: () => factory,
    isHybridObject: () => false,
    box: () => ({unbox: () => proxy}),
  });
  return proxy;
}

/** Worklets are accepted but never run. */
const workletRuntime = (members: object) =>
  withFallback(members, name =>
    name.includes('FeatureFlag') ? (flag: string) => flag === 'USE_SYNCHRONIZABLE_FOR_MUTABLES' : () => ({}),
  );

/** Returns the globals through which React Native and its libraries reach native code. */
export function createNativeModules(platform: Platform, clock: Clock, onError: (error: unknown) => void) {
  const members: Record<string, object> = {
    PlatformConstants: {
      reactNativeVersion: {major: 0, minor: 86, patch: 3},
      Version: 35,
      Release: '15',
      osVersion: '18.0',
      isTesting: false,
    },
    DeviceInfo: {Dimensions: {window: screen, screen}},
    SourceCode: {scriptURL: 'assets://index.bundle'},
    I18nManager: {isRTL: false, doLeftAndRightSwapInRTL: true},
    AppState: {initialAppState: 'active'},
    Appearance: {getColorScheme: () => 'light'},
    StatusBarManager: {HEIGHT: 24},
    BlobModule: {BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null},
    ExceptionsManager: {reportException: ({message}: {message: string}) => onError(message)},
    NativeMicrotasksCxx: {
      // The promise defers the callback to a microtask, and `catch` passes its exception to
      // `onError` instead of leaving an unhandled rejection.
      queueMicrotask: (callback: () => void) => void Promise.resolve().then(callback).catch(onError),
    },
    NativeIdleCallbacksCxx: {
      // The deadline travels as an extra timer argument. The handle is an ordinary timer handle,
      // which is why `clearTimeout` can serve as `cancelIdleCallback`.
      requestIdleCallback: (callback: (deadline: unknown) => void) =>
        clock.globals.setTimeout(callback, 1, {timeRemaining: () => 10}),
      cancelIdleCallback: clock.globals.clearTimeout,
    },
    RNCSafeAreaContext: {initialWindowMetrics: {frame, insets: {top: 24, bottom: 16, left: 0, right: 0}}},
    RNCNetInfo: {
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: {},
      }),
    },
    NitroModules: {install() {}},
    WorkletsModule: {installTurboModule: () => true},
    ReanimatedModule: {installTurboModule: () => true},
  };

  return {
    nativeModuleProxy: moduleRegistry(name => {
      // This test comes first, so an entry in `members` can't bring an absent module back.
      // `RNBackgroundActions`, for example, is null on iOS and a stub on Android.
      if (OPTIONAL_MODULES.test(name) || notLinked[platform].includes(name)) return null;
      if (name === 'NativeDOMCxx') return measurements;
      // An undefined flag has its default value.
      if (name === 'NativeReactNativeFeatureFlagsCxx') return syncModule();
      // A name without an entry passes undefined, which becomes an empty stub whose methods
      // resolve with null. `RNFBAppModule` matches the pattern and gets the Firebase data, also
      // through `getConstants`.
      return stubModule(/RNFB.*App/.test(name) ? firebaseApp : members[name]);
    }),
    NitroModulesProxy: createStorage(),
    __workletsModuleProxy: workletRuntime({
      synchronizableGetBlocking: () => false,
      synchronizableGetDirty: () => false,
      createSynchronizable: () => syncModule({getBlocking: () => false, getDirty: () => false}),
    }),
    __reanimatedModuleProxy: workletRuntime({getSettledUpdates: () => []}),
  };
}

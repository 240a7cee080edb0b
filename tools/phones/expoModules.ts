/*
 * Builds the `expo` global that the app's JavaScript expects from the native side. Modules are
 * created by name: those with an entry in `members` answer with fixed data, and the rest are
 * generic stubs. Base classes such as `EventEmitter` do nothing beyond existing, so that app code
 * can extend and call them.
 */
import {OPTIONAL_MODULES, type Platform} from './nativeModules';
import {moduleRegistry, stubModule, subscription, withFallback} from './stubs';

class EventEmitter {
  addListener = subscription;
  removeAllListeners() {}
  emit() {}
}

class SharedObject extends EventEmitter {
  release() {}
}

/**
 * Permissions are granted at once, so location and notification code continues without a prompt.
 */
const granted = async () => ({granted: true, status: 'granted', canAskAgain: true});
const position = async () => ({coords: {latitude: 47.3769, longitude: 8.5417}});

/** Capitalised members are native classes, which the JavaScript side extends. */
function createModule(members: object = {}) {
  // Names are told apart by their first two letters: `SharedThing` gives a class, `getThing` a
  // stub method. `ViewPrototypes` fits the class pattern as well, which is why it is listed as a
  // plain object.
  const methods = stubModule(members);
  const classes = moduleRegistry(() => class extends SharedObject {});
  return withFallback({ViewPrototypes: {}, ...members}, name =>
    /^[A-Z][a-z]/.test(name) ? classes[name] : methods[name],
  );
}

/** Returns the `expo` global. `tenant` holds the build settings. */
export function createExpoModules(platform: Platform, tenant: object) {
  // Android receives this as JSON text and iOS as an object, so the app's parsing for each
  // platform is exercised.
  const manifest = {extra: {tenant}};
  // Created per call, so each launch starts without stored secrets and two phones share none.
  const secrets = new Map<string, string>();
  const members: Record<string, object> = {
    ExponentConstants: {
      manifest: platform === 'android' ? JSON.stringify(manifest) : manifest,
      executionEnvironment: 'bare',
      experienceUrl: '',
      linkingUri: '',
    },
    ExpoUpdates: {
      isEnabled: false,
      manifest: null,
      manifestString: null,
      commitTime: null,
      localAssets: {},
      initialContext: {},
      checkAutomatically: 'NEVER',
    },
    ExpoLocalization: {
      getLocales: () => [{languageCode: 'en', languageTag: 'en-GB', regionCode: 'GB'}],
      getCalendars: () => [{timeZone: 'UTC'}],
    },
    ExpoApplication: {
      applicationId: 'app.example.ordering',
      androidId: 'test-device',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
    },
    ExpoSecureStore: {
      // A missing key reads as `null`, not `undefined`.
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      // The value comes before the key here, unlike in `Map.set`.
      setValueWithKeySync: (value: string, key: string) => void secrets.set(key, value),
    },
    ExpoLocation: {
      hasServicesEnabledAsync: async () => true,
      getForegroundPermissionsAsync: granted,
      requestForegroundPermissionsAsync: granted,
      getCurrentPositionAsync: position,
      getLastKnownPositionAsync: position,
    },
    ExpoNotificationPermissionsModule: {getPermissionsAsync: granted, requestPermissionsAsync: granted},
  };

  // Names matching `OPTIONAL_MODULES` yield `undefined`, as if not installed. Other names without
  // an entry in `members` still get a module, because `createModule` defaults to no members.
  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    reloadAppAsync: async () => undefined,
    uuidv4: () => crypto.randomUUID(),
    getViewConfig: () => ({validAttributes: {}, directEventTypes: {}}),
    modules: moduleRegistry(name => (OPTIONAL_MODULES.test(name) ? undefined : createModule(members[name]))),
  };
}

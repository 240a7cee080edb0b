/*
 * Starts the app's bundle in its own VM context, with fake timers, renderer and native modules as
 * globals, and connects its `fetch` to the sandbox. The order matters: globals are prepared first,
 * then the bundle runs, then `fetch` is replaced, and only then is the app mounted. Afterwards the
 * caller drives it with `advance`, since app timers do not fire by themselves.
 */
import {createContext, runInContext, type Script} from 'node:vm';
import tenantSettings from '../../config/example/tenant.json';
import type {Sandbox} from '../../sandbox/createSandbox';
import {createClock} from './clock';
import type {AppHandles} from './entry';
import {createExpoModules} from './expoModules';
import missing from './missingFromHermes';
import {createNativeModules, type Platform} from './nativeModules';
import {createRenderer} from './renderer';

const ORIGIN = 'http://sandbox.test';
const WARNING_LEVEL = 2;

/**
 * One string of statements such as `delete Array.prototype.name;`, to be run inside the context,
 * whose built-ins are separate from Node's.
 */
const removeMissingGlobals = [
  ...missing.globals.map(name => `globalThis.${name}`),
  ...Object.entries(missing.staticMembers).flatMap(([owner, names]) => names.map(name => `${owner}.${name}`)),
  ...missing.arrayMethods.map(name => `Array.prototype.${name}`),
]
  .map(path => `delete ${path};`)
  .join('');

type Options = {
  bundle: Script;
  platform: Platform;
  tenantCode: string;
  sandbox: Sandbox;
  onError: (error: unknown) => void;
};

/** Runs a release bundle in a fresh context above fake native modules, as on a first launch. */
export function launchPhone({bundle, platform, tenantCode, sandbox, onError}: Options) {
  const clock = createClock(onError);
  const renderer = createRenderer();
  const context = createContext({
    ...clock.globals,
    ...renderer.globals,
    ...createNativeModules(platform, clock, onError),
    expo: createExpoModules(platform, {
      ...tenantSettings,
      shortCode: tenantCode,
      backEnd: ORIGIN,
      mapServices: ORIGIN,
    }),
    // Makes React Native use the engine's promises, whose unhandled rejections Node reports.
    HermesInternal: {hasPromise: () => true, enablePromiseRejectionTracker() {}},
    TextEncoder,
    atob,
    btoa,
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    RN$handleException(error: unknown) {
      onError(error);
      return true;
    },
    // Warnings and errors are reported like exceptions; lower levels are dropped.
    nativeLoggingHook(message: string, level: number) {
      if (level >= WARNING_LEVEL) onError(message);
    },
  });
  // Must precede the bundle, which could otherwise detect or use features that the phone's engine
  // lacks.
  runInContext(`globalThis.global = globalThis; ${removeMissingGlobals}`, context);
  // Follows both clocks: after `advance(2000)` the app reads a time two seconds later, even if the
  // sandbox's clock stood still.
  runInContext('Date', context).now = () => sandbox.db.now() + clock.elapsed();
  bundle.runInContext(context, {displayErrors: false});

  // The answer is rebuilt with the context's own `Response` class. Only body text and status are
  // passed on, not the headers.
  const respond = async (url: string, {method, headers, body}: RequestInit = {}) => {
    const response = await sandbox.fetch(new Request(url, {method, headers, body}));
    return new context.Response(await response.text(), {status: response.status});
  };
  // Set after the bundle has run, so that its start-up code cannot overwrite it, and before
  // mounting, so that the first screen's requests already reach the sandbox.
  context.fetch = (url: string, init?: RequestInit) => clock.holdUntil(respond(url, init));
  context.RN$AppRegistry.runApplication('main', {rootTag: 1, initialProps: {}, fabric: true});

  // `appHandles` exists only once the bundle's entry module has run.
  return {app: context.appHandles as AppHandles, advance: clock.advance, views: renderer.views};
}

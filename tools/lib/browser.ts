import type {BrowserContextOptions, LaunchOptions} from '@playwright/test';

const DISABLED_FEATURES = [
  // Each window would start two renderers for its address bar, which costs seconds of CPU time per test.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  // Chromium reads only the last `--disable-features`, so this repeats what matters of Playwright's own list.
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'ThirdPartyStoragePartitioning',
];

/** Launches the system's Chromium, so that no browser has to be downloaded. */
export const launchOptions = {
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: [
    `--disable-features=${DISABLED_FEATURES.join()}`,
    // A machine without a GPU would emulate one, which is slower than drawing in software.
    '--disable-gpu',
    // Without these, the browser contacts update and sync servers on every launch.
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--disable-quic',
    '--no-first-run',
  ],
} satisfies LaunchOptions;

export const phoneOptions = {
  viewport: {width: 375, height: 812},
  hasTouch: true,
  locale: 'en-GB',
} satisfies BrowserContextOptions;

import type {BrowserContextOptions, LaunchOptions} from '@playwright/test';

/** Launches the system's Chromium, so that no browser has to be downloaded. */
export const launchOptions = {
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  // Without these, the browser contacts update and sync servers on every launch.
  args: [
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

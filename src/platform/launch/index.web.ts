/*
 * Reads the page's query string once, when the module is first imported, so a later change of the
 * URL has no effect without a reload.
 */
import type {LaunchOptions} from './types';

function readLaunchOptions(): LaunchOptions {
  const query = new URLSearchParams(window.location.search);
  const tenant = query.get('tenant');
  const dark = query.get('dark');
  // `tenant=3` becomes `a00003`, while anything but a single digit passes unchanged. `dark=1`
  // gives true, `dark=0` gives false, and an absent or empty value gives undefined.
  return {
    tenantCode: tenant && /^\d$/.test(tenant) ? `a0000${tenant}` : (tenant ?? undefined),
    platform: query.get('phone') === 'ios' ? 'ios' : 'android',
    as: query.get('as') ?? undefined,
    open: query.get('open') ?? undefined,
    with: parseParams(query.get('with')),
    preview: query.get('preview') ?? undefined,
    link: query.get('link') ?? undefined,
    update: query.get('update') === '1',
    dark: dark === 'system' ? dark : dark ? dark === '1' : undefined,
    language: query.get('language') ?? undefined,
    origin: process.env.NODE_ENV === 'production' ? window.location.origin : undefined,
  };
}

/**
 * Malformed JSON counts as absent. This runs during import, where an exception would break every
 * module that needs `launch`.
 */
function parseParams(json: string | null): unknown {
  try {
    return json ? JSON.parse(json) : undefined;
  } catch {
    return undefined;
  }
}

export const launch = readLaunchOptions();

import {manifest} from '@/platform/manifest';

/** Clients with behaviour of their own, which `isClient` switches on. The README says what each one changes. */
export type ClientKey = 'fennic' | 'lumbrosa' | 'morvenna' | 'teskil' | 'zoveredadod';

/** The tenant's settings that are embedded in the build. They come from a settings file outside the source; see the README. */
export type BuildSettings = {
  name: string;
  /** Origin of the tenant's back end, without a trailing slash. */
  backEnd: string;
  shortCode: string;
  applicationIds: {ios: string; android: string};
  appIds?: Partial<Record<ClientKey, {ios: string; android: string}>>;
  shortCodes?: Partial<Record<ClientKey, string>>;
  /** Origin of the ride-hailing service's web site. */
  rideHailingSite?: string;
  linkScheme: string;
  /** Background of the splash screen. */
  colour: string;
  /** Host of Google's web services; with the example settings, the sandbox. */
  mapServices: string;
  /** Whether `backEnd` is the tenant's staging back end. */
  isStaging?: boolean;
  twitter?: {consumerKey: string; consumerSecret: string};
};

export const buildSettings = manifest?.extra?.tenant as BuildSettings;

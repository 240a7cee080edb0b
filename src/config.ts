import Constants from 'expo-constants';

/** What the build knows of its tenant. It comes from a settings file outside the source; see the README. */
export type BuildSettings = {
  name: string;
  /** Origin of the tenant's back end, without a slash at the end. */
  backEnd: string;
  shortCode: string;
  applicationIds: {ios: string; android: string};
  linkScheme: string;
  /** Behind the picture with which the phone starts the app. */
  colour: string;
  /** Host of Google's web services; the sandbox stands in for it. */
  mapServices: string;
  /** The back end is the one on which the tenant tries things out. */
  isStaging?: boolean;
  twitter?: {consumerKey: string; consumerSecret: string};
};

export const buildSettings = Constants.expoConfig?.extra?.tenant as BuildSettings;

/** The client for which this build is made. Its tables hold no other. */
export const ClientConfig: {
  shortCodes: Record<string, string | undefined>;
  appIds: Record<string, {ios: string; android: string} | undefined>;
  socialKeys: {TWITTER_COMSUMER_KEY?: string; TWITTER_CONSUMER_SECRET?: string};
} = {
  shortCodes: {kelpa: buildSettings.shortCode},
  appIds: {kelpa: buildSettings.applicationIds},
  socialKeys: {
    TWITTER_COMSUMER_KEY: buildSettings.twitter?.consumerKey,
    TWITTER_CONSUMER_SECRET: buildSettings.twitter?.consumerSecret,
  },
};

/** Behaviour of one client's build; false where the tables have no such client. */
export const isClient = (key: string, applicationId: string): boolean => {
  const ids = ClientConfig.appIds[key];
  return ids !== undefined && (ids.ios === applicationId || ids.android === applicationId);
};

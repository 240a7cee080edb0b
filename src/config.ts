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

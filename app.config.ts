// The configuration reads TypeScript files of its own.
import 'tsx/cjs';
import type {ExpoConfig} from 'expo/config';
import {readdirSync} from 'node:fs';
import type {BuildSettings} from './src/config';
import {environment} from './config/environment';
import {withNewestLink} from './config/launchLink';
import {readSettings} from './config/settings';

const env = environment();
const tenant = readSettings(env);

/** What the app itself may know; the rest stays in the native projects. */
const forTheApp: BuildSettings = {
  name: tenant.name,
  backEnd: tenant.backEnd,
  isStaging: tenant.backEnd === tenant.stagingBackEnd,
  shortCode: tenant.shortCode,
  applicationIds: tenant.applicationIds,
  linkScheme: tenant.linkScheme,
  colour: tenant.colour,
  // The sandbox stands in for the map services beside the back end.
  mapServices: env.TENANT_SETTINGS ? 'https://maps.googleapis.com' : tenant.backEnd,
  twitter: tenant.twitter,
};

const fonts = readdirSync('src/assets/fonts')
  .filter(name => name.endsWith('.ttf'))
  .map(name => `./src/assets/fonts/${name}`);

const whenInUse = `${tenant.name} uses your location to show what is near you and to find your address.`;
const pictures = `${tenant.name} uses pictures that you choose for your profile and your reviews.`;
const camera = `${tenant.name} uses the camera for your profile picture and for pictures with your reviews.`;

/** Stores take a new version only with a higher number: 1.2.3 becomes 1002003. */
const build = tenant.version.split('.').reduce((number, part) => number * 1000 + Number(part), 0);

const config: ExpoConfig = {
  name: tenant.name,
  slug: 'ordering-app',
  version: tenant.version,
  runtimeVersion: {policy: 'appVersion'},
  scheme: tenant.linkScheme,
  icon: tenant.pictures.icon,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  updates: {
    url: tenant.updates.url,
    // The app asks by itself, once at each start.
    checkAutomatically: 'NEVER',
    codeSigningCertificate: tenant.updates.certificate,
    codeSigningMetadata: {keyid: 'main', alg: 'rsa-v1_5-sha256'},
  },
  ios: {
    bundleIdentifier: tenant.applicationIds.ios,
    buildNumber: String(build),
    googleServicesFile: tenant.google.servicesFile.ios,
    usesAppleSignIn: true,
    associatedDomains: [`applinks:${tenant.linkDomain}`],
    infoPlist: {UIBackgroundModes: ['remote-notification'], ITSAppUsesNonExemptEncryption: false},
  },
  android: {
    package: tenant.applicationIds.android,
    versionCode: build,
    googleServicesFile: tenant.google.servicesFile.android,
    adaptiveIcon: {foregroundImage: tenant.pictures.adaptiveIcon, backgroundColor: tenant.colour},
    permissions: ['android.permission.POST_NOTIFICATIONS', 'android.permission.VIBRATE'],
    // Template and libraries ask for these; the app neither draws over others nor follows people for advertisers.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'com.google.android.gms.permission.AD_ID'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{scheme: 'https', host: tenant.linkDomain}],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  web: {bundler: 'metro', output: 'single'},
  plugins: [
    'expo-secure-store',
    'expo-localization',
    ['expo-font', {fonts}],
    ['expo-splash-screen', {image: tenant.pictures.splash, backgroundColor: tenant.colour, imageWidth: 200}],
    ['expo-location', {locationWhenInUsePermission: whenInUse}],
    [
      'expo-image-picker',
      {photosPermission: pictures, cameraPermission: camera, microphonePermission: false},
    ],
    [
      'expo-notifications',
      {
        icon: tenant.pictures.notification,
        color: tenant.colour,
        // Apple has one messaging service for phones on a developer's desk and one for apps from its store.
        mode: env.RELEASE === '1' ? 'production' : 'development',
        sounds: ['./src/assets/sounds/notification.wav'],
      },
    ],
    [
      'react-native-maps',
      {
        iosGoogleMapsApiKey: tenant.google.mapsKey.ios,
        androidGoogleMapsApiKey: tenant.google.mapsKey.android,
      },
    ],
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
    // From the same place as Firebase: what both are built on would be linked twice.
    ['@react-native-google-signin/google-signin', {iosDependencyManager: 'spm'}],
    [
      'react-native-fbsdk-next',
      {
        appID: tenant.facebook.appId,
        clientToken: tenant.facebook.clientToken,
        displayName: tenant.name,
        scheme: `fb${tenant.facebook.appId}`,
      },
    ],
    'expo-apple-authentication',
    ['@stripe/stripe-react-native', {merchantIdentifier: '', enableGooglePay: false}],
    // Firebase comes as Swift packages, and those only link into dynamic frameworks.
    ['expo-build-properties', {ios: {useFrameworks: 'dynamic'}}],
  ],
  extra: {tenant: forTheApp},
  experiments: {reactCompiler: true},
};

export default withNewestLink(config);

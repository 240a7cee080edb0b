// Lets this file import other TypeScript files.
import 'tsx/cjs';
import type {ExpoConfig} from 'expo/config';
import {readdirSync} from 'node:fs';
import type {BuildSettings} from './src/config';
import {readEnvironment} from './config/environment';
import {withFixedWindow} from './config/fixedWindow';
import {withLatestLaunchLink} from './config/launchLink';
import {permissionLocales, permissionTexts} from './config/permissionTexts';
import {withPrinterService} from './config/printerService';
import {readSettings} from './config/settings';

const env = readEnvironment();
const tenant = readSettings(env);

/** The settings that the app can read at runtime. The rest only go into the native projects. */
const buildSettings: BuildSettings = {
  name: tenant.name,
  backEnd: tenant.backEnd,
  isStaging: tenant.backEnd === tenant.stagingBackEnd,
  shortCode: tenant.shortCode,
  applicationIds: tenant.applicationIds,
  appIds: tenant.appIds,
  shortCodes: tenant.shortCodes,
  rideHailingSite: tenant.rideHailingSite,
  linkScheme: tenant.linkScheme,
  colour: tenant.colour,
  // With the example settings, the sandbox also serves the map APIs.
  mapServices: env.TENANT_SETTINGS ? 'https://maps.googleapis.com' : tenant.backEnd,
  twitter: tenant.twitter,
};

const fonts = readdirSync('src/assets/fonts')
  .filter(name => name.endsWith('.ttf'))
  .map(name => `./src/assets/fonts/${name}`);

/** App stores require an increasing build number. Version 1.2.3 becomes 1002003. */
const buildNumber = tenant.version.split('.').reduce((number, part) => number * 1000 + Number(part), 0);

const config: ExpoConfig = {
  name: tenant.name,
  slug: 'ordering-app',
  version: tenant.version,
  runtimeVersion: {policy: 'appVersion'},
  scheme: tenant.linkScheme,
  icon: tenant.pictures.icon,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic', // needs expo-system-ui on Android
  platforms: ['ios', 'android', 'web'],
  updates: {
    url: tenant.updates.url,
    // The app checks for updates itself, once per launch.
    checkAutomatically: 'NEVER',
    codeSigningCertificate: tenant.updates.certificate,
    codeSigningMetadata: {keyid: 'main', alg: 'rsa-v1_5-sha256'},
  },
  ios: {
    bundleIdentifier: tenant.applicationIds.ios,
    buildNumber: String(buildNumber),
    googleServicesFile: tenant.google.servicesFile.ios,
    usesAppleSignIn: true,
    associatedDomains: [`applinks:${tenant.linkDomain}`],
    appleTeamId: tenant.appleTeamId,
    infoPlist: {
      ...permissionTexts('en'),
      UIBackgroundModes: ['remote-notification'],
      ITSAppUsesNonExemptEncryption: false,
      // Razorpay's sheet offers only the UPI apps that it may look for.
      LSApplicationQueriesSchemes: ['tez', 'phonepe', 'paytmmp'],
    },
  },
  android: {
    package: tenant.applicationIds.android,
    versionCode: buildNumber,
    googleServicesFile: tenant.google.servicesFile.android,
    adaptiveIcon: {foregroundImage: tenant.pictures.adaptiveIcon, backgroundColor: tenant.colour},
    permissions: ['android.permission.POST_NOTIFICATIONS', 'android.permission.VIBRATE'],
    // The template and libraries request these, but the app neither overlays other apps, records sound nor tracks users
    // for ads.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.RECORD_AUDIO',
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{scheme: 'https', host: tenant.linkDomain}],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  locales: permissionLocales,
  web: {bundler: 'metro', output: 'single'},
  plugins: [
    'expo-secure-store',
    'expo-localization',
    ['expo-font', {fonts}],
    ['expo-splash-screen', {image: tenant.pictures.splash, backgroundColor: tenant.colour, imageWidth: 200}],
    'expo-location',
    'expo-image-picker',
    [
      'expo-notifications',
      {
        icon: tenant.pictures.notification,
        color: tenant.colour,
        // APNs has separate environments for development builds and App Store builds.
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
    // Use Swift Package Manager like Firebase, or their shared dependencies would be linked twice.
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
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'dynamic', // Firebase comes as Swift packages, and those only link into dynamic frameworks
          enableSceneSupport: true, // iOS 27 requires the scene-based life cycle
        },
      },
    ],
  ],
  extra: {tenant: buildSettings},
  experiments: {reactCompiler: true},
};

export default withFixedWindow(withPrinterService(withLatestLaunchLink(config)));

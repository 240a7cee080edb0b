import type {ExpoConfig} from 'expo/config';
import tenant from './config/example/tenant.json';

const config: ExpoConfig = {
  name: tenant.name,
  slug: 'ordering-app',
  version: tenant.version,
  scheme: tenant.linkScheme,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  ios: {bundleIdentifier: tenant.applicationIds.ios},
  android: {package: tenant.applicationIds.android},
  web: {bundler: 'metro', output: 'single'},
  extra: {tenant: {...tenant, mapServices: tenant.backEnd}},
  experiments: {reactCompiler: true},
};

export default config;

import {notImplemented} from '@/components/NotImplementedScreen';
import {Account} from './Account';
import {MyProfile} from './MyProfile';
import {Settings} from './Settings';

export const accountScreens = {
  Account: () => Account,
  Account2: notImplemented,
  Account3: notImplemented,
  MyProfile: () => MyProfile,
  MyProfile2: notImplemented,
  MyProfile3: notImplemented,
  Settings: () => Settings,
  Notifications: notImplemented,
  AboutUs: notImplemented,
  ContactUs: notImplemented,
  CMSLinks: notImplemented,
  WebLinks: notImplemented,
  WebviewScreen: notImplemented,
};

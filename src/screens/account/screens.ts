import {toCome} from '@/components/PlainPage';
import {Account} from './Account';
import {MyProfile} from './MyProfile';
import {Settings} from './Settings';

export const accountScreens = {
  Account: () => Account,
  Account2: toCome,
  Account3: toCome,
  MyProfile: () => MyProfile,
  MyProfile2: toCome,
  MyProfile3: toCome,
  Settings: () => Settings,
  Notifications: toCome,
  AboutUs: toCome,
  ContactUs: toCome,
  CMSLinks: toCome,
  WebLinks: toCome,
  WebviewScreen: toCome,
};

import {notImplemented} from '@/components/NotImplementedScreen';
import {Account} from './Account';
import {Account2} from './Account2';
import {Account3} from './Account3';
import {MyProfile} from './MyProfile';
import {MyProfile2} from './MyProfile2';
import {MyProfile3} from './MyProfile3';
import {Settings} from './Settings';
import {Support} from './Support';

export const accountScreens = {
  Account: () => Account,
  Account2: () => Account2,
  Account3: () => Account3,
  MyProfile: () => MyProfile,
  MyProfile2: () => MyProfile2,
  MyProfile3: () => MyProfile3,
  Settings: () => Settings,
  Support: () => Support,
  Notifications: notImplemented,
  AboutUs: notImplemented,
  ContactUs: notImplemented,
  CMSLinks: notImplemented,
  WebLinks: notImplemented,
  WebviewScreen: notImplemented,
};

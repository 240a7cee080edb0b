/*
 * Maps each account screen's name to a function that returns its component. The modules are
 * imported at the top, so they load together with this map, not when an entry is called.
 */
import {Account} from './Account';
import {Account2} from './Account2';
import {Account3} from './Account3';
import {MyProfile} from './MyProfile';
import {MyProfile2} from './MyProfile2';
import {MyProfile3} from './MyProfile3';
import {AboutUs} from './pages/AboutUs';
import {CMSLinks} from './pages/CMSLinks';
import {ContactUs} from './pages/ContactUs';
import {Notifications} from './pages/Notifications';
import {WebLinks} from './pages/WebLinks';
import {WebviewScreen} from './pages/WebviewScreen';
import {Settings} from './Settings';
import {Support} from './Support';

/**
 * An entry has to be called to get the component; rendered directly, it would return a component
 * instead of elements.
 */
export const accountScreens = {
  Account: () => Account,
  Account2: () => Account2,
  Account3: () => Account3,
  MyProfile: () => MyProfile,
  MyProfile2: () => MyProfile2,
  MyProfile3: () => MyProfile3,
  Settings: () => Settings,
  Support: () => Support,
  Notifications: () => Notifications,
  AboutUs: () => AboutUs,
  ContactUs: () => ContactUs,
  CMSLinks: () => CMSLinks,
  WebLinks: () => WebLinks,
  WebviewScreen: () => WebviewScreen,
};

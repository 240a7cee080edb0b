import {PlainPage} from '@/components/PlainPage';
import {Account} from './Account';
import {MyProfile} from './MyProfile';
import {Settings} from './Settings';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const accountScreens = {
  Account: () => Account,
  Account2: () => PlainPage,
  Account3: () => PlainPage,
  MyProfile: () => MyProfile,
  MyProfile2: () => PlainPage,
  MyProfile3: () => PlainPage,
  Settings: () => Settings,
  Notifications: () => PlainPage,
  AboutUs: () => PlainPage,
  ContactUs: () => PlainPage,
  CMSLinks: () => PlainPage,
  WebLinks: () => PlainPage,
  WebviewScreen: () => PlainPage,
};

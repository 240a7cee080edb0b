import {toCome} from '@/components/PlainPage';
import {Account} from './Account';
import {MyProfile} from './MyProfile';
import {Settings} from './Settings';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. `toCome` marks a screen that is still to be made: a further
// design wears the first one's until then, and where there is none a plain page shows.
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

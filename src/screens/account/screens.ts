import {PlainPage} from '@/components/PlainPage';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const accountScreens = {
  Account: () => PlainPage,
  Account2: () => PlainPage,
  Account3: () => PlainPage,
  MyProfile: () => PlainPage,
  MyProfile2: () => PlainPage,
  MyProfile3: () => PlainPage,
  Settings: () => PlainPage,
  Notifications: () => PlainPage,
  AboutUs: () => PlainPage,
  ContactUs: () => PlainPage,
  CMSLinks: () => PlainPage,
  WebLinks: () => PlainPage,
  WebviewScreen: () => PlainPage,
};

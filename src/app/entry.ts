import {registerRootComponent} from 'expo';
import {loadFonts} from '@/platform/fonts';
import {push} from '@/platform/push';
import {splash} from '@/platform/splash';
import {applyLaunchOptions} from './launch/applyLaunchOptions';
import {renderPhoneFrame} from './launch/phoneFrame';
import {handleBackgroundMessage} from './push/push';
import {Root} from './Root';

if (!renderPhoneFrame()) {
  // Must be registered before the first render: Android may start the app only to deliver a message.
  push.setBackgroundHandler(handleBackgroundMessage);
  splash.preventAutoHide();
  loadFonts();
  applyLaunchOptions(() => registerRootComponent(Root));
}

import {registerRootComponent} from 'expo';
import {loadFonts} from '@/platform/fonts';
import {splash} from '@/platform/splash';
import {inPhoneFrame} from './launch/phoneFrame';
import {prepare} from './launch/prepare';
import {handleBackgroundMessages} from './push/push';
import {Root} from './Root';

if (!inPhoneFrame()) {
  handleBackgroundMessages();
  splash.keep();
  loadFonts();
  prepare(() => registerRootComponent(Root));
}

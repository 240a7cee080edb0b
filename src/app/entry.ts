import {registerRootComponent} from 'expo';
import {App} from './App';
import {prepare} from './launch/prepare';
import {inPhoneFrame} from './launch/phoneFrame';

if (!inPhoneFrame()) prepare(() => registerRootComponent(App));

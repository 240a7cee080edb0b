import {configure} from '@testing-library/react-native';
import {device} from '@/platform/device';
import {storage} from '@/platform/storage';
import {ActionTypes} from '@/store/actionTypes';
import {dispatch} from '@/store/store';

// `waitFor` and `findBy…` give up after one second by default, which is too short on a busy machine.
configure({asyncUtilTimeout: 15_000});

// Otherwise the device is in New York, while dates are formatted in the time zone of the process.
Object.defineProperty(device, 'timeZone', {value: Intl.DateTimeFormat().resolvedOptions().timeZone});

// Each test starts from a fresh install.
beforeEach(() => {
  storage.clear();
  dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
});

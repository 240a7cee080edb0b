import {storage} from '@/platform/storage';
import {ActionTypes} from '@/store/actionTypes';
import {put} from '@/store/store';

// Each test starts on a phone that has never seen the app.
beforeEach(() => {
  storage.clear();
  put(ActionTypes.CLEAR_REDUX_STATE, undefined);
});

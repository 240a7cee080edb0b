import {configureStore} from '@reduxjs/toolkit';
import {useSelector} from 'react-redux';
import {rootReducer, type AppAction, type Payloads} from './reducers';
import type {RootState} from './state';

export type {RootState} from './state';

/** State shared between screens. */
export const AppStore = configureStore({
  reducer: rootReducer,
  // These development checks are slow on a large catalogue, hence the higher warning threshold.
  middleware: defaults => defaults({immutableCheck: {warnAfter: 300}, serializableCheck: {warnAfter: 300}}),
});

/** Dispatches an action; `type` determines the payload's type. */
export function dispatch<Type extends keyof Payloads>(type: Type, payload: Payloads[Type]) {
  AppStore.dispatch({type, payload} as AppAction);
}

export const useAppSelector = useSelector.withTypes<RootState>();

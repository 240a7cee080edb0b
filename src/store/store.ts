import {configureStore} from '@reduxjs/toolkit';
import {useSelector} from 'react-redux';
import {rootReducer, type AppAction, type Payloads} from './reducers';
import type {RootState} from './state';

export type {RootState} from './state';

/** The state that more than one screen needs, for the life of the process. */
export const AppStore = configureStore({
  reducer: rootReducer,
  // In development these catch records that are changed in place; a whole catalogue takes them a moment.
  middleware: defaults => defaults({immutableCheck: {warnAfter: 300}, serializableCheck: {warnAfter: 300}}),
});

/** Puts a value into the store; the type decides what it must be. */
export function put<Type extends keyof Payloads>(type: Type, payload: Payloads[Type]) {
  AppStore.dispatch({type, payload} as AppAction);
}

export const useAppSelector = useSelector.withTypes<RootState>();

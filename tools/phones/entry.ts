// The app's own entry point, plus the handles that the runner needs to sign in and navigate.
import '@/app/entry';
import {Actions} from '@/actions/actions';
import {navigationRef, openRoute, resetTo} from '@/routing/navigate';

// Getters, so that the modules are evaluated in the same order as in the real bundle.
const handles = {
  get login() {
    return Actions.login;
  },
  get navigation() {
    return {navigationRef, openRoute, resetTo};
  },
};

export type AppHandles = typeof handles;

Object.assign(globalThis, {appHandles: handles});

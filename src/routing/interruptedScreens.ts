import type {UserRecord} from '@/domain/account/user';
import {getActiveTab, navigationRef, openRoute} from './navigate';
import type {RouteName} from './params';

/** The auth screens that cover the others. */
const coveringRoutes = new Set<string>(['outerScreen', 'login', 'verifyAccount'] satisfies RouteName[]);

/** The user whose session has expired, until somebody enters the app. The open screens hold their data and input. */
let formerUser: UserRecord | undefined;

export const hasSessionExpired = () => formerUser !== undefined;

/** Covers the open screens after the session of `user` has expired. They stay mounted. */
export function openLandingScreen(user: UserRecord) {
  formerUser = user;
  openRoute('outerScreen');
}

/** A new session has a new token, and the record has no id. Undefined for a social account that shares no contact. */
const identityOf = ({email, dial_code, phone_number}: UserRecord) =>
  email || (phone_number ? `${dial_code} ${phone_number}` : undefined);

/**
 * Returns the routes for a user who has just signed in, or for a guest. A user goes on in the open screens, unless they
 * are somebody else's. All others get new tabs.
 */
export function takeRoutes(user: UserRecord | undefined) {
  const identity = user && identityOf(user);
  const isInterrupted = formerUser
    ? identity && identity === identityOf(formerUser)
    : user && getActiveTab() !== 'accounts'; // a guest who chose to log in there starts on the home tab
  formerUser = undefined;
  const routes = navigationRef.getRootState()?.routes ?? [];
  const coveringIndex = routes.findIndex(({name}) => coveringRoutes.has(name));
  const open = routes.slice(0, coveringIndex < 0 ? undefined : coveringIndex);
  return isInterrupted && open.some(({name}) => name === 'tabRoutes') ? open : [{name: 'tabRoutes'}];
}

import type {UserRecord} from '@/domain/account/user';
import {isSet} from '@/domain/flag';
import type {ServiceMode} from '@/domain/home/records';
import type {TenantPreferences} from '@/domain/tenant/settings';
import type {RootState} from './state';

// Selectors return primitives or stable references, so that unrelated store updates cause no re-render.

const noPreferences: TenantPreferences = {};
const emptyList: never[] = [];

export const selectUser = (s: RootState): UserRecord | undefined => s.auth.userData;
export const selectAuthToken = (s: RootState) => s.auth.userData?.auth_token;
export const selectSignedIn = (s: RootState): boolean => Boolean(s.auth.userData?.auth_token);
export const selectProfile = (s: RootState) => s.initBoot.appData.profile;
export const selectPreferences = (s: RootState) => s.initBoot.appData.profile?.preferences ?? noPreferences;
export const selectLayout = (s: RootState) => s.initBoot.appStyle.homePageLayout;
export const selectIsTaxi = (s: RootState): boolean => selectLayout(s) === 4;
export const selectTabBarStyle = (s: RootState) => s.initBoot.appStyle.tabBarLayout;
export const selectCurrency = (s: RootState) => s.initBoot.currencies.primary_currency;
/** The tenant's own currency, whichever one the user has selected. */
export const selectTenantCurrency = (s: RootState) =>
  s.initBoot.appData.currencies?.find(({is_primary}) => isSet(is_primary))?.currency ?? selectCurrency(s);
export const selectLanguage = (s: RootState) => s.initBoot.languages.primary_language;
export const selectLanguages = (s: RootState) => s.initBoot.languages.all_languages ?? emptyList;
export const selectLocation = (s: RootState) => s.home.location;
export const selectServiceMode = (s: RootState) => s.home.dineInType;
/** Changes whenever the home data has to be requested again. */
export const selectHomeQueryKey = (s: RootState, mode: ServiceMode): string => {
  const {latitude, longitude} = selectLocation(s);
  const place = isSet(selectPreferences(s).is_hyperlocal) ? [Number(latitude), Number(longitude)] : [];
  return [mode, selectCurrency(s)?.id, selectLanguage(s)?.id, selectSignedIn(s), ...place].join();
};
export const selectHomeData = (s: RootState) => s.home.appMainData;
export const selectCategories = (s: RootState) => s.home.appMainData.categories ?? emptyList;
/** False if the cart is empty, or not known because the session has just changed. */
export const selectHasCart = (s: RootState): boolean => Boolean(s.cart.cartItemCount.data);
export const selectCartCount = (s: RootState): number => Number(s.cart.cartItemCount.data?.item_count ?? 0);
export const selectAddressBook = (s: RootState) => s.initBoot.allAddresss;
export const selectDeliveryAddress = (s: RootState) => s.cart.selectedAddress;
/** An unknown connection state counts as online. */
export const selectOffline = (s: RootState) => s.initBoot.internetConnection === false;
/** True while a store owner is shown the pending orders. */
export const selectPromptsOwner = (s: RootState) =>
  s.pendingNotifications.isVendorNotification && s.pendingNotifications.pendingNotifications.length > 0;

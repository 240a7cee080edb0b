/*
 * Loads the home page, searches, manages addresses and saves location choices. Home data takes the
 * longest path: the request is tied to the session, its data is required, and only the newest
 * response reaches storage and the store. The savers write to storage before they dispatch, while
 * address and search requests just return their response.
 */
import {requireData} from '@/api/apiError';
import {get, getAt, post, postAt} from '@/api/endpoint';
import {ApiEndpoints as E} from '@/api/endpoints';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import type {SearchResult} from '@/domain/catalogue/product';
import type {Numeric} from '@/domain/flag';
import type {HomePageData, ServiceMode} from '@/domain/home/records';
import type {AddressRecord, HomeLocation} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {ActionTypes as T} from '@/store/actionTypes';
import {selectHomeData, selectHomeQueryKey} from '@/store/selectors';
import {setItem} from '@/store/storage';
import {AppStore, dispatch, type RootState} from '@/store/store';
import {keepUnchanged} from '@/utils/keepUnchanged';
import {createRequestTracker} from '@/utils/requestTracker';

type HomeBody = {type: ServiceMode; address?: string; latitude?: Numeric; longitude?: Numeric};

type SearchBody = {
  keyword: string;
  type?: ServiceMode;
  limit?: number;
  page?: number;
  latitude?: Numeric | null;
  longitude?: Numeric | null;
};

const loadHome = post<HomeBody, HomePageData>(E.HOMEPAGE_DATA_URL, ['base']);
/**
 * Shared by all service modes, so a takeaway request started after a delivery request makes the
 * delivery one outdated.
 */
const homeRequests = createRequestTracker();

/** Stores only the latest request's response, so that the home data always matches the current location. */
async function homeData(body: HomeBody) {
  // Must come before the await. If A starts, then B, and B answers first, B's page is stored and
  // A's late answer skips the block below.
  const isLatest = homeRequests.start();
  // Taken before the request goes out, so the key describes the state the page was requested for,
  // not a later one.
  const queryKey = selectHomeQueryKey(AppStore.getState(), body.type);
  // A rejection here leaves the previous page in place, because nothing has been written yet.
  const data = requireData((await rejectIfSessionChanged(loadHome(body))).data);
  if (isLatest()) {
    const page: HomePageData = {...data, queryKey};
    setItem('homeData', page); // for the next launch, unless the page can't be rendered
    // The current page is read again after the await, since the store may have changed meanwhile.
    dispatch(T.HOME_DATA, keepUnchanged(selectHomeData(AppStore.getState()), page));
  }
  // An outdated call still resolves with its own data, so the result can differ from the page in
  // the store.
  return {data};
}

/**
 * Adding, updating or deleting an address doesn't touch the saved list; `saveAllUserAddress` does
 * that separately.
 */
export const homeActions = {
  homeData,
  onGlobalSearch: post<SearchBody, SearchResult[]>(E.SEARCH, ['base']),
  onSearchByCategory: postAt<SearchBody, SearchResult[]>(E.SEARCH_BY_CATEGORY, ['base']),
  onSearchByVendor: postAt<SearchBody, SearchResult[]>(E.SEARCH_BY_VENDOR, ['base']),
  onSearchByBrand: postAt<SearchBody, SearchResult[]>(E.SEARCH_BY_BRAND, ['base']),
  getAddress: get<AddressRecord[]>(E.GET_ADDRESS, ['code']),
  addAddress: post<AddressRequest, AddressRecord>(E.ADD_ADDRESS, ['code']),
  updateAddress: postAt<AddressRequest>(E.UPDATE_ADDRESS, ['code']),
  deleteAddress: getAt(E.DELETE_ADDRESS, ['code']),
  setPrimaryAddress: getAt(E.SET_PRIMARY_ADDRESS, ['code']),
  locationData(location: HomeLocation) {
    setItem('location', location);
    dispatch(T.LOCATION_DATA, location);
  },
  /** Stores the service mode: delivery, dine-in or takeaway. */
  dineInData(mode: ServiceMode) {
    setItem('dine_in_type', mode);
    dispatch(T.DINE_IN_DATA, mode);
  },
  profileAddress(address: RootState['home']['profileAddress']) {
    setItem('profileAddress', address);
    dispatch(T.PROFILE_ADDRESS, address);
  },
  // Not written to storage, as it only describes a search in progress.
  addressSearch: (isSearching: boolean) => dispatch(T.ADDRESS_SEARCH, isSearching),
  saveAllUserAddress(addresses: AddressRecord[]) {
    setItem('saveUserAddress', addresses);
    dispatch(T.SAVE_ALL_ADDRESS, addresses);
  },
};

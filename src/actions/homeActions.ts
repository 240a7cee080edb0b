import {ApiEndpoints as E} from '@/api/endpoints';
import {get, getAt, post, postAt} from '@/api/endpoint';
import type {SearchResult} from '@/domain/catalogue/product';
import type {Numeric} from '@/domain/flag';
import type {HomePageData, ServiceMode} from '@/domain/home/records';
import type {AddressRecord, HomeLocation} from '@/domain/place/records';
import type {AddressRequest} from '@/domain/place/request';
import {ActionTypes as T} from '@/store/actionTypes';
import {selectHomeQueryKey} from '@/store/selectors';
import {setItem} from '@/store/storage';
import {AppStore, put} from '@/store/store';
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
const homeLoads = createRequestTracker();

/** The store keeps the answer to the latest question: place and page must belong together. */
async function homeData(body: HomeBody) {
  const isLatest = homeLoads.start();
  const answers = selectHomeQueryKey(AppStore.getState(), body.type);
  const reply = await loadHome(body);
  if (isLatest()) {
    const page = {...reply.data, answers};
    put(T.HOME_DATA, page);
    setItem('homeData', page); // the next start shows it at once
  }
  return reply;
}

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
    put(T.LOCATION_DATA, location);
  },
  dineInData(mode: ServiceMode) {
    setItem('dine_in_type', mode);
    put(T.DINE_IN_DATA, mode);
  },
  saveAllUserAddress(book: AddressRecord[]) {
    setItem('saveUserAddress', book);
    put(T.SAVE_ALL_ADDRESS, book);
  },
};

import {combineReducers} from 'redux';
import {ActionTypes as T} from './actionTypes';
import {initialState, type InitBootState, type RootState} from './state';

/** The payload of each action type. */
export type Payloads = {
  [T.LOGIN]: NonNullable<RootState['auth']['userData']>;
  [T.USER_LOGOUT]: undefined;
  [T.CLEAR_REDUX_STATE]: undefined;
  [T.NO_INTERNET]: boolean | undefined;
  [T.APP_INIT]: Pick<InitBootState, 'appData' | 'themeColors' | 'appStyle'>;
  [T.HOME_DATA]: RootState['home']['appMainData'];
  [T.UPDATE_CURRENCY]: InitBootState['currencies']['primary_currency'];
  [T.UPDATE_LANGAUGE]: InitBootState['languages']['primary_language'];
  [T.SET_CURRENCY]: InitBootState['currencies'];
  [T.SET_LANGUAGE]: InitBootState['languages'];
  [T.LOCATION_DATA]: RootState['home']['location'];
  [T.CART_ITEM_COUNT]: RootState['cart']['cartItemCount'];
  [T.SAVE_ALL_ADDRESS]: InitBootState['allAddresss'];
  [T.SAVE_SHORT_CODE]: string | null;
  [T.SELECTED_ADDRESS]: RootState['cart']['selectedAddress'];
  [T.DINE_IN_DATA]: RootState['home']['dineInType'];
  [T.THEME]: boolean;
  [T.THEME_TOGGLE]: boolean;
  [T.ADD_SEARCH_TEXT]: InitBootState['searchText'][number];
  [T.DELETE_SEARCH_TEXT]: undefined;
  [T.ALL_RECENT_SEARCH]: InitBootState['searchText'];
  [T.STORE_SELECTED_VENDOR]: RootState['order']['storeSelectedVendor'];
  [T.PENDING_NOTIFICATIONS]: RootState['pendingNotifications']['pendingNotifications'];
  [T.IS_VENDOR_NOTIFICATIONS]: boolean;
  [T.WALLET_DATA]: RootState['product']['walletData'];
  [T.PROFILE_ADDRESS]: RootState['home']['profileAddress'];
  [T.PRODUCT_LIST_DATA]: RootState['product']['productListData'];
  [T.ADDRESS_SEARCH]: boolean;
};

export type AppAction = {[Type in keyof Payloads]: {type: Type; payload: Payloads[Type]}}[keyof Payloads];

type Handlers<State> = {[Type in keyof Payloads]?: (state: State, payload: Payloads[Type]) => State};

/** Creates a handler that replaces one field with the payload. */
const setField =
  <Field extends string>(field: Field) =>
  <State extends {[F in Field]?: unknown}>(state: State, payload: State[Field]): State => ({
    ...state,
    [field]: payload,
  });

const MAX_RECENT_SEARCHES = 10;

const initBoot: Handlers<InitBootState> = {
  [T.APP_INIT]: (state, {appData, themeColors, appStyle}) => ({
    ...state,
    appData,
    themeColors: {...state.themeColors, ...themeColors},
    appStyle: {...state.appStyle, ...appStyle},
  }),
  [T.SET_CURRENCY]: (state, selection) => ({...state, currencies: {...state.currencies, ...selection}}),
  [T.SET_LANGUAGE]: (state, selection) => ({...state, languages: {...state.languages, ...selection}}),
  [T.UPDATE_CURRENCY]: (state, primary_currency) => ({
    ...state,
    currencies: {...state.currencies, primary_currency},
  }),
  [T.UPDATE_LANGAUGE]: (state, primary_language) => ({
    ...state,
    languages: {...state.languages, primary_language},
  }),
  [T.ADD_SEARCH_TEXT]: (state, entry) => ({
    ...state,
    searchText: [...state.searchText, entry].slice(-MAX_RECENT_SEARCHES),
  }),
  [T.DELETE_SEARCH_TEXT]: state => ({...state, searchText: []}),
  [T.ALL_RECENT_SEARCH]: setField('searchText'),
  [T.NO_INTERNET]: setField('internetConnection'),
  [T.SAVE_ALL_ADDRESS]: setField('allAddresss'),
  [T.USER_LOGOUT]: state => ({...state, allAddresss: []}),
  [T.SAVE_SHORT_CODE]: setField('shortCodeStatus'),
  [T.THEME]: setField('themeColor'),
  [T.THEME_TOGGLE]: setField('themeToggle'),
};

// `USER_LOGOUT` removes everything that belongs to the user. `userStorageKeys` lists what is persisted of it.
const handlers: {[Slice in keyof RootState]: Handlers<RootState[Slice]>} = {
  initBoot,
  auth: {
    [T.LOGIN]: (_, userData) => ({userData}),
    [T.USER_LOGOUT]: () => ({}),
  },
  home: {
    [T.HOME_DATA]: setField('appMainData'),
    [T.LOCATION_DATA]: setField('location'),
    [T.DINE_IN_DATA]: setField('dineInType'),
    [T.PROFILE_ADDRESS]: setField('profileAddress'),
    [T.USER_LOGOUT]: ({appMainData, dineInType, location}) => ({
      ...initialState.home,
      dineInType,
      location: location.isPersonal ? initialState.home.location : location,
      // Without its key, the page is neither shown nor taken for the next user's.
      appMainData: {...appMainData, is_admin: undefined, queryKey: undefined},
    }),
  },
  product: {
    [T.WALLET_DATA]: setField('walletData'),
    [T.PRODUCT_LIST_DATA]: setField('productListData'),
    [T.USER_LOGOUT]: () => initialState.product,
  },
  cart: {
    [T.CART_ITEM_COUNT]: setField('cartItemCount'),
    [T.SELECTED_ADDRESS]: setField('selectedAddress'),
    [T.USER_LOGOUT]: () => initialState.cart,
  },
  order: {
    [T.STORE_SELECTED_VENDOR]: setField('storeSelectedVendor'),
    [T.USER_LOGOUT]: () => initialState.order,
  },
  pendingNotifications: {
    [T.PENDING_NOTIFICATIONS]: setField('pendingNotifications'),
    [T.IS_VENDOR_NOTIFICATIONS]: setField('isVendorNotification'),
    [T.USER_LOGOUT]: () => initialState.pendingNotifications,
  },
  addressSearch: {[T.ADDRESS_SEARCH]: setField('addressSearch')},
};

function createSliceReducer<Slice extends keyof RootState>(slice: Slice) {
  return (state: RootState[Slice] | undefined, action: AppAction): RootState[Slice] => {
    const current = state ?? initialState[slice];
    const handler = handlers[slice][action.type] as
      ((state: RootState[Slice], payload: unknown) => RootState[Slice]) | undefined;
    return handler ? handler(current, action.payload) : current;
  };
}

const slices = combineReducers({
  auth: createSliceReducer('auth'),
  initBoot: createSliceReducer('initBoot'),
  home: createSliceReducer('home'),
  product: createSliceReducer('product'),
  cart: createSliceReducer('cart'),
  order: createSliceReducer('order'),
  pendingNotifications: createSliceReducer('pendingNotifications'),
  addressSearch: createSliceReducer('addressSearch'),
});

export const rootReducer = (state: RootState | undefined, action: AppAction): RootState =>
  slices(action.type === T.CLEAR_REDUX_STATE ? undefined : state, action);

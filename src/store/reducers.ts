import {combineReducers} from 'redux';
import {ActionTypes as T} from './actionTypes';
import {initialState, type InitBootState, type RootState} from './state';

/** What the store knows how to do, and with what. */
export type Payloads = {
  [T.LOGIN]: NonNullable<RootState['auth']['userData']>;
  [T.USER_LOGOUT]: undefined;
  [T.CLEAR_REDUX_STATE]: undefined;
  [T.NO_INTERNET]: boolean | undefined;
  [T.APP_INIT]: Pick<InitBootState, 'themeColors' | 'appStyle'> & {appData: InitBootState['appData']};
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
};

export type AppAction = {[Type in keyof Payloads]: {type: Type; payload: Payloads[Type]}}[keyof Payloads];

type Changes<State> = {[Type in keyof Payloads]?: (state: State, payload: Payloads[Type]) => State};

/** Most types put their payload in the place of one field. */
const replaces =
  <Field extends string>(field: Field) =>
  <State extends {[F in Field]?: unknown}>(state: State, payload: State[Field]): State => ({
    ...state,
    [field]: payload,
  });

const RECENT_SEARCHES = 10;

const initBoot: Changes<InitBootState> = {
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
    searchText: [...state.searchText, entry].slice(-RECENT_SEARCHES),
  }),
  [T.DELETE_SEARCH_TEXT]: state => ({...state, searchText: []}),
  [T.ALL_RECENT_SEARCH]: replaces('searchText'),
  [T.NO_INTERNET]: replaces('internetConnection'),
  [T.SAVE_ALL_ADDRESS]: replaces('allAddresss'),
  [T.SAVE_SHORT_CODE]: replaces('shortCodeStatus'),
  [T.THEME]: replaces('themeColor'),
  [T.THEME_TOGGLE]: replaces('themeToggle'),
};

const changes: {[Slice in keyof RootState]: Changes<RootState[Slice]>} = {
  initBoot,
  auth: {
    [T.LOGIN]: (_, userData) => ({userData}),
    [T.USER_LOGOUT]: () => ({}),
  },
  home: {
    [T.HOME_DATA]: replaces('appMainData'),
    [T.LOCATION_DATA]: replaces('location'),
    [T.DINE_IN_DATA]: replaces('dineInType'),
  },
  product: {[T.WALLET_DATA]: replaces('walletData')},
  cart: {[T.CART_ITEM_COUNT]: replaces('cartItemCount'), [T.SELECTED_ADDRESS]: replaces('selectedAddress')},
  order: {[T.STORE_SELECTED_VENDOR]: replaces('storeSelectedVendor')},
  pendingNotifications: {
    [T.PENDING_NOTIFICATIONS]: replaces('pendingNotifications'),
    [T.IS_VENDOR_NOTIFICATIONS]: replaces('isVendorNotification'),
  },
};

function reducerOf<Slice extends keyof RootState>(slice: Slice) {
  return (state: RootState[Slice] | undefined, action: AppAction): RootState[Slice] => {
    const current = state ?? initialState[slice];
    const change = changes[slice][action.type] as
      ((state: RootState[Slice], payload: unknown) => RootState[Slice]) | undefined;
    return change ? change(current, action.payload) : current;
  };
}

const slices = combineReducers({
  auth: reducerOf('auth'),
  initBoot: reducerOf('initBoot'),
  home: reducerOf('home'),
  product: reducerOf('product'),
  cart: reducerOf('cart'),
  order: reducerOf('order'),
  pendingNotifications: reducerOf('pendingNotifications'),
});

export const rootReducer = (state: RootState | undefined, action: AppAction): RootState =>
  slices(action.type === T.CLEAR_REDUX_STATE ? undefined : state, action);

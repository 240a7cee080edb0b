// The browser version needs nothing but `platform/storage`, which is faked too.
export {authTokenStore, paymentPageStore} from '../../../src/platform/secure/index.web';

// The browser version needs nothing but `platform/storage`, which is faked too.
export {pageSecret, secret} from '../../../src/platform/secure/index.web';

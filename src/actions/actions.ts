import {accountActions} from './accountActions';
import {cartActions} from './cartActions';
import {catalogueActions} from './catalogueActions';
import {homeActions} from './homeActions';
import {orderActions} from './orderActions';
import {settingsActions} from './settingsActions';

/** Everything the app can ask of the back end or change in the store: the one way from screens to either. */
export const Actions = {
  ...settingsActions,
  ...accountActions,
  ...homeActions,
  ...catalogueActions,
  ...cartActions,
  ...orderActions,
};

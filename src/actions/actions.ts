import {accountActions} from './accountActions';
import {cartActions} from './cartActions';
import {catalogueActions} from './catalogueActions';
import {homeActions} from './homeActions';
import {orderActions} from './orderActions';
import {paymentActions} from './paymentActions';
import {settingsActions} from './settingsActions';

export type {HeaderOptions} from '@/api/headers';

/** Every API request and store update that screens and models can trigger. */
export const Actions = {
  ...settingsActions,
  ...accountActions,
  ...homeActions,
  ...catalogueActions,
  ...cartActions,
  ...orderActions,
  ...paymentActions,
};

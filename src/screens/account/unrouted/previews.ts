/*
 * Maps preview names to functions that return the account menu components.
 */
import {AccountCardMenu} from './AccountCardMenu';
import {AccountTaxiMenu} from './AccountTaxiMenu';

export const accountPreviews = {
  AccountCardMenu: () => AccountCardMenu,
  AccountTaxiMenu: () => AccountTaxiMenu,
};

/*
 * Handles payment methods, tips, wallet, subscriptions and loyalty. Most entries return the
 * server's response untouched; `walletHistory` also checks the session and saves the data.
 */
import {requireData} from '@/api/apiError';
import {get, getAt, post, postAt} from '@/api/endpoint';
import {ApiEndpoints as E} from '@/api/endpoints';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import type {Numeric} from '@/domain/flag';
import type {LoyaltyInfo, PaymentOption, WalletData} from '@/domain/payment/records';
import type {PlanList, PlanSelection} from '@/domain/payment/subscription';
import {ActionTypes as T} from '@/store/actionTypes';
import {setItem} from '@/store/storage';
import {dispatch} from '@/store/store';

const fetchWallet = get<WalletData, {limit: number; page: number}>(E.MY_WALLET, ['code']);

/**
 * `openPaymentWebUrl` is typed as unknown, so its result must be narrowed before use. Crediting
 * the wallet requires a `transaction_id`, while for a tip it is optional.
 */
export const paymentActions = {
  getListOfPaymentMethod: getAt<PaymentOption[]>(E.LIST_OF_PAYMENTS, ['base']),
  /** Returns a page URL, a form to post, or, for a card charge, the placed order. */
  openPaymentWebUrl: getAt<unknown>(E.GETWEBURL, ['base']),
  tipAfterOrder: post<{tip_amount: Numeric; order_number: Numeric; transaction_id?: string}>(
    E.TIP_AFTER_ORDER,
    ['base'],
  ),
  walletCredit: post<{amount: number | string; transaction_id: string}>(E.WALLET_CREDIT, ['base']),
  async walletHistory(page: {limit: number; page: number}) {
    // Without this check, a response that arrives after a change of account could be saved as the
    // new user's wallet.
    const response = await rejectIfSessionChanged(fetchWallet(page));
    const data = requireData(response.data);
    // One key serves every page, so loading page 2 saves over page 1.
    setItem('walletData', data);
    dispatch(T.WALLET_DATA, data);
    // Replaces `data` with the checked value, so callers needn't test for a missing one.
    return {...response, data};
  },
  getAllSubscriptions: get<PlanList>(E.GET_ALL_SUBSCRIPTION_PLANS, ['base']),
  selectSpecificSubscriptionPlan: getAt<PlanSelection>(E.SELECT_SPECIFIC_PLAN, ['base']),
  purchaseSubscriptionPlan: postAt<{payment_option_id: number; transaction_id?: string}>(
    E.PURCHASE_SPECIFIC_PLAN,
    ['base'],
  ),
  cancelSubscriptionPlan: postAt<Record<string, never>>(E.CANCEL_SPECIFIC_PLAN, ['base']),
  getLoyaltyInfo: get<LoyaltyInfo>(E.GET_LOYALTY_INFO, ['base']),
};

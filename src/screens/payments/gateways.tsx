/*
 * Collects a payment for an existing order on a gateway's hosted page and acts on the outcome. A
 * factory turns a small settings record into a screen component, so the exported screens differ
 * only in how the gateway is named in the request, how the response becomes a page request, and
 * the delay handed to HostedPage. Control runs from the route params through fetchPage and pageOf
 * to the page shown, and returns through leave, which opens the cart or the success screen.
 */
import {useNavigation, type StaticScreenProps} from '@react-navigation/native';
import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import {TryAgain} from '@/components/lists/TryAgain';
import type {Outcome} from '@/domain/payment/outcome';
import {encodeForm} from '@/domain/payment/query';
import type {GatewayPaymentParams} from '@/domain/payment/routeParams';
import {Strings} from '@/languages/strings';
import {useRequest} from '@/models/requests/useRequest';
import type {PageRequest} from '@/platform/webPage/types';
import {openRoute} from '@/routing/navigate';
import {showError} from '@/utils/feedback/messages';
import {HostedPage} from './HostedPage';

type Settings = {
  /** The option's field that names the gateway in the request. */
  pathFrom: 'code' | 'title';
  /**
   * Fixes the expected shape of the response too: both get variants need the URL itself as a
   * string, while postForm needs an object with redirectUrl and formData.
   */
  load: 'get' | 'getAsForm' | 'postForm';
  delayMs: number;
};

const FORM_HEADERS = {'Content-Type': 'application/x-www-form-urlencoded'};

/**
 * The response is unchecked, so a wrong shape gives undefined here instead of throwing, and
 * fetchPage turns that into one error. With postForm, {redirectUrl: 'u', formData: {a: 1}} becomes
 * a request for 'u' with an encoded body.
 */
function pageOf(data: unknown, load: Settings['load']): PageRequest | undefined {
  if (load === 'postForm') {
    const {redirectUrl: url, formData} = (data ?? {}) as {
      redirectUrl?: string;
      formData?: Record<string, unknown>;
    };
    // A missing formData still gives a body, encoded from an empty record; only a missing URL
    // makes the response unusable.
    return url ? {url, headers: FORM_HEADERS, body: encodeForm(formData ?? {})} : undefined;
  }
  if (typeof data !== 'string' || !data) return undefined;
  return load === 'get' ? {url: data} : {url: data, headers: FORM_HEADERS};
}

/**
 * The gateway is named in lower case, so a title of 'Yoco' is requested as 'yoco'.
 */
async function fetchPage(params: GatewayPaymentParams, {pathFrom, load}: Settings): Promise<PageRequest> {
  const {data, message} = await Actions.openPaymentWebUrl([params.selectedPayment[pathFrom].toLowerCase()], {
    amount: params.total_payable_amount,
    payment_option_id: params.payment_option_id,
    action: params.redirectFrom,
    order_number: params.orderDetail.order_number,
  });
  const page = pageOf(data, load);
  // Uses || so that an empty message also falls back to the general text.
  if (!page) throw new ApiError('refused', message || Strings.PAGE_NOT_LOADED);
  return page;
}

/** Collects the payment for an order that exists already. Leaving without an outcome changes nothing. */
function Gateway({params, settings}: {params: GatewayPaymentParams; settings: Settings}) {
  const navigation = useNavigation();
  // A user who has to sign in again may have paid on the first page already.
  const load = async (previous?: PageRequest) => previous ?? fetchPage(params, settings);
  const {data: page, isLoading, hasFailed, reload} = useRequest(load);

  function leave(outcome: Outcome) {
    if (!outcome.isPaid) {
      showError(Strings.PAYMENT_FAILED);
      const {tip, isGift, tableId} = params;
      return openRoute('Cart', {data: {queryURL: outcome.query, tip, isGift, tableId}});
    }
    if (navigation.isFocused()) navigation.goBack(); // a paid page must not stay below the next screen
    const {id, order_number} = params.orderDetail;
    openRoute('orderSuccess', {data: {orderDetail: {id, order_number: outcome.orderNumber || order_number}}});
  }

  return (
    <HostedPage
      title={params.selectedPayment.title}
      page={page}
      rule="status"
      delayMs={settings.delayMs}
      leave={leave}
      isLoading={isLoading}
    >
      {hasFailed ? <TryAgain onPress={reload} /> : null}
    </HostedPage>
  );
}

/**
 * Must be called at module level, as below: a call during rendering would make a new component
 * type each time, and React would remount the page.
 */
const gateway = (settings: Settings) =>
  function GatewayScreen({route}: StaticScreenProps<GatewayPaymentParams>) {
    return <Gateway params={route.params} settings={settings} />;
  };

export const Payfast = gateway({pathFrom: 'code', load: 'postForm', delayMs: 200});
export const Mobbex = gateway({pathFrom: 'code', load: 'get', delayMs: 3000});
export const Yoco = gateway({pathFrom: 'title', load: 'get', delayMs: 1500});
export const Paylink = gateway({pathFrom: 'title', load: 'get', delayMs: 1500});
export const Simplify = gateway({pathFrom: 'title', load: 'getAsForm', delayMs: 200});
export const Square = gateway({pathFrom: 'title', load: 'getAsForm', delayMs: 200});

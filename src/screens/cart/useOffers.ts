import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError, requireData} from '@/api/apiError';
import type {PromoCode} from '@/domain/cart/records';
import type {OffersParams} from '@/domain/cart/routeParams';
import {validateForm} from '@/domain/form/validate';
import {Strings} from '@/languages/strings';
import {useBusy} from '@/models/requests/useBusy';
import {useRequest} from '@/models/requests/useRequest';
import {openRoute} from '@/routing/navigate';
import type {RouteName} from '@/routing/params';
import {showError, showSuccess} from '@/utils/feedback/messages';

type AppliedCoupon = {message?: string; error?: string; coupon?: PromoCode};

/** The promo code requests of a cart or of a booking. */
type CouponSource = {
  list: () => Promise<{data?: PromoCode[] | null}>;
  applyListed: (code: PromoCode) => Promise<AppliedCoupon>;
  /** Applies a code that the user typed. */
  applyTyped: (text: string) => Promise<AppliedCoupon>;
  opener: RouteName;
};

function forCart({vendor, cartId = 0}: OffersParams): CouponSource {
  const ids = {vendor_id: vendor.id, cart_id: cartId};
  return {
    list: () => Actions.getAllPromoCodes(ids),
    applyListed: async coupon => ({
      ...(await Actions.verifyPromocode({...ids, coupon_id: coupon.id})),
      coupon,
    }),
    async applyTyped(promocode) {
      const response = await Actions.validatePromocode({...ids, promocode});
      return {...response, coupon: response.data ?? undefined};
    },
    opener: 'Cart',
  };
}

function forBooking({vendor, pickUp, isTaxi}: OffersParams): CouponSource {
  const request = {vendor_id: vendor.vendor_id ?? 0, product_id: vendor.id, amount: vendor.tags_price ?? 0};
  const list = () => Actions.getAllPromoCodesForCaB(request);
  const applyListed = async ({id}: PromoCode) => {
    const response = await Actions.verifyPromocodeForCabOrders({...request, coupon_id: id});
    return {...response, coupon: requireData(response.data)};
  };
  return {
    list,
    applyListed,
    // There is no endpoint that validates a typed code for a booking, so it must be one of those listed.
    async applyTyped(text) {
      const typed = text.trim().toUpperCase();
      const code = (await list()).data?.find(each => each.name.toUpperCase() === typed);
      if (!code) throw new ApiError('refused', `${Strings.PLEASE_ENTER_VALID} ${Strings.PROMO_CODE}`);
      return applyListed(code);
    },
    opener: pickUp ? 'shippingDetails' : isTaxi ? 'ChooseCarTypeAndTimeTaxi' : 'ChooseCarTypeAndTime',
  };
}

/** The promo codes for one vendor in the cart, or for one vehicle. An accepted code is passed back to the opener. */
export function useOffers(params: OffersParams) {
  const {busy, run} = useBusy();
  const [source] = useState(() => (params.cabOrder ? forBooking(params) : forCart(params)));
  const {data: codes, ...request} = useRequest(async () => (await source.list()).data ?? []);

  const accept = (check: () => Promise<AppliedCoupon>) =>
    run(async () => {
      const {message, error, coupon} = await check();
      showSuccess(message || error);
      openRoute(source.opener, {promocodeDetail: {couponInfo: coupon, vendorInfo: params}});
    });

  return {
    /** Undefined until the list has loaded. */
    codes,
    isLoading: request.isLoading,
    hasFailed: request.hasFailed,
    retry: request.reload,
    busy,
    applyListed: (code: PromoCode) => accept(() => source.applyListed(code)),
    applyTyped(text: string) {
      const error = validateForm({promocode: text});
      if (error) showError(error);
      else void accept(() => source.applyTyped(text));
    },
  };
}

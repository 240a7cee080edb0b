import {useEffect, useState} from 'react';
import {Actions} from '@/actions/actions';
import type {PromoCode} from '@/domain/cart/records';
import type {OffersParams} from '@/domain/cart/routeData';
import {validateForm} from '@/domain/form/validate';
import {Strings} from '@/languages/strings';
import {useBusy} from '@/models/requests/useBusy';
import {showApiError} from '@/models/requests/showApiError';
import {openRoute} from '@/routing/navigate';
import type {RouteName} from '@/routing/routes';
import {showError, showSuccess} from '@/utils/feedback/messages';

type Accepted = {message?: string; error?: string; coupon: PromoCode};

/** Whose codes these are, and who checks them. */
type Source = {
  list: () => Promise<{data: PromoCode[]}>;
  take: (code: PromoCode) => Promise<Accepted>;
  /** A typed code. */
  find: (text: string, listed: readonly PromoCode[]) => Promise<Accepted>;
  opener: RouteName;
};

function forCart({vendor, cartId = 0}: OffersParams): Source {
  const part = {vendor_id: vendor.id, cart_id: cartId};
  return {
    list: () => Actions.getAllPromoCodes(part),
    take: async coupon => ({...(await Actions.verifyPromocode({...part, coupon_id: coupon.id})), coupon}),
    async find(promocode) {
      const reply = await Actions.validatePromocode({...part, promocode});
      return {...reply, coupon: reply.data};
    },
    opener: 'Cart',
  };
}

function forRide({vendor, pickUp, isTaxi}: OffersParams): Source {
  const ride = {vendor_id: vendor.vendor_id ?? 0, product_id: vendor.id, amount: vendor.tags_price ?? 0};
  const take = async ({id}: PromoCode) => {
    const reply = await Actions.verifyPromocodeForCabOrders({...ride, coupon_id: id});
    return {...reply, coupon: reply.data};
  };
  return {
    list: () => Actions.getAllPromoCodesForCaB(ride),
    take,
    // Nobody checks a typed code for a ride: it must be one of those on offer.
    find(text, listed) {
      const wanted = text.trim().toUpperCase();
      const code = listed.find(each => each.name.toUpperCase() === wanted);
      return code
        ? take(code)
        : Promise.reject(new Error(`${Strings.PLEASE_ENTER_VALID} ${Strings.PROMO_CODE}`));
    },
    opener: pickUp ? 'shippingDetails' : isTaxi ? 'ChooseCarTypeAndTimeTaxi' : 'ChooseCarTypeAndTime',
  };
}

/** The promo codes for one vendor's part of the cart, or for one vehicle. An accepted one goes back to the opener. */
export function useOffers(opened: OffersParams) {
  const {busy, run} = useBusy();
  const [source] = useState(() => (opened.cabOrder ? forRide(opened) : forCart(opened)));
  const [codes, setCodes] = useState<PromoCode[]>();

  useEffect(() => {
    source.list().then(
      ({data}) => setCodes(data ?? []),
      (error: unknown) => {
        setCodes([]);
        showApiError(error);
      },
    );
  }, [source]);

  const accept = (check: () => Promise<Accepted>) =>
    run(async () => {
      const {message, error, coupon} = await check();
      showSuccess(message || error);
      openRoute(source.opener, {promocodeDetail: {couponInfo: coupon, vendorInfo: opened}});
    });

  return {
    /** Undefined until the list has come. */
    codes,
    busy,
    take: (code: PromoCode) => accept(() => source.take(code)),
    apply(text: string) {
      const wrong = validateForm({promocode: text});
      if (wrong) showError(wrong);
      else void accept(() => source.find(text, codes ?? []));
    },
  };
}

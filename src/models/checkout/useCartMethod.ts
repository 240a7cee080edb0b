/*
 * Derives the cart's payment method from the route params, the pending attempt and the cash preset
 * instead of keeping a copy in state. The picker supplies the params; a placed order or a refused
 * card changes them through `setParams`, which clears the token. A ref links the two halves of a
 * card payment: it records the token handed out, and a refusal is matched against it.
 */
import {useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {useRef} from 'react';
import {isPaid} from '@/domain/payment/attempt';
import {CASH_OPTION} from '@/domain/payment/options';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {CART_ATTEMPT, useAttempt} from '@/store/attempt';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showError, showInfo} from '@/utils/feedback/messages';
import type {MethodOptions} from './checkoutOptions';

const cashPreset = () => ({...CASH_OPTION, title_lng: Strings.CASH_ON_DELIVERY});

/** The cart's payment method and card token, which the picker returns as route params. */
export function useCartMethod({startsWithCash, afterCard, whenMissing}: MethodOptions) {
  const {params: {selectedMethod, tokenInfo} = {}} = useRoute<RouteProp<RouteParams, 'Cart'>>();
  const {setParams} = useNavigation<NavigationProp<RouteParams, 'Cart'>>();
  const isSignedIn = useAppSelector(selectSignedIn);
  const attempt = useAttempt(CART_ATTEMPT);
  // The token last handed to a payment. It is a ref because no rendered value depends on it.
  const sentToken = useRef<string>(undefined);
  const hasPaid = isPaid(attempt);
  // Once paid, the attempt's own option wins even over a method in the params, because the order
  // must match the payment. Before that, a pick in the params wins over the attempt.
  const chosen = hasPaid ? attempt?.option : (selectedMethod ?? attempt?.option);

  function openPicker() {
    if (!isSignedIn && whenMissing === 'screen') openRoute('outerScreen');
    else if (!isSignedIn) showError(Strings.UNAUTHORIZED_MESSAGE);
    else if (hasPaid) showInfo(Strings.CART_LOCKED);
    else openRoute('allPaymentMethod');
  }

  return {
    selected: chosen ?? (startsWithCash ? cashPreset() : undefined),
    openPicker,
    // With `screen` this goes through `openPicker`, so a signed-out customer is sent to
    // `outerScreen` rather than to the list of methods.
    ask: () => (whenMissing === 'screen' ? openPicker() : showError(Strings.PLEASE_SELECT_PAYMENT_METHOD)),

    takeCardToken: tokenInfo ? () => (sentToken.current = tokenInfo) : undefined,
    /** A card token is single-use: the next payment needs the card again. */
    onOrderPlaced() {
      if (!tokenInfo) return;
      // With `card` the method stays selected but its token is cleared, so `takeCardToken` is
      // undefined until a card is entered again.
      const next = {none: undefined, card: selectedMethod, cash: cashPreset()}[afterCard];
      setParams({selectedMethod: next, tokenInfo: undefined});
    },
    /** A refused card never becomes cash: the next press would order without the user having chosen that. */
    onRefusal() {
      // Keeps a token that was never handed out, or that has replaced the refused one, since the
      // refusal says nothing about it.
      if (!tokenInfo || sentToken.current !== tokenInfo) return;
      setParams({selectedMethod: afterCard === 'none' ? undefined : selectedMethod, tokenInfo: undefined});
    },
  };
}

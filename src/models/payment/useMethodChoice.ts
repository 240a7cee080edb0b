import {useEffect, useState} from 'react';
import {ApiError} from '@/api/apiError';
import {isSameOption} from '@/domain/payment/options';
import type {PaymentOption} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {cards} from '@/platform/cards';
import type {CardDetails} from '@/platform/cards/types';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

async function createCardToken(): Promise<string> {
  const {token, error} = await cards.createToken();
  if (!token) throw new ApiError('refused', error || Strings.PAYMENT_FAILED);
  return token;
}

/** The chosen payment method and the state of its card field. Card details stay in the payment library. */
export function useMethodChoice() {
  const {stripe_publishable_key: key} = useAppSelector(selectPreferences);
  const [selected, setSelected] = useState<PaymentOption>();
  const [hasCard, setHasCard] = useState(false);

  useEffect(() => {
    if (key) cards.init(key);
  }, [key]);

  function select(option: PaymentOption | undefined) {
    setSelected(option);
    setHasCard(false); // the card field remounts empty
  }

  return {
    selected,
    select,
    toggle: (option: PaymentOption) => select(isSameOption(option, selected) ? undefined : option),
    hasCard,
    onCardChange: (card: CardDetails | null) => setHasCard(card !== null),
    /** Returns a single-use token for the card in the field. Undefined while the card is incomplete. */
    getCardToken: hasCard ? createCardToken : undefined,
  };
}

export type MethodChoice = ReturnType<typeof useMethodChoice>;

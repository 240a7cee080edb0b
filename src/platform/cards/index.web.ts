import {CardField, getCardNumber} from './CardField';
import type {Cards} from './types';

/** The payment outcome of each test card. The sandbox reads it from the token. */
const OUTCOMES: Record<string, string> = {'4000000000000002': 'declined', '4000000000003220': 'slow'};
const PROCESSING_ERROR_CARD = '4000000000000119';

export const cards: Cards = {
  init: () => undefined,
  async createToken() {
    const number = getCardNumber();
    if (number === PROCESSING_ERROR_CARD)
      return {error: 'An error occurred while processing your card. Try again in a little bit.'};
    return {token: `tok_${OUTCOMES[number] ?? 'paid'}_${crypto.randomUUID()}`};
  },
  CardField,
};

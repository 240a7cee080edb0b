import {CardField, numberInField} from './CardField';
import type {Cards} from './types';

/** How the test cards end. The sandbox reads it from the token. */
const OUTCOMES: Record<string, string> = {'4000000000000002': 'declined', '4000000000003220': 'slow'};
const UNREADABLE = '4000000000000119';

export const cards: Cards = {
  start: () => undefined,
  async createToken() {
    const number = numberInField();
    if (number === UNREADABLE)
      return {error: 'An error occurred while processing your card. Try again in a little bit.'};
    return {token: `tok_${OUTCOMES[number] ?? 'paid'}_${crypto.randomUUID()}`};
  },
  CardField,
};

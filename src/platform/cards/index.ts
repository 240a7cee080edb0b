/*
 * Connects the card interface to the Stripe SDK. The native field keeps the card's data to itself,
 * so `createToken` passes no number and relies on the field being mounted and filled in. An error
 * the SDK returns becomes a message, localized if possible, instead of an exception.
 */
import {CardField as Field, createToken, initStripe} from '@stripe/stripe-react-native';
import {createElement} from 'react';
import type {Cards} from './types';

const cardStyle = {backgroundColor: '#FFFFFF', textColor: '#000000', placeholderColor: '#757575'};

export const cards: Cards = {
  init(publishableKey) {
    initStripe({publishableKey, merchantIdentifier: 'merchant.identifier'}).catch(() => undefined);
  },
  async createToken() {
    const {token, error} = await createToken({type: 'Card'});
    return error ? {error: error.localizedMessage ?? error.message} : {token: token.id};
  },
  CardField: ({postalCodeEnabled = false, onChange, onBlur}) =>
    createElement(Field, {
      postalCodeEnabled,
      placeholders: {number: '4242 4242 4242 4242'},
      cardStyle: cardStyle,
      style: {width: '100%', height: 50},
      // Picks the fields by name, so other details in the SDK's event do not reach the caller.
      onCardChange: ({complete, brand, expiryMonth, expiryYear, last4, postalCode}) =>
        onChange(complete ? {complete: true, brand, expiryMonth, expiryYear, last4, postalCode} : null),
      onBlur,
    }),
};

import type {ComponentType} from 'react';

/** What may be known of a card outside the field in which it is typed. */
export type CardDetails = {
  brand: string;
  complete: true;
  expiryMonth: number;
  expiryYear: number;
  last4: string;
  postalCode?: string;
};

export type CardFieldProps = {
  postalCodeEnabled?: boolean;
  /** The card, once it is complete; null for anything less. */
  onChange: (card: CardDetails | null) => void;
  onBlur?: () => void;
};

export type Cards = {
  /** Wakes the payment library with the tenant's public key. Nothing waits for it. */
  start(publishableKey: string): void;
  /** A token for the card in the field on screen. It pays once. `error` says why there is none. */
  createToken(): Promise<{token?: string; error?: string}>;
  /** The library's own field: neither number nor security code ever leave it. */
  CardField: ComponentType<CardFieldProps>;
};

import type {ComponentType} from 'react';

/** The non-sensitive card details that the field exposes. */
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
  /** Called with the card once it is complete, and with null while it is not. */
  onChange: (card: CardDetails | null) => void;
  onBlur?: () => void;
};

export type Cards = {
  /** Initialises the payment SDK in the background with the tenant's publishable key. */
  init(publishableKey: string): void;
  /** Creates a single-use token for the card in the mounted field, or returns an error message. */
  createToken(): Promise<{token?: string; error?: string}>;
  /** The SDK's own field, which never exposes the card number or the security code. */
  CardField: ComponentType<CardFieldProps>;
};

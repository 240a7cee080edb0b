export type RazorpayCheckoutRequest = {
  description: string;
  image?: string;
  currency?: string;
  key?: string;
  /** In whole cents. */
  amount: number;
  name?: string;
  prefill: {email: string; contact: string; name: string};
  theme: {color?: string};
};

export type SheetOutcome =
  | {is: 'paid'; id: string}
  /** Closed by the user, or refused by the provider. */
  | {is: 'failed'; description?: string}
  /** The sheet is gone without having reported anything. */
  | {is: 'unknown'};

/** Razorpay's checkout sheet. `open` never rejects. */
export type Razorpay = {open(request: RazorpayCheckoutRequest): Promise<SheetOutcome>};

import {showActionSheet} from '@/utils/feedback/dialogs';
import type {Razorpay} from './types';

/** Simulates the sheet: the user pays, fails or closes it. The sandbox reads the amount from the payment id. */
export const razorpay: Razorpay = {
  async open({name, currency, amount}) {
    const choice = await showActionSheet({
      title: `Razorpay · ${name} · ${currency} ${(amount / 100).toFixed(2)}`,
      options: ['Pay', 'Fail', 'Close'],
      cancelIndex: 2,
    });
    if (choice === 0) return {is: 'paid', id: `sheet_${amount}_${crypto.randomUUID().slice(0, 8)}`};
    return {
      is: 'failed',
      description: choice === 1 ? 'Your bank declined the payment.' : 'Payment cancelled',
    };
  },
};

import type {Razorpay} from '@/platform/razorpay/types';

/** The user closes the sheet, unless a test replaces `open` with `jest.spyOn`. */
export const razorpay: Razorpay = {open: async () => ({is: 'failed', description: 'Payment cancelled'})};

/**
 * Types the Razorpay library's `open`, whose result or payment id may be missing.
 */
declare module 'react-native-razorpay' {
  const RazorpayCheckout: {open(options: object): Promise<{razorpay_payment_id?: string} | undefined>};
  export default RazorpayCheckout;
}

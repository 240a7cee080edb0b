/*
 * Renders the sandbox's payment page, the pages that follow it and an order's progress page. A
 * payment is looked up by id and shown with three answers: cancelling redirects to the unpaid
 * page, refusing shows the payment again, and paying books the money before redirecting to a
 * success page. These steps share the state kept on the stored Payment, which decides whether its
 * page can still be used. htmlPage supplies the markup around the content of each page.
 */
import {z} from 'zod';
import {InvalidRequestError} from '../engine/invalidRequest';
import {route, type RequestContext} from '../engine/route';
import {completedSteps} from '../db/driver';
import {amount, currencies} from '../db/money';
import {paymentOptionById, paymentById, isPayLater} from '../db/payments';
import {addWalletTransaction, getWallet} from '../db/wallet';
import type {Payment} from '../db/types';

/** Providers close a page that was not paid in time. */
const PAGE_MS = 30 * 60_000;
/**
 * An unpaid page is still open at exactly 30 minutes (1,800,000 ms) and closed one millisecond
 * later. A refused payment does not count as closed, which is what permits another try.
 */
const isClosed = ({db}: RequestContext, {state, createdAt}: Payment) =>
  state === 'paid' || db.now() - createdAt > PAGE_MS;

/** The payment provider's and the dispatcher's pages, which the app opens in a web view. */
export const hostedPageRoutes = [
  // One gateway is opened with a form POST, the others with a GET.
  ...(['GET', 'POST'] as const).map(method =>
    route({
      method,
      path: '/pages/pay/:id',
      headers: 'none',
      body: z.record(z.string(), z.string()),
      handler(context) {
        const payment = paymentById(context.db, context.params.id!);
        if (!payment) return unknownPaymentPage();
        if (isClosed(context, payment)) return expiredPage();
        // The form is demanded only in the state 'open'. After a refusal the browser comes back
        // through a redirect, so with a GET and no form fields, and must still get the page.
        const needsForm = payment.state === 'open' && paymentOptionById(payment.optionId)?.code === 'payfast';
        if (needsForm && context.body?.reference !== payment.id)
          throw new InvalidRequestError('this page has to be opened by posting its form');
        return paymentPage(context, payment);
      },
    }),
  ),

  route({
    method: 'POST',
    path: '/pages/pay/:id/answer',
    headers: 'none',
    body: z.strictObject({answer: z.enum(['pay', 'refuse', 'cancel'])}),
    handler(context) {
      const payment = paymentById(context.db, context.params.id!);
      if (!payment) return unknownPaymentPage();
      // Checked again because the payment may have been paid or have expired since its page was
      // shown. Without this, a second 'pay' would run markPaid again and credit a wallet twice.
      if (isClosed(context, payment)) return expiredPage();
      if (context.body.answer === 'cancel') return redirect(cancelUrl(payment));
      if (context.body.answer === 'refuse') {
        // createdAt stays as it was, so further tries share the original 30 minutes.
        payment.state = 'refused';
        return redirect(`/pages/pay/${payment.id}`);
      }
      markPaid(context, payment);
      return redirect(successUrl(payment));
    },
  }),

  route({
    method: 'GET',
    path: '/pages/payment/checkoutSuccess/:id',
    headers: 'none',
    handler: () => paidPage(),
  }),

  route({
    method: 'GET',
    path: '/pages/payment/done',
    headers: 'none',
    query: z.strictObject({
      status: z.string(),
      order: z.string().optional(),
      transaction_id: z.string().optional(),
    }),
    // The status alone chooses the page, and it is compared as text: successUrl sends 200 for a
    // pay-later payment, cancelUrl sends 0.
    handler: ({query}) =>
      query.status === '200'
        ? paidPage()
        : htmlPage('Not paid', '<p>Nothing was charged. You can go back to the app.</p>'),
  }),

  route({
    method: 'GET',
    path: '/pages/order/:id',
    headers: 'none',
    handler({db, params, now}) {
      // An id that is not a number becomes NaN, which equals no order's id, so the page says that
      // the order is unknown.
      const order = db.sales.orders.find(each => each.id === Number(params.id));
      // Shows the progress of the first part only. An unknown order, or one without parts, gives
      // an empty list.
      const steps = order?.parts[0] ? completedSteps(order, order.parts[0], now) : [];
      return htmlPage(
        order ? `Order #${order.number}` : 'Unknown order',
        `<ol>${steps.map(step => `<li>${step}</li>`).join('')}</ol>`,
      );
    },
  }),
];

/**
 * Has to run once per payment, because it adds to the wallet or to the order's transactions each
 * time. The answer route ensures this by testing isClosed first.
 */
function markPaid({db, now}: RequestContext, payment: Payment) {
  payment.state = 'paid';
  const user = db.accounts.users.find(each => each.id === payment.userId)!;
  if (payment.purpose === 'wallet') {
    payment.usedFor = 'wallet';
    // Dividing by the rate undoes the conversion into the payment's currency, and the result is
    // rounded to a whole number: an amount of 900 at a rate of 0.9 adds 1000 to the wallet.
    addWalletTransaction(
      getWallet(db, user),
      Math.round(payment.amount / payment.rate),
      'Wallet topped up <b>online</b>',
      now,
    );
  }
  // False for other purposes and undefined when no stored order has this number. The payment is
  // then marked as paid without being linked to an order.
  const unpaidOrder =
    payment.purpose === 'cart' && db.sales.orders.find(order => order.number === payment.orderNumber);
  if (unpaidOrder) {
    payment.usedFor = unpaidOrder.id;
    unpaidOrder.transactions.push(payment.id);
  }
}

const successUrl = (payment: Payment) =>
  isPayLater(payment.optionId)
    ? `/pages/payment/done?status=200&order=${payment.orderNumber}`
    : `/pages/payment/checkoutSuccess/${payment.id}`;

/**
 * The order is added only if there is a number, so a payment without one gives just ?status=0.
 */
const cancelUrl = (payment: Payment) =>
  `/pages/payment/done?status=0${payment.orderNumber ? `&order=${payment.orderNumber}` : ''}`;

const unknownPaymentPage = () =>
  htmlPage('This payment does not exist', '<p>Please start again from the app.</p>');

/** Like a real provider's, a used page does not say how it ended. */
const expiredPage = () => htmlPage('This page has expired', '<p>Please go back to the app.</p>');

const paidPage = () =>
  htmlPage('Paid', '<p class="sign">✓</p><p>Thank you. We are taking you back to the app.</p>');

/**
 * With 303 the browser follows with a GET even after a POST, so reloading the target page does not
 * send the answer again.
 */
const redirect = (location: string) => new Response(null, {status: 303, headers: {location}});

function paymentPage({db}: RequestContext, payment: Payment): Response {
  const tenant = db.tenants.find(each => each.code === payment.tenantCode)!;
  // The currency is recognised by its rate alone, so rates have to differ between currencies.
  // Without a match the sum is shown with no symbol.
  const symbol = currencies.find(currency => currency.rate === payment.rate)?.symbol ?? '';
  // All buttons share the name "answer", and the browser sends only the value of the one pressed.
  // The values have to match the enum in the answer route's schema.
  const button = (value: string, text: string, className = '') =>
    `<button name="answer" value="${value}" class="${className}">${text}</button>`;
  return htmlPage(
    tenant.name,
    `<p class="sum">${symbol}${amount(payment.amount)}</p>
     <p>${paymentOptionById(payment.optionId)?.title ?? ''}</p>
     ${payment.state === 'refused' ? '<p class="refused">Your bank said no. Please try again, or another card.</p>' : ''}
     <form method="post" action="/pages/pay/${payment.id}/answer">
       ${button('pay', 'Pay', 'main')}${button('refuse', 'Pay with a card that is refused')}${button('cancel', 'Cancel')}
     </form>`,
    tenant.preferences.primary_color,
  );
}

/**
 * The content is inserted as HTML, so callers pass finished markup. The colour becomes the CSS
 * variable --main, used by the main button and the sign.
 */
export function htmlPage(title: string, content: string, colour = '#2f7d5b'): Response {
  // The script at the end sends the page's URL to the parent window on each load, so a host that
  // shows the page in a frame can follow the redirects. Opened on its own, the page is its own
  // parent and sends nothing.
  const html = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  :root { color-scheme: light dark; --main: ${colour} }
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; font: 16px/1.5 system-ui, sans-serif; background: light-dark(#f4f4f6, #16171a); color: light-dark(#22242a, #ececf0) }
  main { text-wrap: balance; box-sizing: border-box; width: min(100vw - 32px, 380px); padding: 28px 24px; border-radius: 20px; text-align: center; background: light-dark(#fff, #212329); box-shadow: 0 8px 30px #0001 }
  h1 { margin: 0 0 12px; font-size: 18px } p { margin: 0 0 12px; opacity: .8 } ol { text-align: start }
  .sum { font-size: 40px; font-weight: 700; opacity: 1 } .sign { font-size: 56px; line-height: 1; color: var(--main); opacity: 1 }
  .refused { color: #d0342c; opacity: 1 }
  button { display: block; width: 100%; margin-top: 10px; padding: 14px; border: 1px solid #8884; border-radius: 12px; background: none; color: inherit; font: inherit }
  button.main { border: 0; background: var(--main); color: #fff; font-weight: 600 }
</style>
<main><h1>${title}</h1>${content}</main>
<script>if (parent !== window) parent.postMessage({url: location.href}, '*')</script></html>`;
  // With no-store the browser keeps no copy, so opening the address again asks for the payment's
  // current state.
  return new Response(html, {
    headers: {'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store'},
  });
}

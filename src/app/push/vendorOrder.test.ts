/*
 * Checks what `handleVendorOrder` does with each message in the four app states. The effects are
 * read from the store's pending flag and from a fake printer, and are then written as short
 * strings to compare with the table. The sandbox, the settings and the signed-in owner are set up
 * anew for each case.
 */
import {startSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {Actions} from '@/actions/actions';
import {device} from '@/platform/device';
import type {PushPayload} from '@/platform/push/types';
import {printAcceptedOrder} from '@/printing/PrintQueue';
import {AppStore} from '@/store/store';
import {handleVendorOrder, type PushAppState} from './vendorOrder';

jest.mock('@/printing/PrintQueue', () => ({printAcceptedOrder: jest.fn()}));

/**
 * The flag is `unknown` so that a case can pass the string `'1'` as well as a number.
 */
const order = (auto_accept_order: unknown) =>
  JSON.stringify({id: 7, vendors: [{vendor: {auto_accept_order}}]});

/** Builds a message with the sound fields for both platforms, as the back end does. */
const message = (data: string, sound = 'notification'): PushPayload => ({
  notification: {sound: `${sound}.wav`, android: {sound}},
  data: {data},
});

let printed: unknown[];
beforeEach(async () => {
  // Records the id synchronously, before the returned promise settles.
  jest.mocked(printAcceptedOrder).mockImplementation(async job => void printed.push(job.id));
  startSandbox();
  await Actions.initApp();
  await signInAs('omar@example.com');
});

type Platform = 'android' | 'ios';
/**
 * The order matters: position 1 in each `expected` list is the background result.
 */
const appStates: PushAppState[] = ['foreground', 'background', 'opened', 'launched'];

// Expected effects for each entry of `appStates`: F sets the pending orders flag, P prints the order.
test.each<[platform: Platform, title: string, message: PushPayload, expected: string[]]>([
  ['android', 'an order that needs accepting', message(order(0)), ['F', 'F', 'F', 'F']],
  ['android', 'an auto-accepted order', message(order(1)), ['FP', 'P', 'F', 'F']],
  ['android', 'an auto-accepted order whose flag is a string', message(order('1')), ['FP', 'P', 'F', 'F']],
  ['android', 'an order with invalid JSON', message('{'), ['F', '', 'F', 'F']],
  ['android', 'an order without vendors', message('{"id": 7, "vendors": []}'), ['F', '', 'F', 'F']],
  ['android', 'any other message', message(order(1), 'default'), ['', '', '', '']],
  ['android', 'a data-only message', {data: {data: order(1)}}, ['', '', '', '']],
  ['ios', 'an order that needs accepting', message(order(0)), ['F', '', 'F', 'F']],
  ['ios', 'an auto-accepted order', message(order(1)), ['F', '', 'F', 'F']],
  ['ios', 'any other message', message(order(1), 'default'), ['', '', '', '']],
])('%s: %s', (platform, _, payload, expected) => {
  device.platform = platform;
  const effects = appStates.map(appState => {
    printed = [];
    // Cleared for each state, or an `F` from the foreground run would also show up in the
    // background run.
    AppStore.dispatch({type: 'IS_VENDOR_NOTIFICATIONS', payload: false});
    // Needs no `await`, because the handler sets the flag and calls the printer before it first
    // yields. An auto-accepted Android order in the background prints without a prompt, which
    // gives `P`.
    void handleVendorOrder(payload, appState);
    const {isVendorNotification} = AppStore.getState().pendingNotifications;
    return (isVendorNotification ? 'F' : '') + (printed.length ? 'P' : '');
  });
  expect(effects).toEqual(expected);
});

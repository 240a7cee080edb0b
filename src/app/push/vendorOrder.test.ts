import {device} from '@/platform/device';
import type {PushPayload} from '@/platform/push/types';
import {printJobs} from '@/printing/StartPrinting';
import {AppStore} from '@/store/store';
import {onVendorOrder, type PushAppState} from './vendorOrder';

const order = (auto_accept_order: unknown) =>
  JSON.stringify({id: 7, vendors: [{vendor: {auto_accept_order}}]});

/** As the back end sends it to both kinds of phone. */
const message = (data: string, sound = 'notification'): PushPayload => ({
  notification: {sound: `${sound}.wav`, android: {sound}},
  data: {data},
});

let printed: unknown[];
beforeEach(() => {
  printed = [];
  printJobs.listen(job => printed.push(job.id));
});

type Phone = 'android' | 'ios';
const all: PushAppState[] = ['foreground', 'background', 'opened', 'launched'];

// What each meeting with a message does: F raises the flag, P prints, in the order of `all`.
test.each<[phone: Phone, why: string, message: PushPayload, does: string[]]>([
  ['android', 'an order that waits for the shop', message(order(0)), ['F', 'F', 'F', 'F']],
  ['android', 'an order that is accepted by itself', message(order(1)), ['FP', 'P', 'F', 'F']],
  ['android', 'the same, told by a text', message(order('1')), ['FP', 'P', 'F', 'F']],
  ['android', 'an order that cannot be read', message('{'), ['F', '', 'F', 'F']],
  ['android', 'an order without shops', message('{"id": 7, "vendors": []}'), ['F', '', 'F', 'F']],
  ['android', 'any other message', message(order(1), 'default'), ['', '', '', '']],
  ['android', 'a message that shows nothing', {data: {data: order(1)}}, ['', '', '', '']],
  ['ios', 'an order that waits for the shop', message(order(0)), ['F', '', 'F', 'F']],
  ['ios', 'an order that is accepted by itself', message(order(1)), ['F', '', 'F', 'F']],
  ['ios', 'any other message', message(order(1), 'default'), ['', '', '', '']],
])('%s: %s', (phone, _, push, does) => {
  device.platform = phone;
  const done = all.map(meeting => {
    printed = [];
    AppStore.dispatch({type: 'IS_VENDOR_NOTIFICATIONS', payload: false});
    onVendorOrder(push, meeting);
    const {isVendorNotification} = AppStore.getState().pendingNotifications;
    return (isVendorNotification ? 'F' : '') + (printed.length ? 'P' : '');
  });
  expect(done).toEqual(does);
});

/*
 * Fulfils the `Printer` type without a printer: the asynchronous calls reject, and the synchronous
 * ones do nothing.
 */
import type {Printer} from './types';

/**
 * Creates the rejection on each call, because one promise rejected at load time would be reported
 * as unhandled.
 */
const unavailable = () => Promise.reject(new Error('Printing is not available on this platform.'));
const doNothing = () => undefined;

/** iOS gives apps no access to these printers. Android uses `index.android.ts`. */
export const printer: Printer = {
  isAvailable: false,
  requestPermission: unavailable,
  hasBluetooth: unavailable,
  isBluetoothEnabled: unavailable,
  enableBluetooth: unavailable,
  getPairedDevices: unavailable,
  scan: unavailable,
  stopScan: unavailable,
  connect: unavailable,
  disconnect: unavailable,
  isConnected: unavailable,
  unpair: unavailable,
  // Callers still get a function to unsubscribe with.
  onConnectionLost: () => doNothing,
  write: unavailable,
  startKeepAlive: doNothing,
  stopKeepAlive: doNothing,
  loadPixels: unavailable,
};

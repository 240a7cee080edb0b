import {getItem, getText, removeItem, setText} from '@/store/storage';
import {connectBTFunc, releasePrinter, toDevice} from './printerLink';

/**
 * Call before restarting the app: the next launch reads these two keys to reconnect the same printer. A restart keeps
 * the process, so a connection left open would keep the printer busy, out of the new JavaScript's reach.
 */
export async function savePrinterForRestart() {
  const printer = getText('BleDevice');
  if (!printer) return;
  setText('autoConnectEnabled', 'true');
  setText('BleDevice2', printer);
  await releasePrinter();
}

/** Call at launch if `autoConnectEnabled` is stored. */
export async function reattachPrinter() {
  const device = toDevice(getItem('BleDevice2'));
  removeItem('autoConnectEnabled');
  removeItem('BleDevice2');
  if (device) await connectBTFunc(device);
}

import {getText, setText} from '@/store/storage';

/** Call before restarting the app: the next launch reads these two keys to reconnect the same printer. */
export async function savePrinterForRestart() {
  const printer = getText('BleDevice');
  if (!printer) return;
  setText('autoConnectEnabled', 'true');
  setText('BleDevice2', printer);
}

import {getText, setText} from '@/store/storage';

/** Before the app starts anew: the start looks for these two and connects the same printer again. */
export async function keepPrinter() {
  const printer = getText('BleDevice');
  if (!printer) return;
  setText('autoConnectEnabled', 'true');
  setText('BleDevice2', printer);
}

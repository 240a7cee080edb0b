import {printer} from '@/platform/printer';
import {openRoute} from '@/routing/navigate';

/** Opens the printer screen once Bluetooth is on. If the user declines a prompt, nothing happens. */
export async function openAttachPrinter() {
  try {
    if (!(await printer.isBluetoothEnabled())) await printer.enableBluetooth();
  } catch {
    return;
  }
  openRoute('AttachPrinter');
}

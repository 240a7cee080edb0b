import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {printer} from '@/platform/printer';
import {openRoute} from '@/routing/navigate';
import {showConfirm} from '@/utils/feedback/dialogs';

/** Opens the printer screen once Bluetooth is on. If the user declines a prompt, nothing happens. */
export async function openAttachPrinter() {
  try {
    const permission = await printer.requestPermission();
    // The system shows no prompt for a blocked permission, so the press would seem to do nothing.
    if (permission === 'blocked') return await offerSettings();
    // Every call below would ask again, and Android blocks the permission after the second refusal.
    if (permission !== 'granted') return;
    if (!(await printer.isBluetoothEnabled())) await printer.enableBluetooth();
  } catch {
    return;
  }
  openRoute('AttachPrinter');
}

async function offerSettings() {
  const buttons = {no: Strings.CANCEL, yes: Strings.SETTINGS};
  if (await showConfirm('', Strings.BLUETOOTH_SCAN_FAILED, buttons)) links.openSettings();
}

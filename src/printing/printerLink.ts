import {Strings} from '@/languages/strings';
import {printer} from '@/platform/printer';
import type {BluetoothDevice} from '@/platform/printer/types';
import {getItem, removeItem, setItem} from '@/store/storage';
import {showAlert} from '@/utils/feedback/dialogs';

/** The stored form of the attached printer. */
type SavedPrinter = {boundAddress: string; name: string};

/** A saved printer is not necessarily connected: the connection ends with the app's process. */
let connection: {device: BluetoothDevice; unsubscribe: () => void} | undefined;
let lastOperation: Promise<unknown> = Promise.resolve();
const listeners = new Set<() => void>();

export function toDevice(stored: unknown): BluetoothDevice | undefined {
  const {boundAddress, name = ''} = (stored ?? {}) as Partial<SavedPrinter>;
  return boundAddress ? {address: boundAddress, name} : undefined;
}

const getSavedPrinter = () => toDevice(getItem('BleDevice'));

export const getConnectedPrinter = () => connection?.device;
export const hasSavedPrinter = () => printer.isAvailable && getSavedPrinter() !== undefined;

/**
 * Whether the user expects receipts, even if none can be printed right now. `printerLost` is stored from an unintended
 * loss of the printer until the next connection or a deliberate disconnect.
 */
export const usesPrinter = () => getItem('printerLost') === true || hasSavedPrinter();

export function subscribeToPrinter(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const notify = () => listeners.forEach(listener => listener());

/** The screen and the print queue can both connect. One at a time, so that neither undoes the other's result. */
function serially<Result>(operation: () => Promise<Result>): Promise<Result> {
  const result = lastOperation.then(operation);
  lastOperation = result.catch(() => undefined);
  return result;
}

function clearConnection() {
  connection?.unsubscribe();
  connection = undefined;
  printer.stopKeepAlive();
}

function forget(reason: 'lost' | 'disconnected') {
  if (reason === 'lost' && usesPrinter()) setItem('printerLost', true);
  else removeItem('printerLost');
  clearConnection();
  removeItem('BleDevice');
  notify();
}

/** Resolves with false, and forgets the saved printer, if the device cannot be reached. */
async function tryToConnect({address, name}: BluetoothDevice): Promise<boolean> {
  try {
    await printer.connect(address);
  } catch {
    forget('lost');
    return false;
  }
  connection?.unsubscribe();
  const device = {address, name: name || 'UNKNOWN'};
  connection = {device, unsubscribe: printer.onConnectionLost(address, () => forget('lost'))};
  removeItem('printerLost');
  setItem('BleDevice', {boundAddress: address, name: device.name} satisfies SavedPrinter);
  printer.startKeepAlive({
    taskName: Strings.PRINTER,
    title: Strings.PRINTER_ATTACHED,
    description: Strings.PRINTER_MSG,
  });
  notify();
  return true;
}

/** Resolves with true if the device is disconnected afterwards, even if it was not connected before. */
const tryToDisconnect = ({address}: BluetoothDevice): Promise<boolean> =>
  printer.disconnect(address).then(
    () => true,
    async () => !(await printer.isConnected(address).catch(() => false)),
  );

export const showPrinterAlert = (message: string) => showAlert('', message, [{text: Strings.OK}]);

/** Connects to the device in place of the saved printer. A failure shows an alert. */
export const connectBTFunc = (device: BluetoothDevice) =>
  serially(async () => {
    const previous = getSavedPrinter();
    // Android reports a disconnection late, which would look like the loss of a new connection to the same device.
    if (previous && previous.address !== device.address && !(await tryToDisconnect(previous)))
      showPrinterAlert(Strings.PRINTER_DISCONNECT_FAILED);
    else if (!(await tryToConnect(device))) showPrinterAlert(Strings.PRINTER_CONNECT_FAILED);
  });

/** Disconnects and forgets the saved printer. A failure shows an alert. */
export const disconnectPrinter = () =>
  serially(async () => {
    const saved = getSavedPrinter();
    if (saved && !(await tryToDisconnect(saved))) showPrinterAlert(Strings.PRINTER_DISCONNECT_FAILED);
    else forget('disconnected');
  });

/** Unpairs a device, and forgets it if it is the saved printer. Rejects if it is still paired afterwards. */
export const unpairDevice = ({address}: BluetoothDevice) =>
  serially(async () => {
    const isSaved = getSavedPrinter()?.address === address;
    await printer.unpair(address);
    if (isSaved) forget('disconnected'); // Android has reported a loss
  });

/** Ends the connection but keeps the printer saved. */
export async function releasePrinter() {
  const device = getConnectedPrinter();
  if (!device) return;
  clearConnection();
  notify();
  await tryToDisconnect(device);
}

/** Returns the printer to print on. Without a live connection, tries the saved printer once. */
export const ensurePrinter = () =>
  serially(async () => {
    const saved = getSavedPrinter();
    if (!saved) return undefined;
    const isLive = connection !== undefined && (await printer.isConnected(saved.address).catch(() => false));
    return isLive || (await tryToConnect(saved)) ? saved : undefined;
  });

/** Call when a write fails: the connection is then unusable, whatever Android reports about it. */
export const dropPrinter = (device: BluetoothDevice) =>
  serially(async () => {
    if (getConnectedPrinter()?.address !== device.address) return;
    forget('lost');
    await tryToDisconnect(device);
  });

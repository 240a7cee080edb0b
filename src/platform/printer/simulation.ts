/*
 * Plays a Bluetooth printer in memory. The methods read and change one `state` object, which is
 * returned with them so that callers can inspect or set it. `connect` has to succeed before
 * `write` or `disconnect`, which otherwise throw. Connections and written bytes go to `events`,
 * lost connections to the registered listeners.
 */
import type {BluetoothDevice, Printer} from './types';

export const receiptPrinter: BluetoothDevice = {address: '66:22:B3:4C:10:01', name: 'Receipt printer'};
const headphones: BluetoothDevice = {address: '38:18:4C:07:A2:5E', name: 'Headphones'};
const namelessDevice: BluetoothDevice = {address: 'F4:0E:11:9B:63:D8', name: ''};

/** A printer and two other Bluetooth devices, for the browser and for tests. */
export function createSimulation(events: {onConnect?(): void; onWrite(bytes: Uint8Array): void}) {
  const state = {
    isBluetoothEnabled: true,
    isSwitchedOn: true,
    isConnected: false,
    isKeptAlive: false,
    paired: [headphones],
  };
  const lossListeners = new Set<() => void>();

  // One flag is enough, because `connect` accepts no other address.
  const isConnected = (address: string) => state.isConnected && address === receiptPrinter.address;

  function requireConnection(address: string) {
    if (!isConnected(address)) throw new Error(`${address} is not connected.`);
  }

  // Clears the flag first, so that listeners already see the printer as disconnected. They run
  // from a copy, which lets them subscribe or unsubscribe meanwhile.
  function dropConnection() {
    if (!state.isConnected) return;
    state.isConnected = false;
    [...lossListeners].forEach(listener => listener());
  }

  const bluetooth: Omit<Printer, 'isAvailable' | 'loadPixels'> = {
    requestPermission: async () => 'granted',
    hasBluetooth: async () => true,
    isBluetoothEnabled: async () => state.isBluetoothEnabled,
    enableBluetooth: async () => void (state.isBluetoothEnabled = true),
    getPairedDevices: async () => state.paired,
    async scan(onFound) {
      if (state.isSwitchedOn) onFound(receiptPrinter);
      onFound(namelessDevice);
    },
    stopScan: async () => undefined,
    async connect(address) {
      if (!state.isBluetoothEnabled || !state.isSwitchedOn || address !== receiptPrinter.address)
        throw new Error(`${address} does not respond.`);
      state.isConnected = true;
      // Connecting also pairs. The set keeps a second connection from listing the printer twice.
      state.paired = [...new Set([...state.paired, receiptPrinter])];
      events.onConnect?.();
    },
    async disconnect(address) {
      requireConnection(address);
      // Bypasses `dropConnection`, because a requested disconnection is not a loss and must not
      // notify the listeners.
      state.isConnected = false;
    },
    isConnected: async address => isConnected(address),
    async unpair(address) {
      state.paired = state.paired.filter(device => device.address !== address);
      // Unpairing the connected printer does count as a loss.
      if (isConnected(address)) dropConnection();
    },
    onConnectionLost(_address, listener) {
      // A function registered twice is held once, and either unsubscribe call removes it.
      lossListeners.add(listener);
      return () => void lossListeners.delete(listener);
    },
    async write(address, bytes) {
      requireConnection(address);
      events.onWrite(bytes);
    },
    startKeepAlive: () => void (state.isKeptAlive = true),
    stopKeepAlive: () => void (state.isKeptAlive = false),
  };

  // Switching off loses the connection; switching on again doesn't restore it, so `connect` must
  // be called anew.
  function setPower(isOn: boolean) {
    state.isSwitchedOn = isOn;
    if (!isOn) dropConnection();
  }

  return {bluetooth, state, setPower};
}

import type {Permission} from '@/platform/permissions/types';

/** `name` is empty if the device has none. */
export type BluetoothDevice = {address: string; name: string};

/** RGBA, row by row. */
export type Pixels = {width: number; height: number; data: Uint8Array | Uint8ClampedArray};

export type KeepAliveNotification = {taskName: string; title: string; description: string};

/** A Bluetooth receipt printer. The errors it rejects with are not written for users. */
export type Printer = {
  /** False where the app cannot print at all. Check it before calling anything else. */
  isAvailable: boolean;
  /** Resolves to `blocked` if the system no longer prompts for the Bluetooth permission. */
  requestPermission(): Promise<Permission>;
  hasBluetooth(): Promise<boolean>;
  /** Asks for the Bluetooth permission if necessary, and rejects if it is denied. */
  isBluetoothEnabled(): Promise<boolean>;
  /** Shows the system's prompt. Rejects if the user declines. */
  enableBluetooth(): Promise<void>;
  getPairedDevices(): Promise<BluetoothDevice[]>;
  /** Reports nearby devices, possibly more than once. Resolves when the scan ends or is stopped. */
  scan(onFound: (device: BluetoothDevice) => void): Promise<void>;
  stopScan(): Promise<void>;
  /** Stops a running scan first. */
  connect(address: string): Promise<void>;
  disconnect(address: string): Promise<void>;
  isConnected(address: string): Promise<boolean>;
  unpair(address: string): Promise<void>;
  /** Returns an unsubscribe function. */
  onConnectionLost(address: string, listener: () => void): () => void;
  write(address: string, bytes: Uint8Array): Promise<void>;
  /** Keeps the app running in the background, with an ongoing notification. Never fails. */
  startKeepAlive(notification: KeepAliveNotification): void;
  stopKeepAlive(): void;
  /** Downloads an image and scales it to `width` pixels. */
  loadPixels(url: string, width: number): Promise<Pixels>;
};

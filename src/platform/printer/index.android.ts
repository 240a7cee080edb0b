import {File, Paths} from 'expo-file-system';
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {DeviceEventEmitter, PermissionsAndroid, Platform} from 'react-native';
import Bluetooth from 'react-native-bluetooth-classic';
import UPNG from 'upng-js';
import type {Permission} from '@/platform/permissions/types';
import {withTimeLimit} from '@/utils/withTimeout';
import {startKeepAlive, stopKeepAlive} from './keepAlive.android';
import type {BluetoothDevice, Pixels, Printer} from './types';

/** Android scans for about 12 seconds, but the library never reports the end if the app is paused meanwhile. */
const SCAN_TIMEOUT_MS = 20_000;
const UNPAIR_TIMEOUT_MS = 5000;
const ANDROID_12 = 31;

async function requestPermission(): Promise<Permission> {
  const {BLUETOOTH_CONNECT, BLUETOOTH_SCAN, ACCESS_FINE_LOCATION} = PermissionsAndroid.PERMISSIONS;
  const needed =
    Number(Platform.Version) >= ANDROID_12 ? [BLUETOOTH_CONNECT, BLUETOOTH_SCAN] : [ACCESS_FINE_LOCATION];
  // Checking also works in the background; requesting does not.
  const granted = await Promise.all(needed.map(permission => PermissionsAndroid.check(permission)));
  if (granted.every(Boolean)) return 'granted';
  const results = Object.values(await PermissionsAndroid.requestMultiple(needed));
  if (results.includes(PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN)) return 'blocked';
  return results.includes(PermissionsAndroid.RESULTS.DENIED) ? 'denied' : 'granted';
}

/** Call before every use of the library, which crashes the app if a permission is missing. */
async function ensurePermissions() {
  if ((await requestPermission()) !== 'granted') throw new Error('The Bluetooth permission was denied.');
}

const withPermissions =
  <Args extends unknown[], Result>(call: (...args: Args) => Promise<Result>) =>
  async (...args: Args) => {
    await ensurePermissions();
    return call(...args);
  };

/** The library uses the address as the name of a nameless device. */
const toDevice = ({address, name}: BluetoothDevice): BluetoothDevice => ({
  address,
  name: name === address ? '' : name,
});

/** Resolves when the running scan has ended. */
let runningScan: Promise<unknown> | undefined;

async function stopScan() {
  if (!runningScan) return;
  await Bluetooth.cancelDiscovery().catch(() => undefined);
  await withTimeLimit(1000, Promise.resolve(runningScan)).catch(() => undefined);
}

async function scan(onFound: (device: BluetoothDevice) => void) {
  await stopScan(); // the library refuses a second scan
  const subscription = Bluetooth.onDeviceDiscovered(({device}) => onFound(toDevice(device)));
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<BluetoothDevice[]>(resolve => {
    timer = setTimeout(() => {
      Bluetooth.cancelDiscovery().catch(() => undefined);
      resolve([]);
    }, SCAN_TIMEOUT_MS);
  });
  const devices = Promise.race([Bluetooth.startDiscovery(), timeout]);
  const ended = devices.catch(() => undefined);
  runningScan = ended;
  try {
    (await devices).forEach(device => onFound(toDevice(device)));
  } finally {
    if (runningScan === ended) runningScan = undefined;
    clearTimeout(timer);
    subscription.remove();
  }
}

async function enableBluetooth() {
  // Without an adapter Android has no prompt to show, and the library doesn't catch the exception.
  if (!(await Bluetooth.isBluetoothAvailable())) throw new Error('The device has no Bluetooth.');
  await Bluetooth.requestBluetoothEnabled();
}

async function unpair(address: string) {
  // The library's result depends on a broadcast that may not arrive, so ask Android afterwards.
  await withTimeLimit(UNPAIR_TIMEOUT_MS, Bluetooth.unpairDevice(address)).catch(() => undefined);
  if ((await Bluetooth.getBondedDevices()).some(device => device.address === address))
    throw new Error('The device is still paired.');
}

function onConnectionLost(address: string, listener: () => void) {
  const subscriptions = [
    // Fires for every device, and only in the foreground.
    Bluetooth.onDeviceDisconnected(({device}) => {
      if (device.address === address) listener();
    }),
    // Fires when the socket closes, also in the background.
    DeviceEventEmitter.addListener(`DEVICE_DISCONNECTED@${address}`, listener),
  ];
  return () => subscriptions.forEach(subscription => subscription.remove());
}

const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));

async function loadPixels(url: string, width: number): Promise<Pixels> {
  const download = new File(Paths.cache, `receipt-logo-${Date.now()}`);
  let png: File | undefined;
  try {
    await File.downloadFileAsync(url, download);
    const image = await ImageManipulator.manipulate(download.uri).resize({width}).renderAsync();
    png = new File((await image.saveAsync({format: SaveFormat.PNG})).uri);
    const decoded = UPNG.decode(await png.arrayBuffer());
    return {width: decoded.width, height: decoded.height, data: new Uint8Array(UPNG.toRGBA8(decoded)[0]!)};
  } finally {
    for (const file of [download, png]) if (file?.exists) file.delete();
  }
}

export const printer: Printer = {
  isAvailable: true,
  requestPermission,
  hasBluetooth: () => Bluetooth.isBluetoothAvailable(),
  isBluetoothEnabled: withPermissions(() => Bluetooth.isBluetoothEnabled()),
  enableBluetooth: withPermissions(enableBluetooth),
  getPairedDevices: withPermissions(async () => (await Bluetooth.getBondedDevices()).map(toDevice)),
  scan: withPermissions(scan),
  stopScan,
  connect: withPermissions(async address => {
    await stopScan();
    await Bluetooth.connectToDevice(address);
  }),
  disconnect: withPermissions(async address => void (await Bluetooth.disconnectFromDevice(address))),
  // The library rejects while Bluetooth is off.
  isConnected: withPermissions(address => Bluetooth.isDeviceConnected(address).catch(() => false)),
  unpair: withPermissions(unpair),
  onConnectionLost,
  write: withPermissions(async (address, bytes) => {
    await Bluetooth.writeToDevice(address, toBase64(bytes), 'base64');
  }),
  startKeepAlive,
  stopKeepAlive,
  loadPixels,
};

import {useEffect, useEffectEvent, useRef, useState, useSyncExternalStore} from 'react';
import {Strings} from '@/languages/strings';
import {useBusy} from '@/models/requests/useBusy';
import {printer} from '@/platform/printer';
import type {BluetoothDevice} from '@/platform/printer/types';
import {
  connectBTFunc,
  disconnectPrinter,
  ensurePrinter,
  getConnectedPrinter,
  showPrinterAlert,
  subscribeToPrinter,
  unpairDevice,
} from '@/printing/printerLink';
import {showToast} from '@/utils/feedback/messages';

/** Adds a device once. Android often learns a device's name only after it has reported the address. */
function withDevice(devices: BluetoothDevice[], device: BluetoothDevice) {
  if (!device.address) return devices;
  if (!devices.some(({address}) => address === device.address)) return [...devices, device];
  return devices.map(known => (known.address === device.address && !known.name ? device : known));
}

export function usePrinterConnection() {
  const connected = useSyncExternalStore(subscribeToPrinter, getConnectedPrinter);
  const {busy, run} = useBusy();
  const [paired, setPaired] = useState<BluetoothDevice[]>([]);
  const [found, setFound] = useState<BluetoothDevice[]>([]);
  const [unpairing, setUnpairing] = useState<BluetoothDevice>();
  const isOpen = useRef(true);

  /** `isRequested` is true for a press on the scan button, which offers to switch Bluetooth on. */
  async function findDevices(isRequested: boolean) {
    if (!(await printer.hasBluetooth())) return showToast('Device Not Support Bluetooth !');
    if (!(await printer.isBluetoothEnabled())) {
      if (!isRequested) return;
      await printer.enableBluetooth();
    }
    setPaired((await printer.getPairedDevices()).reduce(withDevice, []));
    await ensurePrinter(); // after a launch, the saved printer is not connected yet
    if (isOpen.current) await printer.scan(device => setFound(devices => withDevice(devices, device)));
  }

  const scan = (isRequested = false) =>
    findDevices(isRequested).catch(() => showPrinterAlert(Strings.BLUETOOTH_SCAN_FAILED));

  const scanOnOpen = useEffectEvent(() => void run(scan));
  useEffect(() => {
    isOpen.current = true;
    scanOnOpen();
    return () => {
      isOpen.current = false;
      printer.stopScan().catch(() => undefined); // a scan slows printing down
    };
  }, []);

  return {
    connectedName: connected?.name,
    canDisconnect: connected !== undefined && !busy,
    isBusy: busy,
    paired,
    found,
    /** The device that the unpair dialog is about. */
    unpairing,
    setUnpairing,
    scan: () => void run(() => scan(true)),
    connect: (device: BluetoothDevice) => void run(() => connectBTFunc(device).then(() => scan())),
    disconnect: () => void run(disconnectPrinter),
    unpair: (device: BluetoothDevice) =>
      void unpairDevice(device).then(
        () => {
          setPaired(devices => devices.filter(({address}) => address !== device.address));
          setUnpairing(undefined);
        },
        () => undefined, // the dialog stays open
      ),
  };
}

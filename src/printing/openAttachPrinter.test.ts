import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {printer} from '@/platform/printer';
import {alerts} from '@/utils/feedback/dialogs';
import {openAttachPrinter} from './openAttachPrinter';

afterEach(() => jest.restoreAllMocks());

test('a declined permission is not asked for again', async () => {
  jest.spyOn(printer, 'requestPermission').mockResolvedValue('denied');
  const isBluetoothEnabled = jest.spyOn(printer, 'isBluetoothEnabled');
  await openAttachPrinter();
  expect(isBluetoothEnabled).not.toHaveBeenCalled();
});

test('offers the device settings if Bluetooth was refused for good', async () => {
  jest.spyOn(printer, 'requestPermission').mockResolvedValue('blocked');
  const openSettings = jest.spyOn(links, 'openSettings').mockImplementation(() => {});
  alerts.listen(({buttons}) => buttons.find(({text}) => text === Strings.SETTINGS)?.onPress?.());
  await openAttachPrinter();
  expect(openSettings).toHaveBeenCalled();
});

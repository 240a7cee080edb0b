import {act, fireEvent, screen, within} from '@testing-library/react-native';
import {openScreen} from '@test/openScreen';
import {simulation} from '@test/platform/printer';
import {startAsStoreOwner} from '@test/storeOwner';
import {Strings} from '@/languages/strings';
import {receiptPrinter} from '@/platform/printer/simulation';
import {connectBTFunc, disconnectPrinter, releasePrinter, usesPrinter} from '@/printing/printerLink';
import {PrinterConnection} from './PrinterConnection';

const open = () => openScreen({AttachPrinter: () => PrinterConnection}, 'AttachPrinter', undefined);

beforeEach(async () => {
  await startAsStoreOwner();
  simulation.setPower(true);
  await connectBTFunc(receiptPrinter);
});
afterEach(disconnectPrinter);

test.each([
  ['on', 'Connected:Receipt printer', true],
  ['off', 'Connected: No Devices', false],
])('after a launch with the printer switched %s, the screen says "%s"', async (_, status, isOn) => {
  await releasePrinter();
  simulation.setPower(isOn);
  await open();
  await screen.findByRole('button', {name: Strings.SCAN});
  expect(screen.getByText(status)).toBeOnTheScreen();
  expect(simulation.state.isConnected).toBe(isOn);
});

test('an owner who unpairs the printer expects no more receipts', async () => {
  await open();
  fireEvent.press(await screen.findByRole('button', {name: `${Strings.UNPAIR} Receipt printer`}));
  const dialog = within(await screen.findByLabelText(Strings.UNPAIR_DEVICE_WARNING));
  await act(async () => void fireEvent.press(dialog.getByRole('button', {name: Strings.UNPAIR})));
  expect(screen.getByText('Connected: No Devices')).toBeOnTheScreen();
  expect(usesPrinter()).toBe(false);
});

import {render, waitFor} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {simulation} from '@test/platform/printer';
import {receiptPrinter} from '@/platform/printer/simulation';
import {connectBTFunc} from '@/printing/printerLink';
import {getText} from '@/store/storage';
import {AppStore} from '@/store/store';
import {alerts} from '@/utils/feedback/dialogs';
import {UpdateProgressModal} from './UpdateProgressModal';

const mockInstall = jest.fn();
jest.mock('@/platform/updates', () => ({
  updates: {isAvailable: async () => true, download: async () => undefined, install: () => mockInstall()},
}));

test('releases the printer before an update restarts the app, and has it reconnected afterwards', async () => {
  await connectBTFunc(receiptPrinter);
  mockInstall.mockImplementation(() => [simulation.state.isConnected, getText('autoConnectEnabled')]);
  alerts.listen(({buttons}) => buttons.at(-1)?.onPress?.());
  render(
    <Provider store={AppStore}>
      <UpdateProgressModal />
    </Provider>,
  );
  await waitFor(() => expect(mockInstall).toHaveReturnedWith([false, 'true']));
});

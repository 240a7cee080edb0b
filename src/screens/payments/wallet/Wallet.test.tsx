/*
 * Checks on a signed-in sandbox session that the wallet's balance and history ignore the user's
 * currency selection.
 */
import {screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {AppStore} from '@/store/store';
import {openScreen} from '@test/openScreen';
import {startSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {Wallet} from './Wallet';

test('shows amounts in the tenant’s own currency, whichever one the user has selected', async () => {
  startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  // Runs after initApp because the currency list is read from the store, and selects its second
  // entry.
  Actions.updateCurrency(AppStore.getState().initBoot.currencies.all_currencies![1]!);
  await openScreen({wallet: () => Wallet}, 'wallet', undefined);
  expect(await screen.findByText('€ 7.50')).toBeOnTheScreen();
  expect(screen.getAllByText('+€20.00').length).toBeGreaterThan(0);
  // The query variant returns null instead of throwing, so absence can be asserted.
  expect(screen.queryByText(/\$/)).toBeNull();
});

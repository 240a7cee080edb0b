import {fireEvent, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {openScreen} from '@test/openScreen';
import {startSandbox} from '@test/sandbox';
import {SearchProductVendorItem} from './SearchProductVendorItem';

test('repeats a failed search, and tells a failure from a search without results', async () => {
  const sandbox = startSandbox();
  await Actions.initApp();
  await openScreen(
    {SearchProductVendorItem: () => SearchProductVendorItem},
    'SearchProductVendorItem',
    undefined,
  );
  const input = screen.getByPlaceholderText(Strings.SEARCH_PRODUCT_VENDOR_ITEM);

  sandbox.network.rules.push({path: '/search', kind: 'serverError', times: 1});
  fireEvent.changeText(input, 'forno');
  fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
  await screen.findByText('Forno Pepe');

  fireEvent.changeText(input, 'nothing like this');
  await screen.findByText(Strings.NO_DATA_FOUND);
});

/*
 * Opens the vendor screen on sandboxed data with only an id and a name in its route.
 */
import {screen} from '@testing-library/react-native';
import {openScreen} from '@test/openScreen';
import {startSandbox} from '@test/sandbox';
import {Actions} from '@/actions/actions';
import {VendorDetail} from './VendorDetail';

test("without a vendor record, the route's id and name stand in for it", async () => {
  startSandbox();
  await Actions.initApp();
  // Asking for the same vendor id directly gives a category name to look for on the screen.
  const [category] = (await Actions.getVendorDetail({vendor_id: 17})).data!;
  await openScreen({VendorDetail: () => VendorDetail}, 'VendorDetail', {data: {id: 17, name: 'Grocer'}});
  await screen.findByText(category!.name!);
  expect(screen.getByText('Grocer')).toBeOnTheScreen();
});

import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {AppStore} from '@/store/store';
import {openScreen} from '@test/openScreen';
import {startSandbox} from '@test/sandbox';
import {Settings} from './Settings';

test('a new currency also changes the cart total that menus show', async () => {
  const {db} = startSandbox();
  await Actions.initApp();
  const {id, sku} = db.catalogue.products.find(each => !each.add_on.length && !each.has_inventory)!
    .variant[0]!;
  await Actions.addProductsToCart({sku, quantity: 2, product_variant_id: id, type: 'delivery'});
  Actions.cartItemQty(await Actions.getCartDetail({type: 'delivery'}));
  const total = () => Number(AppStore.getState().cart.cartItemCount.data!.total_payable_amount);
  const totalInEuros = total();

  await openScreen({settings: () => Settings}, 'settings', undefined);
  fireEvent.press(screen.getByRole('button', {name: /Euro/}));
  fireEvent.press(await screen.findByText('US Dollar'));
  await waitFor(() => expect(total()).toBeGreaterThan(totalInEuros));
});

/*
 * Drives the product list through its rendered screen against a sandbox that stands in for the
 * server. Tests change sandbox.db to set up data, add network rules to make a request fail, and
 * use hold to keep a response back until the screen has reached the state of interest. They then
 * check what is visible, what the database holds and which requests sandbox.calls recorded. The
 * order matters: data is changed before the response that should carry it, and a hold is set
 * before the press that sends the request.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {Animated} from 'react-native';
import {Actions} from '@/actions/actions';
import type {ProductListParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import {addToCart} from '@/models/cart/addToCart';
import {links} from '@/platform/links';
import {goBack, pushRoute} from '@/routing/navigate';
import {openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {ProductList3} from './ProductList3';

let sandbox: TestSandbox;
// The sandbox has to exist before initApp runs, so that whatever the app does on starting already
// meets it. A new one for each test keeps changed data and rules from leaking into the next.
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});
// Makes a test fail on a request the sandbox found invalid, even if the screen looked right.
afterEach(() => expect(sandbox.invalidRequests).toEqual([]));

const open = (data: ProductListParams) =>
  openScreen({productList: () => ProductList3}, 'productList', {data});
const vendorId = (name: string) => sandbox.db.catalogue.vendors.find(vendor => vendor.name === name)!.id;
/**
 * The rule is used up by one matching request, so a retry of the same path succeeds.
 */
const failOnce = (path: string) => sandbox.network.rules.push({path, kind: 'serverError', times: 1});
/**
 * Waits for at least one match and presses the last, which matters when a sheet over the list
 * repeats a button's name.
 */
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press((await screen.findAllByRole(role, {name})).at(-1)!);

/**
 * The search for the button is limited to the row labelled with the title, because other rows have
 * an add button of the same name.
 */
async function pressAdd(vendor: string, title: string) {
  await open({id: vendorId(vendor), vendor: true});
  fireEvent.press(within(await screen.findByLabelText(title)).getByRole('button', {name: Strings.ADD}));
}

test('an empty category lists its first child; a chip loads after a failure and survives a visit elsewhere', async () => {
  await open({id: 218, name: 'Kitchens of the world'});
  await screen.findByText('Margherita');
  expect(screen.getByRole('radio', {name: 'Italian'})).toBeChecked();

  // The first press meets the failure and the second, on the same chip, must load the category
  // again. A chip that ignored presses while selected would leave the error on screen.
  failOnce('/category/242');
  await press('Japanese', 'radio');
  await screen.findByText(Strings.COULD_NOT_LOAD_PAGE);
  await press('Japanese', 'radio');
  await screen.findByText('Shoyu ramen');

  // The record is emptied in place, so the check below covers just the visit and the return:
  // coming back must keep the chosen child without a new request.
  sandbox.calls.length = 0;
  act(() => pushRoute('home'));
  act(() => goBack());
  expect(sandbox.calls).toEqual([]);
  expect(screen.getByRole('radio', {name: 'Japanese'})).toBeChecked();
});

test("a category's rows are refused by their own vendor's opening state", async () => {
  // The route below names only a category, so the refusal has to come from the vendor of the
  // product in the row.
  sandbox.db.catalogue.vendors[0]!.hours = [3, 4];
  await open({id: 241});
  fireEvent.press(
    within(await screen.findByLabelText('Margherita')).getByRole('button', {name: Strings.ADD}),
  );
  expect(await screen.findByText(Strings.VENDOR_NOT_ACCEPTING_ORDERS)).toBeOnTheScreen();
});

test('a category of a vendor with a whole menu is a flat list, and its share link is encoded', async () => {
  const share = jest.spyOn(links, 'share').mockImplementation(() => undefined);
  const {id, slug, menu} = sandbox.db.catalogue.vendors.find(({name}) => name === 'Glanzwerk')!;
  Object.assign(sandbox.db.catalogue.vendors[id - 1]!, {categoriesList: ''});
  // The name contains & and #, which would end the parameter and start a fragment if they went
  // into the link unencoded. Parsing the link's data parameter must give back an equal object.
  const data = {
    id: menu[0]!.id,
    name: 'In & out #1',
    vendor: true,
    vendorData: {id, slug},
    categoryInfo: {slug: menu[0]!.slug},
  };
  await open(data);
  await screen.findByText('Sofa cleaning');
  // Absence is checked only after a product has appeared; before that, an empty screen would pass
  // as well.
  expect(screen.queryByText('Lawn mowing')).toBeNull();
  expect(screen.queryByText(Strings.BROWSE_MENU)).toBeNull();
  await press(Strings.SHARE_LIST);
  expect(JSON.parse(new URL(share.mock.calls[0]![0]).searchParams.get('data')!)).toEqual(data);
});

test('a failed share shows its message', async () => {
  // The mock reports the error at once through the callback that the share button passes, so the
  // message on screen proves that callback is connected.
  jest
    .spyOn(links, 'share')
    .mockImplementation((_, onError) => onError?.(new Error('No app can share this')));
  Object.assign(sandbox.db.catalogue.vendors[0]!, {categoriesList: ''});
  await open({id: 1, vendor: true});
  await press(Strings.SHARE_LIST);
  expect(await screen.findByText('No app can share this')).toBeOnTheScreen();
});

test('a sheet whose product fails to load closes', async () => {
  // While the response is held, the heading shows that the sheet opened before its product
  // arrived. Without the hold, the sheet could close before the heading was ever seen.
  const hold = sandbox.hold('/product/');
  failOnce('/product/');
  await pressAdd('Besenkammer', 'Hand brush');
  await screen.findByRole('heading', {name: 'Hand brush'});
  hold.release();
  await waitFor(() => expect(screen.queryByRole('heading', {name: 'Hand brush'})).toBeNull());
});

test('the sheet adds nothing below an add-on minimum', async () => {
  await pressAdd('Besenkammer', 'Hand brush');
  // This first press must only bring up the minimum. After an add-on is chosen the second press
  // goes through, and the single recorded request proves the first one sent nothing.
  await press(/^Add item/);
  await screen.findByText('Min 1 required');
  await press(/Horsehair/, 'checkbox');
  await press(/^Add item.*15\.00/);
  await screen.findByText(Strings.PRODUCT_ADDED_SUCCESS);
  expect(sandbox.calls.filter(call => call === 'POST /cart/add')).toHaveLength(1);
});

/**
 * Returns the database's own object, not a copy, so that assigning to it changes what the sandbox
 * holds.
 */
const stored = (title: string) => sandbox.db.catalogue.products.find(product => product.title === title)!;

test('the sheet offers no add button for a stock that has become negative', async () => {
  const hold = sandbox.hold('/product/');
  await pressAdd('Besenkammer', 'Hand brush');
  // Changed after the row's button was pressed and before the product response is released, which
  // imitates stock running out between the list and the sheet.
  stored('Hand brush').has_inventory = 1;
  stored('Hand brush').variant[0]!.quantity = -2;
  hold.release();
  // The add-on shows that the product has loaded, so the missing button below is a result of the
  // stock and not of waiting.
  await screen.findByRole('checkbox', {name: /Horsehair/});
  expect(screen.queryByRole('button', {name: /^Add item/})).toBeNull();
});

test('a row shows a product that was still being added elsewhere when the user returned', async () => {
  await open({id: vendorId('Besenkammer'), vendor: true});
  await screen.findByLabelText('Apron');
  act(() => pushRoute('home'));
  const hold = sandbox.hold('/cart/add');
  const {sku, variant} = stored('Apron');
  const added = addToCart({sku, quantity: 1, product_variant_id: variant[0]!.id}, () => undefined);
  // The request must have reached the sandbox before the user returns, and its response must come
  // afterwards. Only this order covers a row that becomes visible in the middle of an addition.
  await hold.received;
  await act(async () => goBack());
  hold.release();
  await act(() => added);
  await within(screen.getByLabelText('Apron')).findByText('1');
});

test.each([
  ['sheet', 'Besenkammer', 'Hand brush', 3],
  ['service modal', 'Glanzwerk', 'Sofa cleaning', 2],
])('the %s shows an add-on without a title', async (_, vendor, title, count) => {
  // The expected number of checkboxes includes the untitled add-on, so the test fails if that one
  // is dropped.
  Object.assign(stored(title).add_on[0]!.setoptions[0]!, {title: null});
  await pressAdd(vendor, title);
  expect(await screen.findAllByRole('checkbox')).toHaveLength(count);
});

test('the only option of a variant set can be selected in the sheet', async () => {
  // Removing the first option leaves the set with one, which must still respond to a press for the
  // variant's price of 28.00 to appear.
  stored('Apron').variant_set[0]!.options.shift();
  await pressAdd('Besenkammer', 'Apron');
  await press('L');
  await press('Blue');
  expect(await screen.findByRole('button', {name: /^Add item.*28\.00/})).toBeOnTheScreen();
});

test('a service without options is added once; a changed day is sent, and a failure restores the time', async () => {
  await pressAdd('Glanzwerk', 'Lawn mowing');
  const days = await screen.findAllByRole('radio', {name: /\d$/});
  // Opening the modal already adds the service, so the cart line exists by the time the days are
  // shown. The variable refers to the live line, and later assertions see its changes.
  const line = sandbox.db.sales.carts[0]!.lines[0]!;
  await press(Strings.ADD_ITEM);
  await screen.findByText(Strings.SELECTTIME); // stays open until the start is complete
  fireEvent.press(days[1]!);
  await press('9:30-10:00', 'radio');
  await waitFor(() => expect(line.scheduledAt).toMatch(/ 09:30$/));
  const first = line.scheduledAt;
  // Another day is pressed without choosing a time again, so a changed start proves that the day
  // alone was sent.
  fireEvent.press(days[2]!);
  await waitFor(() => expect(line.scheduledAt).not.toBe(first));

  // The time pressed next is refused by the server, so the selection must return to 9:30 and the
  // stored line must keep both its time and its quantity of 1.
  failOnce('/cart/product-schedule');
  await press('11:00-11:30', 'radio');
  await waitFor(() => expect(screen.getByRole('radio', {name: '9:30-10:00'})).toBeChecked());
  expect(line).toMatchObject({quantity: 1, scheduledAt: expect.stringMatching(/ 09:30$/)});
});

test('a service whose modal is closed while it is being added is added once', async () => {
  const hold = sandbox.hold('/cart/add');
  await pressAdd('Glanzwerk', 'Lawn mowing');
  // The modal is closed only once the addition is under way. Pressing the row's button again must
  // then join the pending addition: the row shows 1 and one request is recorded.
  await hold.received;
  await press(Strings.BACK);
  const row = within(screen.getAllByLabelText('Lawn mowing')[0]!);
  fireEvent.press(row.getByRole('button', {name: Strings.ADD}));
  hold.release();
  await row.findByText('1');
  expect(screen.queryByRole('heading', {name: 'Lawn mowing'})).toBeNull();
  expect(sandbox.calls.filter(call => call === 'POST /cart/add')).toHaveLength(1);
});

test('the service just added is offered a time above those already booked', async () => {
  await pressAdd('Glanzwerk', 'Lawn mowing');
  fireEvent.press((await screen.findAllByRole('radio', {name: /\d$/}))[1]!);
  await press('9:30-10:00', 'radio');
  await press(Strings.ADD_ITEM);
  fireEvent.press(within(screen.getByLabelText('Carpet cleaning')).getByRole('button', {name: Strings.ADD}));
  await press(Strings.SERVICE_CONTINUE);
  await screen.findByRole('heading', {name: 'Lawn mowing'});
  // Headings come in screen order, so the comparison checks that Carpet cleaning, added last,
  // stands above Lawn mowing, which already has its time.
  const headings = screen.getAllByRole('heading', {name: /cleaning|mowing/});
  expect(headings.slice(1).map(heading => heading.props.children)).toEqual([
    'Carpet cleaning',
    'Lawn mowing',
  ]);
});

test('a service that loads while its modal slides out is not added', async () => {
  const hold = sandbox.hold('/product/');
  await pressAdd('Glanzwerk', 'Lawn mowing');
  await screen.findByRole('heading', {name: 'Lawn mowing'});
  // The exit animation never ends, so the modal is still mounted when the product arrives.
  const timing = jest.spyOn(Animated, 'timing').mockReturnValue({start() {}, stop() {}, reset() {}});
  await press(Strings.BACK);
  hold.release();
  // Finding the button proves that the product did arrive in the closing modal, so the missing
  // cart request is meaningful. Hidden elements are included because a closing modal may be hidden
  // from accessibility queries. The mock is removed even if the search fails, or later tests would
  // have no animations.
  await screen
    .findByText(Strings.SERVICE_CONTINUE, {includeHiddenElements: true})
    .finally(() => timing.mockRestore());
  expect(sandbox.calls).not.toContain('POST /cart/add');
});

/*
 * Tests the account pages against a sandbox back end: contact messages, driver and vendor
 * applications, and the web page screen's check of its URL. Before each test a new sandbox starts
 * and the app is initialised; spies are set inside the tests and restored afterwards. The form
 * tests type and press by label as a user would, while the storage test calls the action directly
 * and reads the sandbox's records.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {toFormData} from '@/api/multipart';
import {Strings} from '@/languages/strings';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {accountScreens} from '../screens';

/**
 * Keys are the route names that the tests open, with the loaders that the app itself exports.
 */
const screens = {
  contactus: accountScreens.ContactUs,
  weblinks: accountScreens.WebLinks,
  webViewScreen: accountScreens.WebviewScreen,
};

let sandbox: TestSandbox;
// The sandbox starts before `initApp`, so that the app is set up with it already in place.
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});
// Puts back the spied methods, `Date.now` included, so that no mocked action or clock leaks into
// the next test.
afterEach(() => jest.restoreAllMocks());

const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test.each([
  {who: 'a guest', ownCode: undefined, callingCode: '41'},
  {who: 'a customer from abroad', ownCode: 49, callingCode: '49'},
])(
  '$who sends a message with calling code $callingCode, again after a failure',
  async ({ownCode, callingCode}) => {
    const person = {name: 'Ada Baker', email: 'ada@example.com'};
    // The profile of the signed-in customer supplies what the guest has to type further down.
    if (ownCode) {
      await signInAs('mia@example.com');
      Actions.updateProfile({
        ...selectUser(AppStore.getState())!,
        ...person,
        phone_number: 7955501,
        dial_code: ownCode,
      });
    }
    const contactUs = jest.spyOn(Actions, 'contactUs');
    await openScreen(screens, 'contactus', undefined);
    // The spaces must be gone from the number that is sent: for the guest, code 41 and '79 555 01'
    // become '+417955501'.
    if (!ownCode) {
      type(Strings.YOUR_NAME, person.name);
      type(Strings.YOUR_EMAIL, person.email);
      type(Strings.YOUR_PHONE_NUMBER, '79 555 01');
    }
    // 'Hello' fails the form's validation, so this press must not reach `contactUs`. 'Hello there'
    // passes.
    type(Strings.MESSSAGE_FOR_US, 'Hello');
    press(Strings.SUBMIT);
    expect(contactUs).not.toHaveBeenCalled();

    type(Strings.MESSSAGE_FOR_US, 'Hello there');
    // The rule applies once: the first valid send fails with a network error, and the second press
    // sends the same values, which the form has kept.
    sandbox.network.rules.push({path: '/contact-us', kind: 'dropRequest', times: 1});
    press(Strings.SUBMIT);
    await screen.findByText(Strings.NETWORK_ERROR);
    fireEvent.press(await screen.findByRole('button', {name: Strings.SUBMIT}));
    await waitFor(() => expect(currentRouteName()).toBe('home'));
    expect(contactUs).toHaveBeenLastCalledWith({
      ...person,
      phone_number: `+${callingCode}7955501`,
      message: 'Hello there',
      callingCode,
    });
  },
);

test('a driver needs no team or transport type if the page offers none', async () => {
  // Null teams and absent transport types leave nothing to choose, so the test sets neither field.
  jest
    .spyOn(Actions, 'getCmsPageDetail')
    .mockResolvedValue({data: {page_detail: {primary: {type_of_form: '2'}}, teams: null}});
  const register = jest.spyOn(Actions, 'driverRegisteration');
  await openScreen(screens, 'weblinks', {id: 5});
  // The same digits pass as a name, a phone number and the vehicle's details.
  for (const key of [
    'YOUR_NAME',
    'YOUR_PHONE_NUMBER',
    'TRANSPORT_DETAILS',
    'UID',
    'LICENCE_PLATE',
    'COLOR',
  ] as const)
    type(Strings[key], '123456');
  press(Strings.TYPE);
  fireEvent.press(await screen.findByText(Strings.EMPLOYEE));
  await screen.findByLabelText(`${Strings.TYPE}: ${Strings.EMPLOYEE}`);
  fireEvent.press(screen.getByRole('button', {name: Strings.SUBMIT}));
  await screen.findByText('Driving licence is required.'); // the sandbox's own page asks for one
  // One call shows that the form's own checks let the application through, and that the refusal
  // came in the response.
  expect(register).toHaveBeenCalledTimes(1);
});

test('a second press of Submit sends no second application', async () => {
  // This promise never settles, so the first application is still running at the second press.
  const register = jest.spyOn(Actions, 'vendorRegisteration').mockReturnValue(new Promise(() => {}));
  await openScreen(screens, 'weblinks', {id: 4});
  const submit = await screen.findByRole('button', {name: Strings.SUBMIT});
  const now = jest.spyOn(Date, 'now');
  // The presses are 1000 ms apart on the mocked clock, which leaves the running request as the
  // reason to ignore the second.
  for (const time of [4e12, 4e12 + 1000]) {
    now.mockReturnValue(time); // past the guard against double taps
    fireEvent.press(submit);
  }
  expect(register).toHaveBeenCalledTimes(1);
});

test('the sandbox keeps an application, and serves its files', async () => {
  const texts = {name: 'Rui', phone_number: 7955502, dialCode: 41, countryData: 'CH', type: 1, team: ''};
  const vehicle = {transport_details: 'Bike', uid: 'U1', licence_plate: 'ZH 1', color: 'Red'};
  await Actions.driverRegisteration(
    toFormData([
      ...Object.entries({...texts, ...vehicle, transport_type: ''}),
      ['driving_licence', {file: new Blob(['scan'], {type: 'image/png'}), filename: 'licence.png'}],
    ]),
  );
  const {fields, files} = sandbox.db.applications[0]!;
  expect(fields).toMatchObject({name: 'Rui', ...vehicle});
  // Reads the file back through the path that the sandbox stored, and compares it with the
  // uploaded bytes.
  const response = await fetch(`http://sandbox/uploads/300/300${files.driving_licence!.image_path}`);
  expect(await response.text()).toBe('scan');
});

test.each([
  ['https://orders.example/terms', true],
  ['file:///data/user.json', false],
  ['javascript:alert("https://")', false],
  [undefined, false],
])('the web page screen loads %s: %s', async (url, isLoaded) => {
  await openScreen(screens, 'webViewScreen', {url});
  // `Number` turns true into one expected element and false into none.
  expect(screen.UNSAFE_queryAllByType('WebPage' as never)).toHaveLength(Number(isLoaded));
});

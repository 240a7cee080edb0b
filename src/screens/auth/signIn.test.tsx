import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {TextInput} from 'react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {SocialSignIn} from '@/platform/signIn';
import {openLandingScreen, takeRoutes} from '@/routing/interruptedScreens';
import {goBack, navigationRef, openRoute} from '@/routing/navigate';
import {selectSignedIn, selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {authScreens} from './screens';

let sandbox: TestSandbox;

beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});

const unverifiedUser = () =>
  sandbox.db.accounts.users.find(({name, tenantCode}) => name === 'Nova Keller' && tenantCode === 'a00001')!;
const openRoutes = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({name}) => name)
    .join();

/** The first design names its inputs by placeholder, the second by a floating label. */
const type = (name: string, text: string) =>
  fireEvent.changeText(screen.queryByPlaceholderText(name) ?? screen.getByLabelText(name), text);
const press = (label: string) => fireEvent.press(screen.getByRole('button', {name: label}));

const screens = {
  outerScreen: authScreens.OuterScreen,
  login: authScreens.Login,
  signUp: authScreens.Signup,
  OtpVerfication: authScreens.OtpVerification,
  forgotPassword: authScreens.forgotPassword,
  verifyAccount: authScreens.VerifyAccount,
  tabRoutes: () => () => null,
};
const secondScreens = {
  ...screens,
  login: authScreens.Login2,
  signUp: authScreens.Signup2,
  forgotPassword: authScreens.ForgotPassword2,
  resetPassword: authScreens.ResetPassword,
};
const designs = [
  {design: 'first', screens, emailInput: Strings.YOUR_EMAIL_PHONE, isContactRequired: false},
  {design: 'second', screens: secondScreens, emailInput: Strings.YOUR_EMAIL, isContactRequired: true},
];

test.each(['password', 'code'])(
  'returns to the cart after signing in by %s from the cart tab',
  async method => {
    const Tabs = createBottomTabNavigator();
    const tabs = () => (
      <Tabs.Navigator>
        <Tabs.Screen name="homestack">{() => null}</Tabs.Screen>
        <Tabs.Screen name="Cart">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
    );
    await openScreen({...screens, tabRoutes: () => tabs}, 'tabRoutes', {screen: 'Cart'} as never);
    act(() => openRoute('login'));
    if (method === 'password') {
      type(Strings.YOUR_EMAIL_PHONE, 'mia@example.com');
      type(Strings.ENTER_PASSWORD, 'secret1');
      press(Strings.LOGIN_ACCOUNT);
    } else {
      type(Strings.YOUR_EMAIL_PHONE, unverifiedUser().phone);
      press(Strings.LOGIN_ACCOUNT);
      await screen.findByPlaceholderText(Strings.ENTER_OTP);
      type(Strings.ENTER_OTP, sandbox.db.accounts.codes.at(-1)!.code);
      press(Strings.VERIFY_PHONE);
    }
    await waitFor(() => expect(openRoutes()).toBe('home,tabRoutes'));
    expect(currentRouteName()).toBe('Cart');
  },
);

test.each([
  {route: 'shippingDetails', begunBy: 'a guest', isKept: true},
  {route: 'ChooseCarTypeAndTimeTaxi', begunBy: 'a guest', isKept: true},
  {route: 'shippingDetails', begunBy: 'mia@example.com', isKept: true},
  {route: 'shippingDetails', begunBy: 'omar@example.com', isKept: false},
  {route: 'ChooseCarTypeAndTimeTaxi', begunBy: 'omar@example.com', isKept: false},
] as const)(
  'signing in as mia@example.com returns to input in $route by $begunBy: $isKept',
  async ({route, begunBy, isKept}) => {
    if (begunBy !== 'a guest') await signInAs(begunBy);
    const Input = () => <TextInput accessibilityLabel="Receiver" />;
    const Tabs = createBottomTabNavigator();
    const Home = createNativeStackNavigator();
    const tabs = () => (
      <Tabs.Navigator>
        <Tabs.Screen name="homestack">
          {() => (
            <Home.Navigator>
              <Home.Screen name="home">{() => null}</Home.Screen>
              <Home.Screen name="shippingDetails" component={Input} />
            </Home.Navigator>
          )}
        </Tabs.Screen>
        <Tabs.Screen name="accounts">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
    );
    const booking = {ChooseCarTypeAndTimeTaxi: () => Input};
    await openScreen({...screens, ...booking, tabRoutes: () => tabs}, 'tabRoutes', undefined);
    await act(async () => openRoute(route, {} as never));
    const input = screen.getByLabelText('Receiver');
    if (begunBy !== 'a guest') {
      sandbox.network.rules.push({path: '/addressBook', kind: 'sessionExpired', times: 1});
      await act(() => Actions.getAddress().catch(() => undefined));
      expect(currentRouteName()).toBe('outerScreen');
      press(Strings.OK);
    }
    act(() => openRoute('login'));
    type(Strings.YOUR_EMAIL_PHONE, 'mia@example.com');
    type(Strings.ENTER_PASSWORD, 'secret1');
    press(Strings.LOGIN_ACCOUNT);
    await waitFor(() => expect(currentRouteName()).toBe(isKept ? route : 'home'));
    if (isKept)
      expect(screen.getByLabelText('Receiver')).toBe(input); // still mounted
    else expect(screen.queryByLabelText('Receiver')).toBeNull();
  },
);

test('a late response does not uncover the screens of an expired session', async () => {
  await signInAs('mia@example.com');
  const Orders = createNativeStackNavigator();
  const tabs = () => (
    <Orders.Navigator>
      <Orders.Screen name="myOrders">{() => null}</Orders.Screen>
      <Orders.Screen name="returnOrder">{() => null}</Orders.Screen>
    </Orders.Navigator>
  );
  await openScreen({...screens, tabRoutes: () => tabs}, 'tabRoutes', undefined);
  sandbox.network.rules.push({path: '/addressBook', kind: 'sessionExpired', times: 1});
  await act(() => Actions.getAddress().catch(() => undefined));
  await act(async () => openRoute('returnOrder', {} as never));
  expect(currentRouteName()).toBe('outerScreen');
});

test('two social accounts without e-mail and phone number never count as the same user', async () => {
  await openScreen({...screens, contactus: () => () => null}, 'contactus', undefined);
  act(() => openLandingScreen({auth_token: 'first', name: 'app user'}));
  expect(takeRoutes({auth_token: 'second', name: 'app user'})).toEqual([{name: 'tabRoutes'}]);
});

const toArabicDigits = (digits: string) => digits.replace(/\d/g, digit => '٠١٢٣٤٥٦٧٨٩'[+digit]!);

test('signs in by phone number only once the correct code is entered', async () => {
  await openScreen(screens, 'login', undefined);
  type(Strings.YOUR_EMAIL_PHONE, toArabicDigits(`+41 ${unverifiedUser().phone} `));
  expect(screen.queryByPlaceholderText(Strings.ENTER_PASSWORD)).toBeNull();
  press(Strings.LOGIN_ACCOUNT);
  await screen.findByPlaceholderText(Strings.ENTER_OTP);
  expect(selectUser(AppStore.getState())).toBeUndefined();

  type(Strings.ENTER_OTP, '000000');
  press(Strings.VERIFY_PHONE);
  await screen.findByText('This code is not right. Please try again.');
  expect(screen.getByDisplayValue('000000')).toBeOnTheScreen();

  const {code} = sandbox.db.accounts.codes.at(-1)!;
  type(Strings.ENTER_OTP, toArabicDigits(`${code.slice(0, 3)} ${code.slice(3)}`)); // as a message shows it
  press(Strings.VERIFY_PHONE);
  await waitFor(() => expect(openRoutes()).toBe('tabRoutes'));
  expect(selectUser(AppStore.getState())?.name).toBe('Nova Keller');
});

test('submitting a sign-up again while it is being sent creates one account', async () => {
  await openScreen(screens, 'signUp', undefined);
  type(Strings.YOUR_NAME, 'Jona');
  type(Strings.YOUR_EMAIL, 'jona@example.com');
  type(Strings.YOUR_PHONE_NUMBER, '785551122');
  type(Strings.ENTER_PASSWORD, 'secret1');
  const referralCode = screen.getByPlaceholderText(Strings.ENTERREFERALCODE);
  fireEvent(referralCode, 'submitEditing');
  fireEvent(referralCode, 'submitEditing');
  await waitFor(() => expect(openRoutes()).toBe('tabRoutes,verifyAccount'));
  expect(sandbox.calls.filter(call => call === 'POST /auth/register')).toHaveLength(1);
});

test('a login response without a token shows an error', async () => {
  await openScreen(screens, 'login', undefined);
  globalThis.fetch = async () => Response.json({status: 'Success', data: {name: 'Mia Baumann'}});
  type(Strings.YOUR_EMAIL_PHONE, 'mia@example.com');
  type(Strings.ENTER_PASSWORD, 'secret1');
  press(Strings.LOGIN_ACCOUNT);
  await screen.findByText(Strings.UNEXPECTED_ERROR);
  expect(currentRouteName()).toBe('login');
});

test.each([{}, {data: []}])('a rejected sign-in without a user shows the message: %j', async body => {
  await openScreen(screens, 'login', undefined);
  globalThis.fetch = async () =>
    Response.json({status: 'Error', message: 'Your account is blocked.', ...body});
  type(Strings.YOUR_EMAIL_PHONE, 'mia@example.com');
  type(Strings.ENTER_PASSWORD, 'secret1');
  press(Strings.LOGIN_ACCOUNT);
  await screen.findByText('Your account is blocked.');
});

test('drops a provider’s response that arrives after the screen was left or another sign-in was started', async () => {
  Object.assign(sandbox.db.tenants[0]!.preferences, {fb_login: 1});
  await Actions.initApp();
  const responses: ((account: {id: string; name: string}) => void)[] = [];
  const fbLogin = jest
    .spyOn(SocialSignIn, 'fbLogin')
    .mockImplementation(() => new Promise(resolve => responses.push(resolve)));
  const respond = (index: number) => act(async () => responses[index]!({id: `${index}`, name: 'Mia'}));
  await openScreen(screens, 'login', undefined);
  press(Strings.CONTINUE_FACEBOOK);
  press(Strings.CONTINUE_FACEBOOK);
  await respond(0);
  await act(async () => openRoute('signUp'));
  await respond(1);
  expect(sandbox.calls.filter(call => call.includes('/social/login'))).toEqual([]);

  await act(async () => goBack());
  press(Strings.CONTINUE_FACEBOOK);
  await respond(2);
  await waitFor(() => expect(selectSignedIn(AppStore.getState())).toBe(true));
  fbLogin.mockRestore();
});

test('a provider that never responds leaves the others usable', async () => {
  Object.assign(sandbox.db.tenants[0]!.preferences, {fb_login: 1, google_login: 1});
  await Actions.initApp();
  jest.spyOn(SocialSignIn, 'fbLogin').mockReturnValueOnce(new Promise(() => {}));
  jest
    .spyOn(SocialSignIn, 'googleLogin')
    .mockResolvedValueOnce({id: '1001', name: 'Mia', email: 'mia@example.com'});
  await openScreen(screens, 'login', undefined);
  press(Strings.CONTINUE_FACEBOOK);
  press(Strings.CONTINUE_GOOGLE);
  await waitFor(() => expect(selectSignedIn(AppStore.getState())).toBe(true));
});

describe.each(designs)('$design design', ({screens, emailInput, isContactRequired}) => {
  test.each([
    {verified: 'e-mail', routes: 'tabRoutes'},
    {verified: 'phone', routes: 'tabRoutes,verifyAccount'},
  ])(
    'opens $routes when only e-mail verification is required and the $verified is verified',
    async ({verified, routes}) => {
      Object.assign(sandbox.db.tenants[0]!.preferences, {verify_email: 1, verify_phone: 0});
      Object.assign(unverifiedUser(), {
        emailVerified: verified === 'e-mail',
        phoneVerified: verified === 'phone',
      });
      await openScreen(screens, 'login', undefined);
      type(emailInput, 'nova@example.com');
      type(Strings.ENTER_PASSWORD, 'secret1');
      press(Strings.LOGIN_ACCOUNT);
      await waitFor(() => expect(openRoutes()).toBe(routes));
    },
  );

  test('a rejected sign-up shows the reason and keeps the typed values', async () => {
    await openScreen(screens, 'signUp', undefined);
    type(Strings.YOUR_NAME, 'Mia');
    type(Strings.YOUR_EMAIL, 'mia@example.com '); // as completed by a phone's keyboard
    type(Strings.YOUR_PHONE_NUMBER, '079 123-45');
    press(Strings.SIGNUP_AN_ACCOUNT);
    await screen.findAllByText(Strings.PLEASE_ENTER_VALID_PHONE_NUMBER);

    type(Strings.YOUR_PHONE_NUMBER, '+41 (79) 123-45');
    type(Strings.ENTER_PASSWORD, 'secret1');
    press(Strings.SIGNUP_AN_ACCOUNT);
    await screen.findByText(/This e-mail address has an account already/);
    for (const text of ['Mia', 'mia@example.com', '7912345', 'secret1']) {
      expect(screen.getByDisplayValue(text)).toBeOnTheScreen();
    }
    expect(selectSignedIn(AppStore.getState())).toBe(false);
  });

  test(`the e-mail address is ${isContactRequired ? 'required' : 'optional'} if the tenant verifies nothing`, async () => {
    Object.assign(sandbox.db.tenants[0]!.preferences, {verify_email: 0, verify_phone: 0});
    await Actions.initApp();
    await openScreen(screens, 'signUp', undefined);
    type(Strings.YOUR_NAME, 'Jona');
    type(Strings.YOUR_PHONE_NUMBER, '785551122');
    type(Strings.ENTER_PASSWORD, 'secret1');
    await act(async () => press(Strings.SIGNUP_AN_ACCOUNT));
    expect(sandbox.calls.includes('POST /auth/register')).toBe(!isContactRequired);
  });
});

test.each([
  {design: 'first', screens, next: 'login'},
  {design: 'second', screens: secondScreens, next: 'resetPassword'},
])(
  'in the $design design, a password reset request leads to $next once it succeeds',
  async ({screens, next}) => {
    await openScreen(screens, 'forgotPassword', undefined);
    type(Strings.YOUR_EMAIL, 'nobody@example.com');
    press(Strings.FORGOT_PASSWORD);
    await screen.findByText(/We know no account/);
    expect(currentRouteName()).toBe('forgotPassword');

    type(Strings.YOUR_EMAIL, 'mia@example.com');
    press(Strings.FORGOT_PASSWORD);
    await waitFor(() => expect(currentRouteName()).toBe(next));
  },
);

test('accepts the code for a new password in Arabic digits', async () => {
  await Actions.forgotApi({email: 'mia@example.com'});
  await openScreen(secondScreens, 'resetPassword', {data: {email: 'mia@example.com'}});
  type(Strings.ENTER_OTP_EMAIL, toArabicDigits(sandbox.db.accounts.codes.at(-1)!.code));
  type(Strings.ENTER_NEW_PASS, 'secret2');
  type(Strings.ENTER_CONFIRM_PASS, 'secret2');
  press(Strings.RESET_PASSWORD);
  await waitFor(() => expect(currentRouteName()).toBe('login'));
});

import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {navigationRef, openRoute} from '@/routing/navigate';
import {selectSignedIn, selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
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

const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
const press = (label: string) => fireEvent.press(screen.getByRole('button', {name: label}));

const screens = {
  login: authScreens.Login,
  signUp: authScreens.Signup,
  OtpVerfication: authScreens.OtpVerification,
  verifyAccount: authScreens.VerifyAccount,
  tabRoutes: () => () => null,
};
const open = (name: 'login' | 'signUp') => openScreen(screens, name, undefined);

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
    await open('login');
    type(Strings.YOUR_EMAIL_PHONE, 'nova@example.com');
    type(Strings.ENTER_PASSWORD, 'secret1');
    press(Strings.LOGIN_ACCOUNT);
    await waitFor(() => expect(openRoutes()).toBe(routes));
  },
);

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
    await waitFor(() => expect(openRoutes()).toBe('tabRoutes'));
    expect(currentRouteName()).toBe('Cart');
  },
);

const toArabicDigits = (digits: string) => digits.replace(/\d/g, digit => '٠١٢٣٤٥٦٧٨٩'[+digit]!);

test('signs in by phone number only once the correct code is entered', async () => {
  await open('login');
  type(Strings.YOUR_EMAIL_PHONE, toArabicDigits(unverifiedUser().phone));
  expect(screen.queryByPlaceholderText(Strings.ENTER_PASSWORD)).toBeNull();
  press(Strings.LOGIN_ACCOUNT);
  await screen.findByPlaceholderText(Strings.ENTER_OTP);
  expect(selectUser(AppStore.getState())).toBeUndefined();

  type(Strings.ENTER_OTP, '000000');
  press(Strings.VERIFY_PHONE);
  await screen.findByText('This code is not right. Please try again.');
  expect(screen.getByDisplayValue('000000')).toBeOnTheScreen();

  type(Strings.ENTER_OTP, toArabicDigits(sandbox.db.accounts.codes.at(-1)!.code));
  press(Strings.VERIFY_PHONE);
  await waitFor(() => expect(openRoutes()).toBe('tabRoutes'));
  expect(selectUser(AppStore.getState())?.name).toBe('Nova Keller');
});

test('a rejected sign-up shows the reason and keeps the typed values', async () => {
  await open('signUp');
  type(Strings.YOUR_NAME, 'Mia');
  type(Strings.YOUR_EMAIL, 'mia@example.com');
  type(Strings.YOUR_PHONE_NUMBER, '079 123-45');
  press(Strings.SIGNUP_AN_ACCOUNT);
  await screen.findAllByText(Strings.PLEASE_ENTER_VALID_PHONE_NUMBER);

  type(Strings.YOUR_PHONE_NUMBER, '79 123-45');
  type(Strings.ENTER_PASSWORD, 'secret1');
  press(Strings.SIGNUP_AN_ACCOUNT);
  await screen.findByText(/This e-mail address has an account already/);
  for (const text of ['Mia', 'mia@example.com', '7912345', 'secret1']) {
    expect(screen.getByDisplayValue(text)).toBeOnTheScreen();
  }
  expect(selectSignedIn(AppStore.getState())).toBe(false);
});

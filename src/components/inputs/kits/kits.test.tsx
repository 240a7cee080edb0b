/*
 * Renders one sign-up form with each kit and checks what forms rely on in every design: errors at
 * their fields, tidied input, focus that moves with the return key, and a hidden password. Inputs
 * are found by accessibility label, so a kit that fails to label them fails here too. Focus is
 * read from a mock that is cleared before each test. The show/hide button is tested apart, with
 * the bordered kit alone.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {Button, TextInput} from 'react-native';
import {Provider} from 'react-redux';
import {Strings} from '@/languages/strings';
import {useForm} from '@/models/forms/useForm';
import {AppStore} from '@/store/store';
import {PasswordInput} from '../PasswordInput';
import {PersonFields} from '../PersonFields';
import type {InputKit} from '../types';
import {borderedKit} from './borderedKit';
import {flatKit} from './flatKit';
import {floatingKit} from './floatingKit';
import {underlinedKit} from './underlinedKit';

const labels = {name: 'Name', email: 'E-mail', phoneNumber: 'Phone'};

// No flash message host is mounted, so any error on screen is rendered by a field.
function SignupForm({kit}: {kit: InputKit}) {
  // Holds the three fields that `PersonFields` asks for and the password, which is named as
  // `nextField` so that the phone leads on to it.
  const form = useForm({name: '', email: '', phoneNumber: '', password: ''});
  // The calling code matches the +41 of the number entered in a test below, which the field is
  // expected to drop.
  const country = {cca2: 'CH', callingCode: '41'};
  return (
    <>
      <PersonFields kit={kit} form={form} country={country} labels={labels} nextField="password" />
      <PasswordInput kit={kit} {...form.field('password')} label="Password" />
      <Button title="Submit" onPress={() => form.validate(form.values)} />
    </>
  );
}

/**
 * The app's own store is shared by all tests here, so state left in it would carry over to the
 * next one.
 */
const renderWithStore = (element: ReactElement) => render(<Provider store={AppStore}>{element}</Provider>);
/**
 * `getByLabelText` throws unless exactly one element matches, so each lookup also checks that the
 * label is unique.
 */
const input = (label: string) => screen.getByLabelText(label);
const submit = () => fireEvent.press(screen.getByText('Submit'));

/** Jest's `TextInput` has no real focus, so this reads which instance `focus()` was last called on. */
const focus = jest.mocked(TextInput.prototype.focus);
/**
 * `mock.contexts` holds the `this` of each call, here the input instance. The result is undefined
 * if nothing has been focused since the mock was cleared.
 */
const focusedLabel = () => (focus.mock.contexts.at(-1) as TextInput | undefined)?.props.accessibilityLabel;

beforeEach(() => focus.mockClear());

// In the flat entry `flatKit` must be spread last, so that its `Input` replaces the bordered one
// while the bordered `PhoneInput` remains.
describe.each<[string, InputKit]>([
  ['bordered', borderedKit],
  ['floating', floatingKit],
  ['underlined', underlinedKit],
  ['flat', {...borderedKit, ...flatKit}], // this kit has no phone input of its own
])('%s kit', (_, kit) => {
  test('shows each error at its field until it is edited, and keeps the typed text', () => {
    renderWithStore(<SignupForm kit={kit} />);
    // The steps follow the order of the fields, because each submit is expected to focus the first
    // one that is still empty: once 'Mia' is entered, the next submit stops at the e-mail.
    const steps = [
      ['Name', 'Please enter your name', 'Mia'],
      ['E-mail', 'Please enter your e-mail', 'mia@example.com'],
      ['Phone', 'Please enter your phone number', '791234567'],
      ['Password', 'Please enter your password', 'secret1'],
    ] as const;
    for (const [label, error, text] of steps) {
      submit();
      expect(screen.getByText(error)).toBeOnTheScreen();
      expect(focusedLabel()).toBe(label);
      fireEvent.changeText(input(label), text);
      expect(screen.queryByText(error)).toBeNull();
    }
    // Checked after the loop, to show that later submits and edits leave the earlier texts alone.
    for (const [label, , text] of steps) expect(input(label)).toHaveDisplayValue(text);
  });

  test('accepts an e-mail address and a phone number as keyboards and contacts provide them', () => {
    renderWithStore(<SignupForm kit={kit} />);
    // The trailing space has to go, and the phone number loses its +41, the (0) and the spaces,
    // which leaves 791234567.
    fireEvent.changeText(input('E-mail'), 'mia@example.com ');
    fireEvent.changeText(input('Phone'), '+41 (0)79 123 45 67');
    expect(input('E-mail')).toHaveDisplayValue('mia@example.com');
    expect(input('Phone')).toHaveDisplayValue('791234567');
  });

  test('the return key focuses the next field without closing the keyboard', () => {
    renderWithStore(<SignupForm kit={kit} />);
    for (const [label, next] of [
      ['Name', 'E-mail'],
      ['E-mail', 'Phone'],
      ['Phone', 'Password'],
    ] as const) {
      // 'submit' keeps the focus in the field when return is pressed, whereas 'blurAndSubmit'
      // would blur it and close the keyboard before the next field takes over.
      expect(input(label).props).toMatchObject({returnKeyType: 'next', submitBehavior: 'submit'});
      fireEvent(input(label), 'submitEditing');
      expect(focusedLabel()).toBe(next);
    }
  });

  test('hides the password, and capitalises neither it nor the e-mail address', () => {
    renderWithStore(<SignupForm kit={kit} />);
    expect(input('Password').props).toMatchObject({secureTextEntry: true, autoCapitalize: 'none'});
    expect(input('E-mail')).toHaveProp('autoCapitalize', 'none');
  });
});

test('the bordered kit can show and hide a password', () => {
  renderWithStore(<PasswordInput kit={borderedKit} label="Password" value="secret1" />);
  // The field starts hidden, so the first press gives false and the second true. It needs a value,
  // because the button is missing while the field is empty. The button's label is the same in both
  // states, so one lookup serves for both presses.
  for (const isHidden of [false, true]) {
    fireEvent.press(screen.getByLabelText(Strings.SHOW_PASSWORD));
    expect(input('Password')).toHaveProp('secureTextEntry', isHidden);
  }
});

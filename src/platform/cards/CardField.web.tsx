/*
 * Draws a card form from plain text inputs and reports the card's harmless details to its parent.
 * Each keystroke is reduced to bare characters and passed to `update`, which stores the new state,
 * copies the number to a module variable and checks the whole card again. The parent gets details
 * without the number or the security code, while `getCardNumber` lets the token code beside this
 * component read the number. Separators exist only in the displayed text.
 */
import {useState} from 'react';
import {StyleSheet, Text, TextInput, View, type TextInputProps} from 'react-native';
import {normalizeInput} from '@/utils/text';
import type {CardFieldProps} from './types';

/**
 * Lives outside the component so that `createToken` can read it without a reference to the field.
 * It holds digits without spaces, the form in which the test cards are looked up.
 */
let cardNumber = '';
const setCardNumber = (value: string) => void (cardNumber = value);

/**
 * Returns the number in the mounted field. As with the native SDK, code outside this folder never sees it.
 */
export const getCardNumber = () => cardNumber;

/**
 * Also strips the separators that `formatInGroups` added, because the input hands back its
 * displayed text: "12/3" becomes "123".
 */
const toDigits = (text: string, maxLength: number) =>
  normalizeInput(text).replace(/\D/g, '').slice(0, maxLength);
/**
 * Splits "12345" with size 4 into "1234 5". Empty text has no match, hence the fallback to ''.
 */
const formatInGroups = (text: string, size: number, separator: string) =>
  text.match(new RegExp(`.{1,${size}}`, 'g'))?.join(separator) ?? '';

/** Checks the length and the Luhn checksum. */
function isValidCardNumber(number: string): boolean {
  // Counted from the right, every second digit is doubled, and 9 is taken off a two-digit result:
  // 7 gives 14, then 5. For 4242 4242 4242 4242 the eight 4s become 8s, so the sum is 64 + 16 =
  // 80, which passes.
  const sum = [...number].reverse().reduce((total, digit, i) => {
    const value = Number(digit) * (i % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return number.length === 16 && sum % 10 === 0;
}

/**
 * Replaces the payment SDK's card field in the browser. Like the native field, it is white in every theme.
 */
export function CardField({postalCodeEnabled = false, onChange, onBlur}: CardFieldProps) {
  const [card, setCard] = useState({number: '', expiry: '', cvc: '', postalCode: ''});

  function update(changes: Partial<typeof card>) {
    // The checks below must use `next`, because `card` keeps its old values until the next render.
    const next = {...card, ...changes};
    setCard(next);
    setCardNumber(next.number);
    const month = Number(next.expiry.slice(0, 2));
    const year = 2000 + Number(next.expiry.slice(2));
    // `Date` counts months from 0, so the month as typed means the first day of the following one.
    // A card marked 12/30 is thus valid until 1 January 2031.
    const isValidExpiry =
      next.expiry.length === 4 && month >= 1 && month <= 12 && new Date(year, month) > new Date();
    const isComplete =
      isValidCardNumber(next.number) &&
      isValidExpiry &&
      next.cvc.length >= 3 &&
      (!postalCodeEnabled || next.postalCode);
    // Runs on each edit, so changing a complete card into an incomplete one withdraws it with
    // null.
    onChange(
      isComplete
        ? {
            brand: next.number.startsWith('4') ? 'Visa' : 'MasterCard',
            complete: true,
            expiryMonth: month,
            expiryYear: year,
            last4: next.number.slice(-4),
            postalCode: next.postalCode,
          }
        : null,
    );
  }

  // Called as a function, not rendered as a component: a component type created on each render
  // would remount the inputs and lose the focus.
  const renderInput = (
    label: string,
    placeholder: string,
    value: string,
    onChangeText: (text: string) => void,
    inputProps?: TextInputProps,
  ) => (
    <TextInput
      aria-label={label}
      placeholder={placeholder}
      placeholderTextColor="#757575"
      inputMode="numeric"
      value={value}
      onChangeText={onChangeText}
      onBlur={onBlur}
      {...inputProps}
      style={[styles.input, inputProps?.style]}
    />
  );

  // Waits for all 16 digits, so the number does not turn red while it is being typed.
  const isInvalid = card.number.length === 16 && !isValidCardNumber(card.number);
  return (
    <View style={styles.container}>
      <View style={styles.row}>
        {renderInput(
          'Card number',
          '4242 4242 4242 4242',
          formatInGroups(card.number, 4, ' '),
          text => update({number: toDigits(text, 16)}),
          {
            style: [styles.number, isInvalid && styles.invalid],
          },
        )}
        {renderInput(
          'Expiry date',
          'MM/YY',
          formatInGroups(card.expiry, 2, '/'),
          text => update({expiry: toDigits(text, 4)}),
          {style: styles.shortInput},
        )}
        {renderInput('Security code', 'CVC', card.cvc, text => update({cvc: toDigits(text, 4)}), {
          style: styles.shortInput,
          secureTextEntry: true,
        })}
        {postalCodeEnabled
          ? renderInput('Postal code', 'ZIP', card.postalCode, postalCode => update({postalCode}), {
              style: styles.shortInput,
              inputMode: 'text',
            })
          : null}
      </View>
      <Text style={styles.hint}>
        Test cards: 4242 4242 4242 4242 pays, 4000 0000 0000 0002 is declined, 4000 0000 0000 3220 takes its
        time.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    direction: 'ltr', // card numbers read left to right in every language
    width: '100%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
    borderWidth: 1,
    borderColor: '#D9DCE0',
  },
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
  input: {minWidth: 0, height: 40, fontSize: 15, color: '#000000'},
  number: {flexGrow: 1, flexBasis: 155},
  shortInput: {width: 54},
  invalid: {color: '#C62828'},
  hint: {fontSize: 11, lineHeight: 15, color: '#5D6266'},
});

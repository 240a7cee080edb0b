import {useState} from 'react';
import {StyleSheet, Text, TextInput, View, type TextInputProps} from 'react-native';
import {normalizeInput} from '@/utils/text';
import type {CardFieldProps} from './types';

let number = '';
const keep = (typed: string) => void (number = typed);

/** The number in the field on screen. As in the phone's library, it stays in here. */
export const numberInField = () => number;

const digits = (text: string, most: number) => normalizeInput(text).replace(/\D/g, '').slice(0, most);
const groups = (text: string, size: number, between: string) =>
  text.match(new RegExp(`.{1,${size}}`, 'g'))?.join(between) ?? '';

/** The last digit of a card's number proves the others. */
function isCardNumber(number: string): boolean {
  const sum = [...number].reverse().reduce((total, digit, i) => {
    const value = Number(digit) * (i % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return number.length === 16 && sum % 10 === 0;
}

/** Stands in for the payment library's field: white in any theme, as the phone's is. */
export function CardField({postalCodeEnabled = false, onChange, onBlur}: CardFieldProps) {
  const [card, setCard] = useState({number: '', expiry: '', code: '', post: ''});

  function change(part: Partial<typeof card>) {
    const next = {...card, ...part};
    setCard(next);
    keep(next.number);
    const month = Number(next.expiry.slice(0, 2));
    const year = 2000 + Number(next.expiry.slice(2));
    const isDated =
      next.expiry.length === 4 && month >= 1 && month <= 12 && new Date(year, month) > new Date();
    const isComplete =
      isCardNumber(next.number) && isDated && next.code.length >= 3 && (!postalCodeEnabled || next.post);
    onChange(
      isComplete
        ? {
            brand: next.number.startsWith('4') ? 'Visa' : 'MasterCard',
            complete: true,
            expiryMonth: month,
            expiryYear: year,
            last4: next.number.slice(-4),
            postalCode: next.post,
          }
        : null,
    );
  }

  const field = (
    label: string,
    placeholder: string,
    value: string,
    onText: (text: string) => void,
    more?: TextInputProps,
  ) => (
    <TextInput
      aria-label={label}
      placeholder={placeholder}
      placeholderTextColor="#757575"
      inputMode="numeric"
      value={value}
      onChangeText={onText}
      onBlur={onBlur}
      {...more}
      style={[styles.text, more?.style]}
    />
  );

  const isWrong = card.number.length === 16 && !isCardNumber(card.number);
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        {field(
          'Card number',
          '4242 4242 4242 4242',
          groups(card.number, 4, ' '),
          text => change({number: digits(text, 16)}),
          {
            style: [styles.number, isWrong && styles.wrong],
          },
        )}
        {field(
          'Expiry date',
          'MM/YY',
          groups(card.expiry, 2, '/'),
          text => change({expiry: digits(text, 4)}),
          {style: styles.short},
        )}
        {field('Security code', 'CVC', card.code, text => change({code: digits(text, 4)}), {
          style: styles.short,
          secureTextEntry: true,
        })}
        {postalCodeEnabled
          ? field('Postal code', 'ZIP', card.post, post => change({post}), {
              style: styles.short,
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
  box: {
    direction: 'ltr', // a card's number is read from the left in every language
    width: '100%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
    borderWidth: 1,
    borderColor: '#D9DCE0',
  },
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
  text: {minWidth: 0, height: 40, fontSize: 15, color: '#000000'},
  number: {flexGrow: 1, flexBasis: 155},
  short: {width: 54},
  wrong: {color: '#C62828'},
  hint: {fontSize: 11, lineHeight: 15, color: '#5D6266'},
});

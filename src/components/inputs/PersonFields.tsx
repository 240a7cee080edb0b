import {Strings} from '@/languages/strings';
import type {useForm} from '@/models/forms/useForm';
import type {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {BorderedTextInput} from './BorderedTextInput';
import {PhoneNumberInput} from './PhoneNumberInput';
import type {TextEntryProps} from './TextEntry';

type Form = ReturnType<typeof useForm<'name' | 'email' | 'phoneNumber'>>;

type Props = {
  form: Pick<Form, 'texts' | 'change' | 'fault' | 'field'>;
  country: ReturnType<typeof usePhoneCountry>;
  /** The number's own text entry: what follows it differs. */
  phoneEntry: TextEntryProps;
};

/** Who somebody is and how to reach them. */
export function PersonFields({form, country, phoneEntry}: Props) {
  return (
    <>
      <BorderedTextInput
        {...form.field('name', 'email')}
        placeholder={Strings.YOUR_NAME}
        autoCapitalize="words"
        autoComplete="name"
      />
      <BorderedTextInput
        {...form.field('email', 'phoneNumber')}
        placeholder={Strings.YOUR_EMAIL}
        inputMode="email"
        autoComplete="email"
        autoCorrect={false}
      />
      <PhoneNumberInput
        {...country}
        phoneNumber={form.texts.phoneNumber}
        onChangePhone={text => form.change('phoneNumber', text.replace(/\D/g, ''))}
        placeholder={Strings.YOUR_PHONE_NUMBER}
        error={form.fault('phoneNumber')}
        entry={phoneEntry}
        containerStyle={gap}
      />
    </>
  );
}

const gap = {marginBottom: 20};

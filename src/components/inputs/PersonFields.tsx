/*
 * Renders the three inputs with whichever kit it is given, so the look comes from the kit and the
 * values from the form. Each call of `form.field` supplies an input's props, and its second
 * argument names the next field, which chains name, email, phoneNumber and then `nextField`.
 */
import {Strings} from '@/languages/strings';
import type {Form} from '@/models/forms/useForm';
import type {CountryProps} from './CountryButton';
import type {InputKit} from './types';

type PersonField = 'name' | 'email' | 'phoneNumber';

/**
 * A missing label gets its default from `Strings`, but an empty string is kept, because the
 * fallback uses `??`.
 */
export type PersonLabels = Partial<Record<PersonField, string>>;

/**
 * `NoInfer` stops TypeScript from inferring `Next` from the form, so `nextField` alone decides it
 * and the form is then checked for that field.
 */
type Props<Next extends string> = {
  kit: InputKit;
  form: Pick<Form<PersonField | NoInfer<Next>>, 'field'>;
  country: CountryProps;
  /** Overrides the default labels. */
  labels?: PersonLabels;
  /** The form's field that the return key focuses after the phone number. */
  nextField?: Next;
};

/** The name, e-mail and phone number inputs of a form. */
export function PersonFields<Next extends string = never>({
  kit,
  form,
  country,
  labels,
  nextField,
}: Props<Next>) {
  // The phone input names its value and callback differently from the other inputs, so these two
  // are taken out and renamed, and the rest is passed on as it is.
  const {
    value: phoneNumber,
    onChangeText: setPhoneNumber,
    ...phoneProps
  } = form.field('phoneNumber', nextField);
  return (
    <>
      <kit.Input
        {...form.field('name', 'email')}
        label={labels?.name ?? Strings.YOUR_NAME}
        autoCapitalize="words"
        autoComplete="name"
      />
      <kit.Input
        {...form.field('email', 'phoneNumber')}
        label={labels?.email ?? Strings.YOUR_EMAIL}
        inputMode="email"
        autoComplete="email"
        autoCorrect={false}
      />
      <kit.PhoneInput
        {...phoneProps}
        {...country}
        phoneNumber={phoneNumber}
        onChangePhone={setPhoneNumber}
        placeholder={labels?.phoneNumber ?? Strings.YOUR_PHONE_NUMBER}
      />
    </>
  );
}

import type {ComponentType} from 'react';
import type {BaseTextInputProps} from './BaseTextInput';
import type {CountryProps} from './CountryButton';

/** Props that a component doesn't use itself, including `ref`, go to its `TextInput`. */
type FieldProps = Omit<BaseTextInputProps, 'style' | 'onPress'> & {
  /** The validation message, shown below the field. */
  error?: string;
  marginBottom?: number;
};

export type KitInputProps = Omit<FieldProps, 'placeholder'> & {
  /** Shown as a placeholder, a floating label or a label above the field, depending on the kit. */
  label: string;
};

export type PhoneInputProps = Omit<FieldProps, 'value' | 'onChangeText'> &
  CountryProps & {
    phoneNumber?: string;
    onChangePhone?: (text: string) => void;
  };

/**
 * The inputs of one design. A form that several designs share takes a kit as a prop. Each kit is its own module in
 * `kits/`, so a screen loads only the inputs that it shows.
 */
export type InputKit = {
  Input: ComponentType<KitInputProps>;
  PhoneInput: ComponentType<PhoneInputProps>;
};

/** Enough for a form without a phone number. */
export type TextInputKit = Pick<InputKit, 'Input'>;

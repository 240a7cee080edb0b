/*
 * Draws sign-up fields from their declarations in the form. `Fields` walks the given names in
 * order and tells each `Field` which name follows; `Field` then picks a picture box, a toggle, a
 * phone input or a text input by kind. Values and pictures stay in the form object, and each
 * control writes back through it.
 */
import {View} from 'react-native';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {Toggle} from '@/components/inputs/Toggle';
import {TransformedText} from '@/components/TransformedText';
import {Strings} from '@/languages/strings';
import {makeStyles} from '@/theme/styles';
import {LabelledControl} from '../LabelledControl';
import type {SignupField} from './fields';
import {PictureBox} from './PictureBox';
import type {SignupForm} from './useSignupForm';

/**
 * Indexed by `field.kind` for the kinds that end up in the plain input, so a new kind of text
 * field needs an entry here.
 */
const inputProps = {
  text: {autoCapitalize: 'sentences'},
  email: {inputMode: 'email', autoCorrect: false},
  url: {inputMode: 'url', autoCorrect: false},
  password: {secureTextEntry: true, autoComplete: 'new-password', autoCorrect: false},
} as const;

type Props<Name extends string> = {
  form: SignupForm<Name>;
  /** Puts a text field's label above it instead of in its placeholder. */
  labelsAbove?: boolean;
};

/** Renders the named fields of a form, each by its kind. */
export const Fields = <Name extends string>({
  names,
  ...props
}: Props<Name> & {names: readonly NoInfer<Name>[]}) =>
  names.map((name, i) => <Field key={name} name={name} next={names[i + 1]} {...props} />);

function Field<Name extends string>({
  form,
  name,
  next,
  labelsAbove,
}: Props<Name> & {name: Name; next?: Name}) {
  // Stands before the early returns, because React needs the same hooks to run on every render.
  const styles = useStyles();
  const field: SignupField = form.fields[name];
  // A field declared without a label draws nothing here, even if its name is passed in.
  if (!('label' in field)) return null;
  const label = Strings[field.label];

  // Pictures are kept in `form.pictures`, apart from the text values, so this branch returns
  // before `form.field` is used.
  if (field.kind === 'picture') {
    return (
      <View style={styles.share}>
        <LabelledControl label={label}>
          <PictureBox
            label={label}
            uri={form.pictures[name]?.path}
            onPick={image => form.setPicture(name, image)}
          />
        </LabelledControl>
      </View>
    );
  }
  // Flags are stored as the strings '1' and '0'. Any other value, an empty string included, shows
  // as off.
  if (field.kind === 'flag') {
    return (
      <View style={[styles.share, styles.flag]}>
        <TransformedText style={styles.flagLabel}>{label}</TransformedText>
        <Toggle
          accessibilityLabel={label}
          value={form.values[name] === '1'}
          onValueChange={isOn => form.setValue(name, isOn ? '1' : '0')}
        />
      </View>
    );
  }

  // The value and its handler are taken out because the two inputs name them differently: the
  // phone input wants `phoneNumber` and `onChangePhone`. `next` is undefined for the last name in
  // the list.
  const {value, onChangeText, ...rest} = form.field(name, next);
  const shared = {...rest, accessibilityLabel: label, marginBottom: 0};
  // A declared placeholder wins. Without one, the label stands in for it, unless the label is
  // already above the field; then the placeholder is empty, so that the label isn't shown twice.
  const placeholder = field.placeholder ? Strings[field.placeholder] : labelsAbove ? '' : label;
  const input =
    field.kind === 'phone' ? (
      <borderedKit.PhoneInput
        {...shared}
        {...form.country}
        placeholder={placeholder}
        phoneNumber={value}
        onChangePhone={onChangeText}
      />
    ) : (
      <borderedKit.Input
        {...shared}
        {...inputProps[field.kind]}
        label={placeholder}
        value={value}
        onChangeText={onChangeText}
      />
    );
  return labelsAbove ? <LabelledControl label={label}>{input}</LabelledControl> : <View>{input}</View>;
}

const useStyles = makeStyles(t => ({
  share: {flex: 1, justifyContent: 'flex-end'},
  flag: {alignItems: 'center', gap: 8},
  flagLabel: {...t.type('medium', 12), textAlign: 'center', textTransform: 'uppercase'},
}));

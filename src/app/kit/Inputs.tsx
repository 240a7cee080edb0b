/*
 * Renders the input kits first and the stand-alone inputs after them. `KitFields` is mounted once
 * for each kit and holds its own form, phone number and country, so typing in one kit leaves the
 * others as they are. The stand-alone inputs that take `text` share one string, so typing in one
 * of them changes them all. The errors passed in are fixed strings and do not depend on what is
 * typed.
 */
import {useState} from 'react';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {flatKit} from '@/components/inputs/kits/flatKit';
import {floatingKit} from '@/components/inputs/kits/floatingKit';
import {underlinedKit} from '@/components/inputs/kits/underlinedKit';
import {LabelledBoxInput} from '@/components/inputs/LabelledBoxInput';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {SearchInput} from '@/components/inputs/SearchInput';
import {SearchShortcutBar} from '@/components/inputs/SearchShortcutBar';
import type {InputKit, TextInputKit} from '@/components/inputs/types';
import {Strings} from '@/languages/strings';
import {useForm} from '@/models/forms/useForm';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {ImageMap} from '@/theme/images';
import {Example} from './Example';

/**
 * The shorthand keys serve as both caption and React key, and their order here is the order on the
 * page.
 */
const kits = {borderedKit, floatingKit, underlinedKit, flatKit};

export function Inputs() {
  // An empty string hides the right icon of the search input. Pressing that icon sets the string
  // back to empty, which clears the other inputs that share it too.
  const [text, setText] = useState('');
  const textProps = {value: text, onChangeText: setText};
  return (
    <>
      {Object.entries(kits).map(([name, kit]) => (
        <Example key={name} name={name}>
          <KitFields kit={kit} />
        </Example>
      ))}
      <Example name="BorderedTextInput">
        <BorderedTextInput
          {...textProps}
          placeholder={Strings.PROMO_CODE}
          leftIcon={ImageMap.percent}
          marginBottom={10}
        />
        <BorderedTextInput
          {...textProps}
          placeholder={Strings.MESSAGE}
          multiline
          containerStyle={{height: 90}}
          marginBottom={0}
        />
      </Example>
      <Example name="LabelledBoxInput">
        <LabelledBoxInput
          {...textProps}
          label={Strings.PRODUCT_WEIGHT}
          subLabel={`(${Strings.MAX_25})`}
          placeholder="kg"
        />
        <LabelledBoxInput {...textProps} label={Strings.PACKAGE_DESC} error={Strings.REQUIRED} />
        <LabelledBoxInput
          label={Strings.SHIPMENT_DATE}
          value="Fri, 8 Jan"
          textViewOnly
          disabled={false}
          rightIcon={ImageMap.ic_calendar}
          marginBottom={0}
        />
      </Example>
      <Example name="SearchInput, SearchShortcutBar">
        <SearchInput
          searchValue={text}
          onChangeText={setText}
          placeholder={Strings.SEARCH_PRODUCT_VENDOR_ITEM}
          showRightIcon={text !== ''}
          rightIconPress={() => setText('')}
          containerStyle={{marginBottom: 10}}
        />
        <SearchShortcutBar containerStyle={{marginHorizontal: 0}} />
      </Example>
    </>
  );
}

/** The inputs of one `InputKit`, each with and without an error. */
function KitFields({kit}: {kit: TextInputKit & Partial<InputKit>}) {
  // The email and password start filled, with an address that is incomplete, to match the error
  // shown under it.
  const form = useForm({name: '', email: 'mia@', password: 'secret word'});
  // One number feeds both phone inputs, with and without the error, so an edit in either shows in
  // both.
  const [phoneNumber, onChangePhone] = useState('791234567');
  const country = usePhoneCountry({cca2: 'CH', callingCode: '41'});
  // Gathers the country values and the number once, so that the two phone inputs differ in `error`
  // alone.
  const phoneProps = {...country, phoneNumber, onChangePhone, placeholder: Strings.YOUR_PHONE_NUMBER};
  // `error` is written after the spread of `form.field`, so it wins over an `error` that the
  // spread may contain. `PhoneInput` is optional in the prop type, and a kit without it ends at
  // the password field.
  return (
    <>
      <kit.Input {...form.field('name', 'email')} label={Strings.YOUR_NAME} />
      <kit.Input
        {...form.field('email', 'password')}
        label={Strings.YOUR_EMAIL}
        error={Strings.PLEASE_ENTER_VALID_EMAIL}
      />
      <PasswordInput kit={kit} {...form.field('password')} label={Strings.PASSWORD} />
      {kit.PhoneInput ? (
        <>
          <kit.PhoneInput {...phoneProps} />
          <kit.PhoneInput {...phoneProps} error={Strings.PLEASE_ENTER_VALID_PHONE_NUMBER} />
        </>
      ) : null}
    </>
  );
}

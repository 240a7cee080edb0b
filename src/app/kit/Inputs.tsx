import {useState} from 'react';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {FilledPhoneInput} from '@/components/inputs/FilledPhoneInput';
import {FloatingLabelInput} from '@/components/inputs/FloatingLabelInput';
import {LabelledBoxInput} from '@/components/inputs/LabelledBoxInput';
import {LabelledPhoneInput} from '@/components/inputs/LabelledPhoneInput';
import {LabelledUnderlineInput} from '@/components/inputs/LabelledUnderlineInput';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {PhoneNumberInput} from '@/components/inputs/PhoneNumberInput';
import {SearchInput} from '@/components/inputs/SearchInput';
import {SearchShortcutBar} from '@/components/inputs/SearchShortcutBar';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {Show} from './Show';

export function Inputs() {
  const [name, setName] = useState('');
  const [password, setPassword] = useState('secret word');
  const [phoneNumber, onChangePhone] = useState('791234567');
  const [country, setCountry] = useState({cca2: 'CH', callingCode: '41'});
  const phone = {
    ...country,
    phoneNumber,
    onChangePhone,
    onCountryChange: ({cca2, callingCode}: {cca2: string; callingCode: string[]}) =>
      setCountry({cca2, callingCode: callingCode[0] ?? ''}),
  };
  const text = {value: name, onChangeText: setName};
  return (
    <>
      <Show name="BorderedTextInput, PasswordInput">
        <BorderedTextInput {...text} placeholder={Strings.YOUR_NAME} marginBottom={10} />
        <BorderedTextInput
          {...text}
          placeholder={Strings.PROMO_CODE}
          leftIcon={ImageMap.percent}
          marginBottom={10}
        />
        <BorderedTextInput
          {...text}
          placeholder={Strings.MESSAGE}
          multiline
          containerStyle={{height: 90}}
          marginBottom={10}
        />
        <PasswordInput
          value={password}
          onChangeText={setPassword}
          placeholder={Strings.PASSWORD}
          marginBottom={0}
        />
      </Show>
      <Show name="PhoneNumberInput">
        <PhoneNumberInput {...phone} placeholder={Strings.YOUR_PHONE_NUMBER} />
      </Show>
      <Show name="LabelledBoxInput">
        <LabelledBoxInput
          {...text}
          label={Strings.PRODUCT_WEIGHT}
          subLabel={`(${Strings.MAX_25})`}
          placeholder="kg"
        />
        <LabelledBoxInput
          label={Strings.SHIPMENT_DATE}
          value="Fri, 8 Jan"
          textViewOnly
          disabled={false}
          rightIcon={ImageMap.ic_calendar}
          marginBottom={0}
        />
      </Show>
      <Show name="LabelledUnderlineInput, LabelledPhoneInput">
        <LabelledUnderlineInput {...text} label={Strings.YOUR_NAME} marginBottom={0} />
        <LabelledPhoneInput
          {...phone}
          placeholder={Strings.PHONE_NUMBER}
          labelStyle={{textTransform: 'uppercase'}}
        />
      </Show>
      <Show name="FloatingLabelInput, FilledPhoneInput">
        <FloatingLabelInput {...text} label={Strings.YOUR_NAME} containerStyle={{marginBottom: 10}} />
        <FloatingLabelInput
          value={password}
          label={Strings.ENTER_PASSWORD}
          secureTextEntry
          containerStyle={{marginBottom: 10}}
        />
        <FilledPhoneInput {...phone} placeholder={Strings.YOUR_PHONE_NUMBER} />
      </Show>
      <Show name="SearchInput, SearchShortcutBar">
        <SearchInput
          searchValue={name}
          onChangeText={setName}
          placeholder={Strings.SEARCH_PRODUCT_VENDOR_ITEM}
          showRightIcon={name !== ''}
          rightIconPress={() => setName('')}
          containerStyle={{marginBottom: 10}}
        />
        <SearchShortcutBar containerStyle={{marginHorizontal: 0}} />
      </Show>
    </>
  );
}

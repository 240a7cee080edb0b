import {useState} from 'react';
import {PhoneNumberInput} from '@/components/inputs/PhoneNumberInput';
import {Strings} from '@/languages/strings';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import type {Verification} from './useVerification';
import {VerifyChannel} from './VerifyChannel';

/** The country can be changed at any time, the number only after pressing Edit. */
export function VerifyPhone({sendCode, verify}: Verification) {
  const user = useAppSelector(selectUser);
  const [phone_number, setPhone] = useState(String(user?.phone_number ?? ''));
  const country = usePhoneCountry({callingCode: user?.dial_code, cca2: user?.cca2});
  return (
    <VerifyChannel
      title={Strings.VERIFY_PHONE_NUMBER}
      text={Strings.ENTER_CODE_SENT_TO_MOBILE}
      startsLocked={phone_number !== ''}
      renderInput={inputProps => (
        <PhoneNumberInput
          {...inputProps}
          {...country}
          phoneNumber={phone_number}
          onChangePhone={setPhone}
          placeholder={Strings.PHONE_NUMBER}
        />
      )}
      send={() => sendCode({type: 'phone', phone_number, dial_code: country.callingCode})}
      verify={otp => verify({type: 'phone', otp, phone_number})}
    />
  );
}

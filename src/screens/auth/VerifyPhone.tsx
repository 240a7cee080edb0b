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
  const [phoneNumber, setPhoneNumber] = useState(String(user?.phone_number ?? ''));
  const country = usePhoneCountry({callingCode: user?.dial_code, cca2: user?.cca2});
  return (
    <VerifyChannel
      title={Strings.VERIFY_PHONE_NUMBER}
      text={Strings.ENTER_CODE_SENT_TO_MOBILE}
      startsLocked={phoneNumber !== ''}
      renderInput={inputProps => (
        <PhoneNumberInput
          {...inputProps}
          {...country}
          phoneNumber={phoneNumber}
          onChangePhone={setPhoneNumber}
          placeholder={Strings.PHONE_NUMBER}
        />
      )}
      send={() => sendCode({type: 'phone', phone_number: phoneNumber, dial_code: country.callingCode})}
      verify={otp => verify({type: 'phone', otp, phone_number: phoneNumber})}
    />
  );
}

import {useState} from 'react';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Strings} from '@/languages/strings';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import type {Verification} from './useVerification';
import {VerifyChannel} from './VerifyChannel';

export function VerifyEmail({sendCode, verify}: Verification) {
  const [email, setEmail] = useState(useAppSelector(selectUser)?.email ?? '');
  return (
    <VerifyChannel
      title={Strings.VERIFY_EMAIL_ADDRESS}
      text={Strings.ENTER_CODE_SENT_TO_EMAIL}
      startsLocked={email !== ''}
      renderInput={inputProps => (
        <BorderedTextInput
          {...inputProps}
          value={email}
          onChangeText={setEmail}
          placeholder={Strings.YOUR_EMAIL}
          inputMode="email"
          autoComplete="email"
          autoCorrect={false}
          returnKeyType="send"
        />
      )}
      send={() => sendCode({type: 'email', email})}
      verify={otp => verify({type: 'email', otp})}
    />
  );
}

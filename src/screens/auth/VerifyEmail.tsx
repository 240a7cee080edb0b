import {useState} from 'react';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Strings} from '@/languages/strings';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useTheme} from '@/theme/theme';
import type {Verification} from './useVerification';
import {VerifyChannel} from './VerifyChannel';

export function VerifyEmail({sendCode, verify}: Verification) {
  const [email, setEmail] = useState(useAppSelector(selectUser)?.email ?? '');
  const {surfaceVariant} = useTheme();
  return (
    <VerifyChannel
      title={Strings.VERIFY_EMAIL_ADDRESS}
      text={Strings.ENTER_CODE_SENT_TO_EMAIL}
      renderInput={locked => (
        <BorderedTextInput
          value={email}
          onChangeText={setEmail}
          editable={!locked}
          placeholder={Strings.YOUR_EMAIL}
          inputMode="email"
          autoComplete="email"
          autoCorrect={false}
          marginBottom={0}
          containerStyle={locked && {backgroundColor: surfaceVariant}}
        />
      )}
      send={() => sendCode({type: 'email', email})}
      verify={otp => verify({type: 'email', otp})}
    />
  );
}

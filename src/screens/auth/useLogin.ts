import {Actions} from '@/actions/actions';
import {useForm} from '@/models/forms/useForm';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {useBusy} from '@/models/requests/useBusy';
import {openRoute} from '@/routing/navigate';
import {removeCallingCode} from '@/utils/text';
import {enterApp, getAuthDeviceFields} from './enterApp';

/** Input that consists of digits is a phone number; anything else is treated as an e-mail address. */
const isPhone = (text: string) => /^\d{1,45}$/.test(text);

/** Signs in by e-mail address and password, or by phone number and a one-time code. One field takes both. */
export function useLogin() {
  const form = useForm({email: '', phoneNumber: '', password: ''});
  const country = usePhoneCountry();
  const {busy, runIfIdle} = useBusy();
  const {email, phoneNumber, password} = form.values;
  const isPhoneLogin = phoneNumber !== '';

  const signIn = () => {
    if (!form.validate(isPhoneLogin ? {phoneNumber} : {email, password})) return;
    const identity = isPhoneLogin
      ? {username: phoneNumber, dialCode: country.callingCode, countryData: country.cca2}
      : {username: email, dialCode: '', countryData: ''};
    runIfIdle(async () => {
      const needsCode = await Actions.loginUsername({...identity, password, ...getAuthDeviceFields()});
      if (needsCode) openRoute('OtpVerfication', identity);
      else enterApp();
    });
  };

  const usernameField = {
    ...(isPhoneLogin
      ? {...form.field('phoneNumber'), onSubmitEditing: signIn}
      : form.field('email', 'password')),
    onChangeText(text: string) {
      const number = removeCallingCode(text, country.callingCode);
      form.setValue('phoneNumber', isPhone(number) ? number : '');
      if (!isPhone(number)) form.setValue('email', text);
    },
  };

  return {form, usernameField, isPhoneLogin, country, busy, signIn};
}

import {Actions} from '@/actions/actions';
import {useBusy} from '@/models/requests/useBusy';
import {useForm} from '@/models/forms/useForm';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {openRoute} from '@/routing/navigate';
import {enterApp, thisPhone} from './enterApp';

/** Digits alone are a phone number; whatever else is typed must become an e-mail address. */
const isPhone = (text: string) => /^\d{1,45}$/.test(text);

/** One field takes an e-mail address or a phone number. Phone numbers need no password: a code is sent to them. */
export function useLogin() {
  const form = useForm({email: '', phoneNumber: '', password: ''});
  const country = usePhoneCountry();
  const {busy, run} = useBusy();
  const {email, phoneNumber, password} = form.texts;
  const byPhone = phoneNumber !== '';

  const signIn = () => {
    if (!form.accepts(byPhone ? {phoneNumber} : {email, password})) return;
    const name = byPhone
      ? {username: phoneNumber, dialCode: country.callingCode, countryData: country.cca2}
      : {username: email, dialCode: '', countryData: ''};
    void run(async () => {
      const {data} = await Actions.loginUsername({...name, password, ...thisPhone()});
      if (data?.auth_token) enterApp(data);
      else if (data && 'is_phone' in data && data.is_phone) openRoute('OtpVerfication', name);
    });
  };

  const nameField = {
    ...(byPhone ? {...form.field('phoneNumber'), onSubmitEditing: signIn} : form.field('email', 'password')),
    onChangeText(text: string) {
      form.change('phoneNumber', isPhone(text) ? text : '');
      if (!isPhone(text)) form.change('email', text);
    },
  };

  return {form, nameField, byPhone, country, busy, signIn};
}

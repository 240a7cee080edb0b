import {Actions} from '@/actions/actions';
import {isSet} from '@/domain/flag';
import {useForm} from '@/models/forms/useForm';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {useBusy} from '@/models/requests/useBusy';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {enterApp, getAuthDeviceFields} from './enterApp';

type Options = {
  /** When e-mail address and phone number must be filled in: always, or each only if the tenant verifies it. */
  requiresContact: 'always' | 'ifVerified';
};

export type SignupModel = ReturnType<typeof useSignup>;

/** The sign-up form. */
export function useSignup({requiresContact}: Options) {
  const form = useForm({name: '', email: '', phoneNumber: '', password: '', referralCode: ''});
  const country = usePhoneCountry();
  const {verify_email, verify_phone} = useAppSelector(selectPreferences);
  const {busy, runIfIdle} = useBusy();

  const signUp = () => {
    const {name, email, phoneNumber, password, referralCode} = form.values;
    const isValid = form.validate({
      name,
      email: requiresContact === 'always' || isSet(verify_email) ? email : 'emptyValid',
      phoneNumber: requiresContact === 'always' || isSet(verify_phone) ? phoneNumber : 'emptyValid',
      password,
    });
    if (!isValid) return;
    runIfIdle(async () => {
      await Actions.signUpApi({
        name,
        phone_number: phoneNumber,
        dial_code: country.callingCode,
        country_code: country.cca2,
        email,
        password,
        refferal_code: referralCode,
        ...getAuthDeviceFields(),
      });
      enterApp();
    });
  };

  return {form, country, busy, signUp};
}

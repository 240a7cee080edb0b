import {Actions} from '@/actions/actions';
import {useForm} from '@/models/forms/useForm';
import {useBusy} from '@/models/requests/useBusy';
import {enterApp, getAuthDeviceFields} from './enterApp';

/** Signs in by e-mail address and password only. Unlike `useLogin`, its endpoint accepts no phone numbers. */
export function useEmailLogin() {
  const form = useForm({email: '', password: ''});
  const {busy, runIfIdle} = useBusy();

  const signIn = () => {
    if (!form.validate(form.values)) return;
    runIfIdle(async () => {
      await Actions.login({...form.values, ...getAuthDeviceFields()});
      enterApp();
    });
  };

  return {form, busy, signIn};
}

/*
 * Holds the contact form's values, phone country and busy flag, and sends the message. `submit`
 * validates first and then hands `send` to `runIfIdle`; after a successful response the user sees
 * its message and leaves the screen.
 */
import {Actions} from '@/actions/actions';
import {useForm} from '@/models/forms/useForm';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {useBusy} from '@/models/requests/useBusy';
import {goBack} from '@/routing/navigate';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showSuccess} from '@/utils/feedback/messages';

/** The message to the tenant. It starts with the details of the signed-in user, if any. */
export function useContactForm() {
  const user = useAppSelector(selectUser);
  // The stored phone number may be numeric, so it is made text for the input; a missing one
  // becomes an empty string.
  const form = useForm({
    name: user?.name ?? '',
    email: user?.email ?? '',
    phoneNumber: String(user?.phone_number ?? ''),
    message: '',
  });
  const country = usePhoneCountry({callingCode: user?.dial_code, cca2: user?.cca2});
  const {busy, runIfIdle} = useBusy();

  // If the request throws, the success message and `goBack` are skipped, so the form stays open
  // for another try.
  async function send() {
    const {name, email, phoneNumber, message} = form.values;
    const {callingCode} = country;
    const response = await Actions.contactUs({
      name,
      email,
      phone_number: `+${callingCode}${phoneNumber}`,
      message,
      callingCode,
    });
    showSuccess(response.message);
    goBack();
  }

  return {
    form,
    country,
    busy,
    submit() {
      if (form.validate(form.values)) runIfIdle(send);
    },
  };
}

import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {pickAvatar} from '@/models/account/pickAvatar';
import {createUserUpdater} from '@/models/account/createUserUpdater';
import {useAddressBook} from '@/models/places/useAddressBook';
import {showApiError} from '@/models/requests/showApiError';
import {useBusy} from '@/models/requests/useBusy';
import {useForm} from '@/models/forms/useForm';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {selectSignedIn, selectUser} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {showError, showSuccess} from '@/utils/feedback/messages';
import {tapGuard} from '@/utils/tapGuard';

const noPasswords = {password: '', newPassword: '', confirmPassword: ''};

/** Who the customer is to the shop, and how they change it. The header shows what is saved, the forms what is typed. */
export function useProfile() {
  const user = useAppSelector(selectUser);
  const info = useForm({
    name: user?.name ?? '',
    email: user?.email ?? '',
    phoneNumber: String(user?.phone_number ?? ''),
  });
  const country = usePhoneCountry({callingCode: user?.dial_code, cca2: user?.cca2});
  const passwords = useForm(noPasswords);
  const {busy, run} = useBusy();
  const addresses = useAddressBook(run);

  return {
    user,
    busy,
    info,
    country,
    passwords,
    addresses,

    saveInfo() {
      const {name, email, phoneNumber} = info.texts;
      if (!isSignedIn() || !info.accepts({name, email, phoneNumber})) return;
      const {callingCode, cca2} = country;
      void run(async () => {
        const keep = createUserUpdater();
        const {data: saved, message} = await Actions.profileBasicInfo({
          name,
          email,
          phone_number: phoneNumber,
          country_code: cca2,
          callingCode,
        });
        keep({
          name: saved.name,
          email: saved.email,
          phone_number: saved.phone_number,
          cca2: saved.cca2,
          dial_code: saved.callingCode || callingCode,
        });
        showSuccess(message);
      });
    },

    changePassword() {
      if (!isSignedIn() || !passwords.accepts(passwords.texts)) return;
      const {password, newPassword, confirmPassword} = passwords.texts;
      void run(async () => {
        const {message} = await Actions.changePassword({
          current_password: password,
          new_password: newPassword,
          confirm_password: confirmPassword,
        });
        tapGuard.begin(); // a second tap would complain of the emptied fields, as if nothing had been changed
        passwords.fill(noPasswords);
        showSuccess(message);
      });
    },

    async changePicture() {
      const avatar = user && (await pickAvatar().catch(showApiError));
      if (!avatar) return;
      void run(async () => {
        const keep = createUserUpdater();
        const {data, message} = await Actions.uploadProfileImage({type: 'jpg', avatar});
        keep({source: data});
        showSuccess(message);
      });
    },
  };
}

export type ProfileModel = ReturnType<typeof useProfile>;

/** A session can end while its screen is still open. */
function isSignedIn(): boolean {
  const isIn = selectSignedIn(AppStore.getState());
  if (!isIn) showError(Strings.UNAUTHORIZED_MESSAGE);
  return isIn;
}

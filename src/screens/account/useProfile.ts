import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {choosePortrait} from '@/models/choosePortrait';
import {forThisUser} from '@/models/forThisUser';
import {useAddressBook} from '@/models/places/useAddressBook';
import {tellFailure} from '@/models/tellFailure';
import {useBusy} from '@/models/useBusy';
import {useForm} from '@/models/useForm';
import {usePhoneCountry} from '@/models/usePhoneCountry';
import {selectSignedIn, selectUser} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {showError, showSuccess} from '@/utils/messages';
import {touchPause} from '@/utils/touchPause';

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
        const keep = forThisUser();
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
        touchPause.begin(); // a second tap would complain of the emptied fields, as if nothing had been changed
        passwords.fill(noPasswords);
        showSuccess(message);
      });
    },

    async changePicture() {
      const avatar = user && (await choosePortrait().catch(tellFailure));
      if (!avatar) return;
      void run(async () => {
        const keep = forThisUser();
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

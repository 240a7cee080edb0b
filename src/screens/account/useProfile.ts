/*
 * Connects the profile screen's forms to the account requests. Each save checks its preconditions
 * first, then sends the request in a task of `useBusy`, and shows the server's message after it
 * succeeds. Changes to the profile and the picture are also written to the stored user, which the
 * forms take their initial values from. The address book shares the same `run`.
 */
import {Actions, type HeaderOptions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {Strings} from '@/languages/strings';
import {createUserUpdater} from '@/models/account/createUserUpdater';
import {useForm} from '@/models/forms/useForm';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {pickImage} from '@/models/pictures/cameraHandler';
import {useAddressBook} from '@/models/places/useAddressBook';
import {useBusy} from '@/models/requests/useBusy';
import {selectSignedIn, selectUser} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {showError, showSuccess} from '@/utils/feedback/messages';
import {tapGuard} from '@/utils/tapGuard';

/**
 * Serves as both the initial values and the ones restored after a change.
 */
const emptyPasswords = {password: '', newPassword: '', confirmPassword: ''};

type ProfileOptions = {
  /** Lets a user who has no name or e-mail address, as after a sign-up by phone, save without entering one. */
  allowsMissingDetails?: boolean;
  /** The headers for adding, editing and deleting an address. */
  addressHeaders?: HeaderOptions;
};

/** The model of the profile screen. `user` holds the saved values, the forms hold the unsaved ones. */
export function useProfile({allowsMissingDetails = false, addressHeaders}: ProfileOptions = {}) {
  const user = useAppSelector(selectUser);
  // A user without a phone number gets an empty field; without the fallback, `String` would
  // produce the text 'undefined'.
  const infoForm = useForm({
    name: user?.name ?? '',
    email: user?.email ?? '',
    phoneNumber: String(user?.phone_number ?? ''),
  });
  const country = usePhoneCountry({callingCode: user?.dial_code, cca2: user?.cca2});
  const passwordForm = useForm(emptyPasswords);
  const {busy, run, runIfIdle} = useBusy();
  const addressBook = useAddressBook(run, addressHeaders);

  return {
    user,
    busy,
    infoForm,
    country,
    passwordForm,
    addressBook,

    saveInfo() {
      const {email, phoneNumber} = infoForm.values;
      const name = infoForm.values.name.trim();
      // Spreading a falsy value adds no key, so an omitted detail is neither validated nor sent.
      // With `allowsMissingDetails`, an empty name is left out if none is saved. If 'Ann' is saved
      // and the field was cleared, the empty name stays in and is validated.
      const details = {
        ...((!allowsMissingDetails || name || user?.name) && {name}),
        ...((!allowsMissingDetails || email || user?.email) && {email}),
      };
      if (!requireSignedIn() || !infoForm.validate({...details, phoneNumber})) return;
      const {callingCode, cca2} = country;
      runIfIdle(async () => {
        const updateUser = createUserUpdater();
        const {data, message} = await Actions.profileBasicInfo({
          ...details,
          phone_number: phoneNumber,
          country_code: cca2,
          callingCode,
        });
        // The server's values win over the entered ones. `callingCode` uses `||`, so an empty
        // string from the server also falls back to the entered code.
        updateUser({
          name: data?.name ?? details.name,
          email: data?.email ?? details.email,
          phone_number: data?.phone_number ?? phoneNumber,
          cca2: data?.cca2 ?? cca2,
          dial_code: data?.callingCode || callingCode,
        });
        showSuccess(message);
      });
    },

    // The fields are cleared only after the request succeeds; a failed one leaves them as entered.
    changePassword() {
      if (!requireSignedIn() || !passwordForm.validate(passwordForm.values)) return;
      const {password, newPassword, confirmPassword} = passwordForm.values;
      runIfIdle(async () => {
        const {message} = await Actions.changePassword({
          current_password: password,
          new_password: newPassword,
          confirm_password: confirmPassword,
        });
        tapGuard.begin(); // otherwise a double tap would show a validation error for the cleared fields
        passwordForm.reset(emptyPasswords);
        showSuccess(message);
      });
    },

    // The picture is chosen before `run` starts, so the task covers only the upload. Without a
    // user the picker doesn't open, and without picture data nothing is sent.
    async changeAvatar() {
      const avatar = user && (await pickImage({round: true}))?.data;
      if (!avatar) return;
      void run(async () => {
        const updateUser = createUserUpdater();
        const {data, message} = await Actions.uploadProfileImage({type: 'jpg', avatar});
        updateUser({source: requireData(data)});
        showSuccess(message);
      });
    },
  };
}

export type ProfileModel = ReturnType<typeof useProfile>;

/** Shows an error and returns false if nobody is signed in. */
function requireSignedIn(): boolean {
  // Reads the store directly, because this runs in event handlers, where hooks can't be used, and
  // needs the state of that moment.
  const isSignedIn = selectSignedIn(AppStore.getState());
  if (!isSignedIn) showError(Strings.UNAUTHORIZED_MESSAGE);
  return isSignedIn;
}

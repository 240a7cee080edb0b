/*
 * Composes the profile screen from underlined inputs and a square avatar, with its own wording for
 * the contact and password fields. Labels left out here, such as the one for the name, fall back
 * to the defaults of the fields.
 */
import {HeaderBar} from '@/components/headers/HeaderBar';
import {underlinedKit} from '@/components/inputs/kits/underlinedKit';
import {AddressModal3} from '@/components/places/AddressModal3';
import {Strings} from '@/languages/strings';
import {ProfilePage} from './ProfilePage';
import {SavedAddressesHeading} from './SavedAddresses';
import {useProfile} from './useProfile';

export function MyProfile3() {
  // Missing details are accepted on saving, and this design alone passes options for the headers
  // of the address requests.
  const profile = useProfile({allowsMissingDetails: true, addressHeaders: {groups: ['language']}});
  return (
    <ProfilePage
      profile={profile}
      header={<HeaderBar centerTitle={Strings.MY_PROFILE} />}
      avatarShape="square"
      kit={underlinedKit}
      infoLabels={{email: Strings.EMAIL, phoneNumber: Strings.PHONE_NUMBER}}
      passwordLabels={{
        password: Strings.ENTER_CURRENT_PASSWORD,
        newPassword: Strings.ENTER_NEW_PASSWORD,
        confirmPassword: Strings.ENTER_CONFIRM_PASSWORD,
      }}
      addAddressControl={<SavedAddressesHeading onAdd={profile.addressBook.add} />}
      AddressModal={AddressModal3}
    />
  );
}

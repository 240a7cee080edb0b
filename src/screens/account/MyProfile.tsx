/*
 * Composes the profile screen from bordered inputs, a round avatar and a heading that adds
 * addresses. It calls useProfile without options, so saving without an e-mail address asks for
 * one, unlike in the other two designs.
 */
import {HeaderBar} from '@/components/headers/HeaderBar';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {AddressModal} from '@/components/places/AddressModal';
import {Strings} from '@/languages/strings';
import {ProfilePage} from './ProfilePage';
import {SavedAddressesHeading} from './SavedAddresses';
import {useProfile} from './useProfile';

export function MyProfile() {
  const profile = useProfile();
  return (
    <ProfilePage
      profile={profile}
      header={<HeaderBar centerTitle={Strings.MY_PROFILE} />}
      avatarShape="round"
      kit={borderedKit}
      addAddressControl={<SavedAddressesHeading onAdd={profile.addressBook.add} />}
      AddressModal={AddressModal}
    />
  );
}

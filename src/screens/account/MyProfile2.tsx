/*
 * Composes the profile screen from floating-label inputs, a header with its title on the left and
 * a full button for adding addresses. The button opens the same address book state that
 * ProfilePage reads to show the modal, so both must get the same profile object.
 */
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {LeftTitleHeaderBar} from '@/components/headers/LeftTitleHeaderBar';
import {floatingKit} from '@/components/inputs/kits/floatingKit';
import {AddressModal2} from '@/components/places/AddressModal2';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {ProfilePage} from './ProfilePage';
import {useProfile} from './useProfile';

export function MyProfile2() {
  // Lets a user without an e-mail address save the form.
  const profile = useProfile({allowsMissingDetails: true});
  return (
    <ProfilePage
      profile={profile}
      header={<LeftTitleHeaderBar centerTitle={Strings.MY_PROFILE} />}
      avatarShape="round"
      kit={floatingKit}
      addAddressControl={
        <BorderedButton
          icon={ImageMap.add}
          btnText={Strings.ADD_NEW_ADDRESS}
          onPress={profile.addressBook.add}
          marginBottom={8}
        />
      }
      AddressModal={AddressModal2}
    />
  );
}

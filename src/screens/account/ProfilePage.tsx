/*
 * Lays out a profile screen from the parts and the model that a design passes in. Data flows down
 * from the profile: the user to the header, the forms to the first two tabs, the address book to
 * the third tab and the modal. The page's own state is just the active tab. Changes go back
 * through the model's functions, and while the model is busy the wrapper shows the loader.
 */
import {useState, type ComponentType, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PersonLabels} from '@/components/inputs/PersonFields';
import type {InputKit} from '@/components/inputs/types';
import type {AddressModalProps} from '@/components/places/AddressSheet';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import {Strings} from '@/languages/strings';
import {KeyboardScroll} from '@/platform/keyboard';
import {LoaderAnimations} from '@/theme/animations';
import {useCommonStyles} from '@/theme/common';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {AvatarShape} from './Avatar';
import {BasicInfo} from './BasicInfo';
import {ChangePassword, type PasswordLabels} from './ChangePassword';
import {ProfileHeader} from './ProfileHeader';
import {SavedAddresses} from './SavedAddresses';
import type {ProfileModel} from './useProfile';

type Props = {
  profile: ProfileModel;
  header: ReactNode;
  avatarShape: AvatarShape;
  /**
   * One set of input components for both forms, so that a design looks the same on each tab.
   */
  kit: InputKit;
  infoLabels?: PersonLabels;
  passwordLabels?: PasswordLabels;
  /** The control above the saved addresses that adds one. */
  addAddressControl: ReactNode;
  /**
   * Passed as a component and not as an element, because the page itself supplies its props from
   * the address book.
   */
  AddressModal: ComponentType<AddressModalProps>;
};

/**
 * Each name is at once a key of Strings, a key of the tabs below and a value of the active tab, so
 * a new tab needs an entry in all of them. The order here is the order on screen.
 */
const tabNames = ['BASIC_INFO', 'CHANGE_PASS', 'ADDRESS'] as const;

/** The layout that the profile screens of all designs share: the user's picture above three tabs. */
export function ProfilePage({
  profile,
  header,
  avatarShape,
  kit,
  infoLabels,
  passwordLabels,
  addAddressControl,
  AddressModal,
}: Props) {
  const styles = useStyles();
  const common = useCommonStyles();
  const [activeTab, setActiveTab] = useState<(typeof tabNames)[number]>('BASIC_INFO');
  // The modal is driven by the address book and not by the tab, so whatever opens it, the add
  // control or a saved address, needs no link to this page.
  const {isOpen, entry, close, save} = profile.addressBook;
  // Elements are created for all three tabs, but just the active one is mounted. Leaving a tab
  // unmounts its inputs; the typed text survives because the forms live in the profile, above this
  // page.
  const tabs = {
    BASIC_INFO: <BasicInfo {...profile} kit={kit} labels={infoLabels} />,
    CHANGE_PASS: <ChangePassword {...profile} kit={kit} labels={passwordLabels} />,
    ADDRESS: (
      <>
        {addAddressControl}
        <SavedAddresses addressBook={profile.addressBook} />
      </>
    ),
  };
  // The sticky index counts the direct children of the scroll view: 0 is the header, 1 the tab
  // bar. A child inserted before the bar would make the wrong one stick. Handled taps let a button
  // react to the first press while the keyboard is open, instead of that press just closing it.
  // The modal stays outside the scroll view, next to it.
  return (
    <ScreenWrapper isLoadingB={profile.busy} source={LoaderAnimations.loaderOne}>
      {header}
      <View style={common.headerTopLine} />
      <KeyboardScroll
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
      >
        <ProfileHeader user={profile.user} avatarShape={avatarShape} onChangeAvatar={profile.changeAvatar} />
        <TextTabBar
          tabBarItems={tabNames.map(name => ({name, title: Strings[name], isActive: name === activeTab}))}
          onPress={({name}) => setActiveTab(name)}
          customContainerStyle={styles.tabBar}
          scrollEnabled={false}
          textStyle={styles.tabText}
        />
        <View style={styles.content}>{tabs[activeTab]}</View>
      </KeyboardScroll>
      <AddressModal isVisible={isOpen} updateData={entry} onClose={close} passLocation={save} />
    </ScreenWrapper>
  );
}

/**
 * The tab bar needs an opaque background, because the content scrolls beneath it once it sticks.
 */
const useStyles = makeStyles(t => ({
  tabBar: {backgroundColor: t.background, borderBottomWidth: StyleSheet.hairlineWidth},
  tabText: {fontSize: textScale(13)},
  content: {padding: moderateScale(20), paddingBottom: moderateScaleVertical(40)},
}));

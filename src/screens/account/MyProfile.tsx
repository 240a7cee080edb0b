import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {AddressModal} from '@/components/places/AddressModal';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import {Strings} from '@/languages/strings';
import {KeyboardScroll} from '@/platform/keyboard';
import {LoaderAnimations} from '@/theme/animations';
import {useCommonStyles} from '@/theme/common';
import {moderateScale, moderateScaleVertical, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {BasicInfo} from './BasicInfo';
import {ChangePassword} from './ChangePassword';
import {ProfileHeader} from './ProfileHeader';
import {SavedAddresses} from './SavedAddresses';
import {useProfile} from './useProfile';

const tabs = {BASIC_INFO: BasicInfo, CHANGE_PASS: ChangePassword, ADDRESS: SavedAddresses};
type TabName = keyof typeof tabs;
const tabNames = Object.keys(tabs) as TabName[];

export function MyProfile() {
  const styles = useStyles();
  const common = useCommonStyles();
  const profile = useProfile();
  const [activeTab, setActiveTab] = useState<TabName>('BASIC_INFO');
  const Content = tabs[activeTab];
  const {isOpen, entry, close, save} = profile.addressBook;
  return (
    <ScreenWrapper isLoadingB={profile.busy} source={LoaderAnimations.loaderOne}>
      <HeaderBar centerTitle={Strings.MY_PROFILE} />
      <View style={common.headerTopLine} />
      <KeyboardScroll
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
      >
        <ProfileHeader user={profile.user} onChangeAvatar={profile.changeAvatar} />
        <TextTabBar
          tabBarItems={tabNames.map(name => ({name, title: Strings[name], isActive: name === activeTab}))}
          onPress={({name}) => setActiveTab(name)}
          customContainerStyle={styles.tabBar}
          topBarMainView={styles.tab}
          textStyle={styles.tabText}
        />
        <View style={styles.content}>
          <Content {...profile} kit={borderedKit} />
        </View>
      </KeyboardScroll>
      <AddressModal isVisible={isOpen} updateData={entry} onClose={close} passLocation={save} />
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  tabBar: {backgroundColor: t.background, borderBottomWidth: StyleSheet.hairlineWidth},
  tab: {minWidth: width / 3.6},
  tabText: {fontSize: textScale(13)},
  content: {padding: moderateScale(20), paddingBottom: moderateScaleVertical(40)},
}));

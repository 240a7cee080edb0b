import {DrawerActions} from '@react-navigation/native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {navigationRef} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {DrawerNavigator} from './DrawerNavigator';

/** The drawer can't be swiped open and its screens have no button for it, so the preview adds one. */
export const DrawerPreview = () => (
  <ScreenWrapper extendsUnderTabBar>
    <HeaderBar
      customLeft={() => (
        <HeaderIcon
          icon={ImageMap.drawerMenuIcon}
          accessibilityLabel={Strings.BROWSE_MENU}
          onPress={() => navigationRef.dispatch(DrawerActions.toggleDrawer())}
        />
      )}
    />
    <DrawerNavigator />
  </ScreenWrapper>
);

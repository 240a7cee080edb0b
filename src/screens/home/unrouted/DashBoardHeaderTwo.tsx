/*
 * Draws the top third of a home screen: a coloured disc behind a bar with a drawer button, a logo
 * and an account button, and below that a search field. The field takes no text; it is a button
 * that opens the search route. Under it an empty scroll view fills the remaining height and
 * carries the pull gesture, which goes to `home.handleRefresh`.
 */
import {DrawerActions, useNavigation} from '@react-navigation/native';
import {Image, ScrollView, Text, View} from 'react-native';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import type {HomeModel} from '@/models/home/useHome';
import {openRoute} from '@/routing/navigate';
import {selectProfile} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {height, moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {TenantLogo} from '../TenantLogo';

/** A coloured area that ends in an arc, for a home screen inside the drawer. Pulling it refreshes the page. */
export function DashBoardHeaderTwo({home}: {home: HomeModel}) {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useNavigation();
  // The selector reduces the profile to a boolean, so other profile changes do not re-render this
  // header. Without a logo, the bundled `ImageMap.logo` is drawn instead.
  const hasLogo = useAppSelector(state => Boolean(selectProfile(state)?.logo));
  // The scroll view has no content, so `alwaysBounceVertical` is what lets it be pulled on iOS.
  return (
    <View style={styles.area}>
      <View style={styles.disc} />
      <View style={styles.bar}>
        <HeaderIcon
          icon={ImageMap.drawerMenuIcon}
          iconStyle={styles.icon}
          accessibilityLabel={Strings.BROWSE_MENU}
          onPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
        />
        <View style={styles.logoPlate}>
          {hasLogo ? (
            <TenantLogo />
          ) : (
            <Image source={ImageMap.logo} style={styles.logo} resizeMode="contain" />
          )}
        </View>
        <HeaderIcon
          icon={ImageMap.profileSettingIcon}
          iconStyle={styles.icon}
          accessibilityLabel={Strings.ACCOUNTS}
          onPress={() => openRoute('accounts')}
        />
      </View>
      <Tap activeOpacity={1} onPress={() => openRoute('SearchProductVendorItem')} style={styles.search}>
        <Image source={ImageMap.searchIcon} style={styles.icon} resizeMode="contain" />
        <Text style={styles.searchText}>Search product...</Text>
      </Tap>
      <ScrollView
        alwaysBounceVertical
        showsVerticalScrollIndicator={false}
        refreshControl={pullToRefresh(theme, home.isRefreshing, home.handleRefresh)}
      />
    </View>
  );
}

/**
 * The arc is the lower edge of a circle twice as wide as the screen, clipped by `overflow:
 * 'hidden'` on `area`. With a width of 400 the disc is 800 across and runs from -200 to 600, so it
 * is centred. Its `borderRadius` of 400 is half its side, which makes it round. Change the offset,
 * the size and the radius together.
 */
const useStyles = makeStyles(t => ({
  area: {height: height / 3, overflow: 'hidden'},
  disc: {
    position: 'absolute',
    start: -width / 2,
    bottom: moderateScaleVertical(50),
    width: 2 * width,
    height: 2 * width,
    borderRadius: width,
    backgroundColor: t.primary,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: '6%',
    marginVertical: moderateScaleVertical(16),
  },
  icon: {width: 22, height: 22, tintColor: t.onPrimary},
  // Logos are often drawn in the primary colour.
  logoPlate: {padding: 4, borderRadius: t.radius.xl, backgroundColor: t.surface},
  logo: {width: width / 9, height: width / 9},
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    minHeight: 46,
    marginHorizontal: '7.5%',
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderRadius: t.radius.full,
    borderColor: t.onPrimary,
  },
  searchText: t.type('bold', 13, t.onPrimary),
}));

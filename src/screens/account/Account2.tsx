/*
 * Composes an account menu on a grouped background: the header, the profile card, then the rows
 * together on one rounded panel. BareMenuRow draws no lines of its own, so the panel is what holds
 * the rows together visually.
 */
import {View} from 'react-native';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {useCommonStyles} from '@/theme/common';
import {gutter, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {AccountHeader, AccountPage, MenuRows} from './AccountMenu';
import {BareMenuRow} from './AccountMenuRow';
import {accountMenu2} from './accountRows';
import {ProfileCard} from './ProfileCard';

export function Account2() {
  const styles = useStyles();
  const common = useCommonStyles();
  // The status bar takes the same colour as the page, so that no seam shows between them.
  const {groupedBackground} = useTheme();
  return (
    <ScreenWrapper bgColor={groupedBackground} statusBarColor={groupedBackground} extendsUnderTabBar>
      <AccountHeader />
      <View style={common.headerTopLine} />
      <AccountPage scrollsToTopOnFocus>
        <ProfileCard avatarShape="round" />
        <View style={styles.rows}>
          <MenuRows rows={accountMenu2} Row={BareMenuRow} />
        </View>
      </AccountPage>
    </ScreenWrapper>
  );
}

/**
 * The side margin, top margin, radius and colour equal those of ProfileCard, so that the card and
 * the panel line up as a pair.
 */
const useStyles = makeStyles(t => ({
  rows: {
    marginHorizontal: gutter,
    marginTop: moderateScaleVertical(12),
    paddingVertical: moderateScaleVertical(6),
    borderRadius: t.radius.xl,
    backgroundColor: t.surface,
  },
}));

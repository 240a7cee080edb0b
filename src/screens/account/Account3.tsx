/*
 * Composes an account menu without a line below the header. The page keeps its scroll position on
 * focus, because scrollsToTopOnFocus is left at false, and the header gives up its title when the
 * link for changing the code is there.
 */
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AccountHeader, AccountPage, MenuRows} from './AccountMenu';
import {BareMenuRow} from './AccountMenuRow';
import {accountMenu3} from './accountRows';
import {ProfileCard} from './ProfileCard';

/** The account menu of the third and the taxi designs. */
export function Account3() {
  const styles = useStyles();
  return (
    <ScreenWrapper extendsUnderTabBar>
      <AccountHeader linkReplacesTitle />
      <AccountPage>
        <ProfileCard avatarShape="square" style={styles.card} />
        <MenuRows rows={accountMenu3} Row={BareMenuRow} />
      </AccountPage>
    </ScreenWrapper>
  );
}

/**
 * ProfileCard applies this after its own style, so the tint replaces its surface colour.
 */
const useStyles = makeStyles(t => ({
  card: {marginBottom: moderateScaleVertical(12), backgroundColor: t.tint},
}));

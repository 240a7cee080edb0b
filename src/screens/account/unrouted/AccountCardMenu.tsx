/*
 * Builds a variant of the account menu from the rows of `accountMenu3`. The changes are merged in
 * once, when the module loads, and the screen passes the result to the shared `MenuRows` below a
 * square profile card.
 */
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {buildSettings} from '@/config';
import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {selectSignedIn} from '@/store/selectors';
import {moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {showAlert} from '@/utils/feedback/dialogs';
import {AccountPage, MenuRows} from '../AccountMenu';
import {BareMenuRow} from '../AccountMenuRow';
import {accountMenu3, accountRows, type MenuRow} from '../accountRows';
import {ProfileCard} from '../ProfileCard';

/**
 * The second argument handles a failed share by showing its message in an alert.
 */
const shareStoreListing = () =>
  links.share(
    `https://play.google.com/store/apps/details?id=${buildSettings.applicationIds.android}`,
    error => showAlert('', error.message, [{text: Strings.OK}]),
  );

/** How the rows differ from those of the third design. */
const changes: Partial<Record<MenuRow['label'], Partial<MenuRow>>> = {
  SUBSCRIPTION: {isVisible: selectSignedIn},
  SHARE_APP: {onPress: shareStoreListing},
  ATTACH_PRINTER: {isVisible: accountRows.printer.isVisible},
  SUPPORT: {isVisible: () => false},
};

/**
 * The changes are spread last so that they win. A label without changes spreads undefined, which
 * adds nothing, and the order of the rows stays the same.
 */
const rows = accountMenu3.map(row => ({...row, ...changes[row.label]}));

/** An account menu on a tinted page without a header. */
export function AccountCardMenu() {
  // Only the page colour depends on dark mode; the status bar is tinted in both.
  const {dark, tint, background} = useTheme();
  return (
    <ScreenWrapper bgColor={dark ? background : tint} statusBarColor={tint} extendsUnderTabBar>
      <AccountPage>
        <ProfileCard avatarShape="square" style={{marginBottom: moderateScaleVertical(12)}} />
        <MenuRows rows={rows} Row={BareMenuRow} />
      </AccountPage>
    </ScreenWrapper>
  );
}

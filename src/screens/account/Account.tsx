/*
 * Composes the account menu of one design: the header with a line below it, and a page with one
 * underlined row per visible entry of accountMenu, which jumps to its top on focus.
 */
import {View} from 'react-native';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {useCommonStyles} from '@/theme/common';
import {AccountHeader, AccountPage, MenuRows} from './AccountMenu';
import {AccountMenuRow} from './AccountMenuRow';
import {accountMenu} from './accountRows';

export function Account() {
  const common = useCommonStyles();
  return (
    <ScreenWrapper extendsUnderTabBar>
      <AccountHeader />
      <View style={common.headerTopLine} />
      <AccountPage scrollsToTopOnFocus>
        <MenuRows rows={accountMenu} Row={AccountMenuRow} />
      </AccountPage>
    </ScreenWrapper>
  );
}

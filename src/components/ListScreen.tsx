import type {ReactNode} from 'react';
import {View} from 'react-native';
import type {SearchParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import {useCommonStyles} from '@/theme/common';
import {useSearchIcon} from '@/theme/searchIcon';
import {HeaderBar} from './headers/HeaderBar';
import {ScreenWrapper} from './ScreenWrapper';

type Props = {
  title: string | undefined;
  /** Limits the search to this scope. By default everything is searched. */
  searchScope?: SearchParams;
  children: ReactNode;
};

/** Screen layout for a list, with back and search buttons in the header. Extends under a floating tab bar. */
export function ListScreen({title, searchScope, children}: Props) {
  const common = useCommonStyles();
  return (
    <ScreenWrapper extendsUnderTabBar>
      <HeaderBar
        centerTitle={title}
        rightIcon={useSearchIcon()}
        rightIconLabel={Strings.SEARCH}
        // Push a new search screen: one already in the stack may have a different scope.
        onPressRight={() => pushRoute('SearchProductVendorItem', searchScope && {data: searchScope})}
      />
      <View style={common.headerTopLine} />
      {children}
    </ScreenWrapper>
  );
}

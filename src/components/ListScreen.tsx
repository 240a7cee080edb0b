import type {ReactNode} from 'react';
import {View} from 'react-native';
import type {SearchParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import {useCommonStyles} from '@/theme/common';
import {useSearchPicture} from '@/theme/searchPicture';
import {HeaderBar} from './headers/HeaderBar';
import {ScreenWrapper} from './ScreenWrapper';

type Props = {
  title: string | undefined;
  /** What the search is confined to; without it everything is searched. */
  searchIn?: SearchParams;
  children: ReactNode;
};

/** A list under its title, with the way back and the way to the search. It runs on below a floating tab bar. */
export function ListScreen({title, searchIn, children}: Props) {
  const common = useCommonStyles();
  return (
    <ScreenWrapper underBar>
      <HeaderBar
        centerTitle={title}
        rightIcon={useSearchPicture()}
        rightIconLabel={Strings.SEARCH}
        // A search of its own: one that is open below may be confined to something else.
        onPressRight={() => pushRoute('SearchProductVendorItem', searchIn && {data: searchIn})}
      />
      <View style={common.headerTopLine} />
      {children}
    </ScreenWrapper>
  );
}

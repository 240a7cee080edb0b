import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/navigation/navigate';
import {useCommonStyles} from '@/theme/common';
import {useSearchPicture} from '@/theme/searchPicture';
import {HeaderBar} from './headers/HeaderBar';
import {ScreenWrapper} from './ScreenWrapper';

/** A list under its title, with the way back and the way to the search. It runs on below a floating tab bar. */
export function ListScreen({title, children}: {title: string | undefined; children: ReactNode}) {
  const common = useCommonStyles();
  return (
    <ScreenWrapper underBar>
      <HeaderBar
        centerTitle={title}
        rightIcon={useSearchPicture()}
        rightIconLabel={Strings.SEARCH}
        onPressRight={() => openRoute('SearchProductVendorItem')}
      />
      <View style={common.headerTopLine} />
      {children}
    </ScreenWrapper>
  );
}

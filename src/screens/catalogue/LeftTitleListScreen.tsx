import type {ReactNode} from 'react';
import {View} from 'react-native';
import {LeftTitleHeaderBar} from '@/components/headers/LeftTitleHeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import {useCommonStyles} from '@/theme/common';
import type {BundledImage} from '@/theme/images';

type Props = {
  title: string | undefined;
  /** The icon of the header's search button. Without it there is no button. */
  searchIcon?: BundledImage;
  children: ReactNode;
};

/** The second design's `ListScreen`, which has the title next to the back button. */
export function LeftTitleListScreen({title, searchIcon, children}: Props) {
  const common = useCommonStyles();
  return (
    <ScreenWrapper extendsUnderTabBar>
      <LeftTitleHeaderBar
        centerTitle={title}
        rightIcon={searchIcon}
        rightIconLabel={Strings.SEARCH}
        onPressRight={() => pushRoute('SearchProductVendorItem')}
      />
      <View style={common.headerTopLine} />
      {children}
    </ScreenWrapper>
  );
}

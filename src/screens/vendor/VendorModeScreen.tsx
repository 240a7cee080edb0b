import type {ComponentProps, ReactNode} from 'react';
import {View} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {LoaderAnimations} from '@/theme/animations';
import {useCommonStyles} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import type {OwnedStoreModel} from './useOwnedStore';

type Props = {header: ComponentProps<typeof HeaderBar>; isBusy?: boolean; children: ReactNode};

/** The layout of the vendor mode screens: a header above cards on a grey background. */
export function VendorModeScreen({header, isBusy, children}: Props) {
  const {headerTopLine} = useCommonStyles();
  const {background, groupedBackground} = useTheme();
  return (
    <ScreenWrapper
      bgColor={groupedBackground}
      isLoadingB={isBusy}
      // Reading the animation loads it.
      source={isBusy ? LoaderAnimations.loaderOne : undefined}
      extendsUnderTabBar
    >
      <HeaderBar {...header} headerStyle={{backgroundColor: background}} />
      <View style={headerTopLine} />
      {children}
    </ScreenWrapper>
  );
}

/** Header props for a title that names the store and opens the store picker. */
export const storeHeader = ({title, openPicker}: OwnedStoreModel): Props['header'] => ({
  centerTitle: title,
  showImageAlongwithTitle: Boolean(title),
  onPressCenterTitle: openPicker,
  onPressImageAlongwithTitle: openPicker,
});

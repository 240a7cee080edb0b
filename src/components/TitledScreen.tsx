import type {ReactNode} from 'react';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {useTheme} from '@/theme/theme';

type Props = {title: string; busy?: boolean; extendsUnderTabBar?: boolean; children: ReactNode};

/** A header above a page of cards. */
export function TitledScreen({title, busy, extendsUnderTabBar, children}: Props) {
  const {groupedBackground, background} = useTheme();
  return (
    <ScreenWrapper bgColor={groupedBackground} isLoadingB={busy} extendsUnderTabBar={extendsUnderTabBar}>
      <HeaderBar centerTitle={title} headerStyle={{backgroundColor: background}} />
      <DividerLine />
      {children}
    </ScreenWrapper>
  );
}

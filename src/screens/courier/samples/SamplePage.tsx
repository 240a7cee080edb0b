/*
 * Gives the sample pages a common frame and leaves state and navigation to them: the page passes
 * its content as children and decides in onAction where the button leads.
 */
import type {ReactNode} from 'react';
import {View, type ImageSourcePropType} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {KeyboardScroll} from '@/platform/keyboard';

type Props = {
  title?: string;
  backIcon?: ImageSourcePropType;
  action: string;
  onAction: () => void;
  children: ReactNode;
};

/** A step of the sample package request: a header, scrolling content and the button to the next step. */
export function SamplePage({title, backIcon, action, onAction, children}: Props) {
  const {content, footer} = useBookingStyles();
  // The button is inside the scroll view, so it moves with the content and is not pinned to the
  // bottom. With 'handled', a tap on it works while the keyboard is open instead of only closing
  // the keyboard.
  return (
    <ScreenWrapper>
      <HeaderBar centerTitle={title} leftIcon={backIcon} />
      <DividerLine />
      <KeyboardScroll keyboardShouldPersistTaps="handled">
        <View style={content}>{children}</View>
        <View style={footer}>
          <GradientButton btnText={action} onPress={onAction} />
        </View>
      </KeyboardScroll>
    </ScreenWrapper>
  );
}

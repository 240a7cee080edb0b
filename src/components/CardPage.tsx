import type {ReactNode} from 'react';
import {StyleSheet, Text, View, type ScrollViewProps} from 'react-native';
import {KeyboardScroll} from '@/platform/keyboard';
import {useCardStyles} from '@/theme/cards';
import {gutter, moderateScale, moderateScaleVertical, width} from '@/theme/sizes';

const CARD_PADDING = moderateScale(14);

export const CARD_CONTENT_WIDTH = width - 2 * (gutter + CARD_PADDING);

/** The scrolling body of a `TitledScreen`. It keeps the focused input above the keyboard. */
export const CardPage = (props: ScrollViewProps) => (
  <KeyboardScroll
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.page}
    {...props}
  />
);

export function Card({title, children}: {title?: string; children: ReactNode}) {
  const card = useCardStyles();
  return (
    <View style={[card.card, styles.card]}>
      {title ? (
        <Text role="heading" style={card.title}>
          {title}
        </Text>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {padding: gutter, paddingBottom: moderateScaleVertical(32), gap: moderateScaleVertical(12)},
  card: {padding: CARD_PADDING, gap: moderateScaleVertical(14)},
});

import type {ReactNode} from 'react';
import {StyleSheet, Text, View, type ScrollViewProps} from 'react-native';
import {KeyboardScroll} from '@/platform/keyboard';
import {useCardStyles} from '@/theme/cards';
import {gutter, moderateScaleVertical} from '@/theme/sizes';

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
  card: {gap: moderateScaleVertical(14)},
});

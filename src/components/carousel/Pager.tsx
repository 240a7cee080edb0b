import type {ReactElement} from 'react';
import {ScrollView, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {scrollX} from '@/components/lists/scrollX';
import {width} from '@/theme/sizes';
import {useIsAfterFirstCommit} from '@/utils/useIsAfterFirstCommit';

type Props<Page> = {
  pages: readonly Page[];
  renderPage: (page: Page) => ReactElement;
  /** Called while scrolling, with the index of the page that covers most of the screen. */
  onPageChange: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * A few swipeable pages, as wide as the screen. Unlike `Carousel` it neither loops nor autoplays, and so needs neither
 * the time nor the memory that the animation library takes.
 */
export function Pager<Page>({pages, renderPage, onPageChange, style}: Props<Page>) {
  const isComplete = useIsAfterFirstCommit();
  const maximum = (pages.length - 1) * width;
  return (
    <ScrollView
      horizontal
      pagingEnabled
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onScroll={({nativeEvent}) =>
        onPageChange(Math.round(scrollX(nativeEvent.contentOffset.x, maximum) / width))
      }
      style={style}
    >
      {pages.map((page, index) => (
        <View key={index} style={styles.page}>
          {isComplete || index === 0 ? renderPage(page) : null}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({page: {width}});

import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';
import type {Heading, MenuRow} from '@/domain/menu/menuRows';
import {playHapticEffect} from '@/platform/haptics';
import {moderateScale} from '@/theme/sizes';
import {createObservable} from '@/utils/observable';

/** Scrolled this far, the list's own header is out of view. */
const STICKY_OFFSET = moderateScale(288);

export type MenuScroll = Pick<ReturnType<typeof useMenuScroll>, 'isSticky' | 'currentSection' | 'jumpTo'>;

/**
 * Follows the list's scroll position, in observables so that scrolling doesn't re-render the list. The sticky bar
 * covers the top `stickyHeight` of the list.
 */
export function useMenuScroll(headings: readonly Heading[], stickyHeight: number) {
  const list = useRef<FlashListRef<MenuRow>>(null);
  const [isSticky] = useState(() => createObservable(false));
  const [currentSection] = useState(() => createObservable(0));
  /** The section last jumped to. A short one at the end of the menu cannot reach the top. */
  const jumpTarget = useRef(0);

  function onScroll({
    nativeEvent: {contentOffset, contentSize, layoutMeasurement},
  }: NativeSyntheticEvent<NativeScrollEvent>) {
    isSticky.set(contentOffset.y > STICKY_OFFSET);
    const top = contentOffset.y + stickyHeight + 2 - (list.current?.getFirstItemOffset() ?? 0);
    const atTop = headings.findLastIndex(({index}) => (list.current?.getLayout(index)?.y ?? Infinity) <= top);
    const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - 2;
    currentSection.set(Math.max(0, atTop, isAtEnd ? jumpTarget.current : 0));
  }

  async function jumpTo(section: number) {
    const heading = headings[section];
    if (!heading) return;
    playHapticEffect('rigid');
    jumpTarget.current = section;
    currentSection.set(section);
    await list.current?.scrollToIndex({index: heading.index, viewOffset: -stickyHeight, animated: true});
    // `scrollToIndex` works with estimated heights and never scrolls into the footer, so it can stop short.
    const y = list.current?.getLayout(heading.index)?.y;
    if (y === undefined || jumpTarget.current !== section) return;
    list.current?.scrollToOffset({offset: y - stickyHeight, skipFirstItemOffset: false, animated: true});
  }

  return {list, onScroll, isSticky, currentSection, jumpTo};
}

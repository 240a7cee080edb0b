/*
 * Overlays a bar on the list and keeps its tabs in step with the scrolling. StickyHeader mounts
 * its children only while scroll.isSticky is set, and SectionTabs reads scroll.currentSection to
 * mark a tab, answering a press with scroll.jumpTo.
 */
import {useDeferredValue, useEffect, useState, type ReactNode} from 'react';
import {Animated, Text} from 'react-native';
import {ScrollStrip} from '@/components/lists/ScrollStrip';
import {Tap} from '@/components/Tap';
import type {Heading} from '@/domain/menu/menuRows';
import {makeStyles} from '@/theme/styles';
import {useObservable} from '@/utils/observable';
import type {MenuScroll} from './useMenuScroll';

/**
 * Also counted by the screen in the offset it gives to useMenuScroll, so the tab style must keep
 * using this value.
 */
export const TABS_HEIGHT = 44;

/** Shows its children over the top of the list once the list's own header has scrolled away. */
export function StickyHeader({scroll, children}: {scroll: MenuScroll; children: ReactNode}) {
  // Deferred, so that rendering the bar doesn't drop a frame of the scrolling.
  const isSticky = useDeferredValue(useObservable(scroll.isSticky, value => value));
  return isSticky ? <Bar>{children}</Bar> : null;
}

/**
 * Mounted anew each time the header becomes sticky, which is why every appearance fades in from 0.
 */
function Bar({children}: {children: ReactNode}) {
  const styles = useStyles();
  // The initializer function creates the animated value once and keeps it across renders; a new
  // value on each render would restart from transparent.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fadeIn = Animated.timing(opacity, {toValue: 1, duration: 150, useNativeDriver: true});
    fadeIn.start();
    // Scrolling back within the 150 ms unmounts the bar, so the unfinished animation is stopped.
    return () => fadeIn.stop();
  }, [opacity]);
  return <Animated.View style={[styles.bar, {opacity}]}>{children}</Animated.View>;
}

export function SectionTabs({headings, scroll}: {headings: readonly Heading[]; scroll: MenuScroll}) {
  const styles = useStyles();
  // An index into headings: a value of 2 marks the third tab and asks the strip to keep it in
  // view.
  const current = useObservable(scroll.currentSection, section => section);
  return (
    <ScrollStrip role="tablist" indexInView={current}>
      {headings.map(({key, title}, section) => (
        <Tap
          key={key}
          accessibilityRole="tab"
          accessibilityState={{selected: section === current}}
          onPress={() => void scroll.jumpTo(section)}
          style={[styles.tab, section === current && styles.currentTab]}
        >
          <Text
            maxFontSizeMultiplier={1.3}
            style={[styles.label, section === current && styles.currentLabel]}
          >
            {title}
          </Text>
        </Tap>
      ))}
    </ScrollStrip>
  );
}

/**
 * Tabs that aren't current have a transparent border of the same width, so the label doesn't shift
 * when the mark moves.
 */
const useStyles = makeStyles(t => ({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    borderBottomWidth: 1,
    borderBottomColor: t.border,
    backgroundColor: t.background,
  },
  tab: {
    height: TABS_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  currentTab: {borderBottomColor: t.accent},
  label: t.type('medium', 13, t.textSecondary),
  currentLabel: {color: t.accent},
}));

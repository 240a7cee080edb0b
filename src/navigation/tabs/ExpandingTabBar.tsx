import {useEffect, useState} from 'react';
import {PanResponder, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Picture} from '@/components/pictures/Picture';
import type {HomeCategory} from '@/domain/home/records';
import {targetOf} from '@/routing/homeTargets';
import {Strings} from '@/languages/strings';
import {back} from '@/platform/back';
import {selectCategories, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {
  height as windowHeight,
  moderateScale,
  moderateScaleVertical,
  width as windowWidth,
} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {openTarget} from '@/routing/navigate';
import {onTenantColour} from './colours';
import {TAB_HEIGHT, TabRow, type TabBarProps} from './TabRow';

const HANDLE_SPACE = 20;
const FOOT = 8;

/** The bar at rest: the drag handle above the row of tabs, which a short phone must not cut off. */
export const COLLAPSED = Math.max(0.095 * windowHeight, HANDLE_SPACE + TAB_HEIGHT + FOOT);
const WIDTH = 0.9 * windowWidth;
const LIST_SHOWS_FROM = moderateScaleVertical(100);
/** Where a tap on the handle opens it to. */
const OPEN = 0.6 * windowHeight;

/** A pill that is pulled up to a panel with the home categories: the way to the courier screens. */
export function ExpandingTabBar(props: TabBarProps) {
  const {dragged, dragging, panHandlers, resize} = useDrag();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const bottom = Math.max(insets.bottom, moderateScaleVertical(10));
  const height = Math.min(dragged, windowHeight - insets.top - bottom - 8);
  const expanded = height > COLLAPSED;
  const fill = theme.dark || expanded ? theme.surface : theme.primary;
  const colours = expanded ? {front: theme.text, others: theme.text} : onTenantColour(theme);

  useEffect(() => {
    if (!expanded) return;
    return back.listen(() => {
      resize(COLLAPSED);
      return true;
    });
  }, [expanded, resize]);

  const width = Math.min(windowWidth - 8, WIDTH + 100 * ((height - COLLAPSED) / windowHeight));

  return (
    <View style={[styles.bar, {height, width, bottom, backgroundColor: fill}]}>
      <View style={styles.band} {...panHandlers}>
        <View style={{pointerEvents: dragging ? 'none' : 'auto'}}>
          <Pressable
            role="button"
            aria-label={Strings.SELECT_CATEGORY}
            aria-expanded={expanded}
            hitSlop={{left: 60, right: 60}}
            onPress={() => resize(expanded ? COLLAPSED : OPEN)}
            style={styles.handleArea}
          >
            <View style={[styles.handle, {backgroundColor: expanded ? theme.textFaint : colours.others}]} />
          </Pressable>
          <TabRow
            {...props}
            colours={colours}
            labelStyle={styles.label}
            height={COLLAPSED - HANDLE_SPACE - FOOT}
          />
        </View>
      </View>
      {height > LIST_SHOWS_FROM ? <Categories onLeave={() => resize(COLLAPSED)} /> : null}
    </View>
  );
}

type Size = {height: number; from: number; dragging: boolean};

const at = (height: number): Size => ({height, from: height, dragging: false});

/**
 * Takes moves, also those that begin on a tab, and leaves taps to the tabs; the end of a move is no tap. The bar stays
 * where it is let go.
 */
function useDrag() {
  const [size, setSize] = useState(at(COLLAPSED));
  const [{panHandlers}] = useState(() => {
    const letGo = () => setSize(({height}) => at(height));
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, {dy}) => Math.abs(dy) > 3,
      onPanResponderGrant: () => setSize(({height}) => ({height, from: height, dragging: true})),
      onPanResponderMove: (_, {dy}) => setSize(old => ({...old, height: Math.max(COLLAPSED, old.from - dy)})),
      onPanResponderRelease: letGo,
      onPanResponderTerminate: letGo,
    });
  });
  return {
    dragged: size.height,
    dragging: size.dragging,
    panHandlers,
    resize: (height: number) => setSize(at(height)),
  };
}

function Categories({onLeave}: {onLeave: () => void}) {
  const categories = useAppSelector(selectCategories);
  const signedIn = useAppSelector(selectSignedIn);
  const theme = useTheme();
  const open = (category: HomeCategory) => {
    onLeave();
    openTarget(targetOf(category, {from: 'tabBar', signedIn}));
  };
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {categories.map(category => (
        <Pressable
          key={category.id}
          role="button"
          onPress={() => open(category)}
          style={({pressed}) => [styles.category, pressed && styles.pressed]}
        >
          <Picture
            of={category.image}
            width={PICTURE}
            height={PICTURE}
            priority="high"
            style={styles.picture}
          />
          <Text style={[styles.name, {fontFamily: theme.fonts.medium, color: theme.text}]}>
            {category.name}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const PICTURE = moderateScale(50);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: Math.min(COLLAPSED / 2, moderateScale(40)),
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
  },
  band: {height: COLLAPSED, paddingHorizontal: moderateScale(15), userSelect: 'none'},
  handleArea: {height: HANDLE_SPACE, alignItems: 'center', justifyContent: 'center'},
  handle: {width: moderateScale(40), height: moderateScaleVertical(5), borderRadius: moderateScale(3)},
  label: {fontSize: 11},
  list: {
    gap: moderateScaleVertical(20),
    paddingHorizontal: moderateScale(30),
    paddingTop: moderateScaleVertical(20),
    paddingBottom: moderateScaleVertical(30),
  },
  category: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(14)},
  pressed: {opacity: 0.5},
  picture: {borderRadius: PICTURE / 2},
  name: {flex: 1, fontSize: 15},
});

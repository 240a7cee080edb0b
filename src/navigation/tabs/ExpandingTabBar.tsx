import {useEffect, useState} from 'react';
import {PanResponder, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Picture} from '@/components/pictures/Picture';
import type {HomeCategory} from '@/domain/home/records';
import {Strings} from '@/languages/strings';
import {back} from '@/platform/back';
import {categoryTarget} from '@/routing/homeTargets';
import {openTarget} from '@/routing/navigate';
import {selectCategories, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {
  height as windowHeight,
  moderateScale,
  moderateScaleVertical,
  width as windowWidth,
} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {useIsScreenFocused} from '@/utils/focus/useIsScreenFocused';
import {coloursOnPrimary, floatingBarEdge, useFloatingBarGap} from './barStyles';
import {TAB_HEIGHT, TabRow, type TabBarProps} from './TabRow';

const HANDLE_AREA_HEIGHT = 20;
const BOTTOM_PADDING = 8;

/** Fits the drag handle and the tab row even on a short screen. */
export const COLLAPSED_HEIGHT = Math.max(
  0.095 * windowHeight,
  HANDLE_AREA_HEIGHT + TAB_HEIGHT + BOTTOM_PADDING,
);
const COLLAPSED_WIDTH = 0.9 * windowWidth;
const MIN_HEIGHT_FOR_LIST = moderateScaleVertical(100);
/** The height after a tap on the handle. */
const EXPANDED_HEIGHT = 0.6 * windowHeight;

/** A floating bar that can be dragged up to reveal the home categories, which lead to the courier screens. */
export function ExpandingTabBar(props: TabBarProps) {
  const {draggedHeight, dragging, panHandlers, resize} = useDrag();
  const theme = useTheme();
  const {top} = useSafeAreaInsets();
  const bottom = useFloatingBarGap();
  const height = Math.min(draggedHeight, windowHeight - top - bottom - 8);
  const expanded = height > COLLAPSED_HEIGHT;
  const backgroundColor = theme.dark || expanded ? theme.surface : theme.primary;
  const colours = expanded ? {active: theme.text, inactive: theme.text} : coloursOnPrimary(theme);

  // A screen that covers the tabs handles Back itself.
  const handlesBack = useIsScreenFocused() && expanded;
  useEffect(() => {
    if (!handlesBack) return;
    return back.listen(() => {
      resize(COLLAPSED_HEIGHT);
      return true;
    });
  }, [handlesBack, resize]);

  const width = Math.min(
    windowWidth - 8,
    COLLAPSED_WIDTH + 100 * ((height - COLLAPSED_HEIGHT) / windowHeight),
  );

  return (
    <View style={[styles.bar, floatingBarEdge(theme), {height, width, bottom, backgroundColor}]}>
      <View style={styles.dragArea} {...panHandlers}>
        <View style={{pointerEvents: dragging ? 'none' : 'auto'}}>
          <Pressable
            role="button"
            aria-label={Strings.SELECT_CATEGORY}
            aria-expanded={expanded}
            hitSlop={{left: 60, right: 60}}
            onPress={() => resize(expanded ? COLLAPSED_HEIGHT : EXPANDED_HEIGHT)}
            style={styles.handleArea}
          >
            <View style={[styles.handle, {backgroundColor: expanded ? theme.textMuted : colours.inactive}]} />
          </Pressable>
          <TabRow
            {...props}
            colours={colours}
            labelStyle={styles.label}
            height={COLLAPSED_HEIGHT - HANDLE_AREA_HEIGHT - BOTTOM_PADDING}
          />
        </View>
      </View>
      {height > MIN_HEIGHT_FOR_LIST ? <Categories onNavigate={() => resize(COLLAPSED_HEIGHT)} /> : null}
    </View>
  );
}

type DragState = {height: number; startHeight: number; dragging: boolean};

const idleAt = (height: number): DragState => ({height, startHeight: height, dragging: false});

/**
 * Captures drags, including those that start on a tab, and lets taps through. Releasing a drag doesn't count
 * as a tap, and the bar stays at the height where it was released.
 */
function useDrag() {
  const [drag, setDrag] = useState(idleAt(COLLAPSED_HEIGHT));
  const [{panHandlers}] = useState(() => {
    const endDrag = () => setDrag(({height}) => idleAt(height));
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, {dy}) => Math.abs(dy) > 3,
      onPanResponderGrant: () => setDrag(({height}) => ({height, startHeight: height, dragging: true})),
      onPanResponderMove: (_, {dy}) =>
        setDrag(previous => ({...previous, height: Math.max(COLLAPSED_HEIGHT, previous.startHeight - dy)})),
      onPanResponderRelease: endDrag,
      onPanResponderTerminate: endDrag,
    });
  });
  return {
    draggedHeight: drag.height,
    dragging: drag.dragging,
    panHandlers,
    resize: (height: number) => setDrag(idleAt(height)),
  };
}

function Categories({onNavigate}: {onNavigate: () => void}) {
  const categories = useAppSelector(selectCategories);
  const signedIn = useAppSelector(selectSignedIn);
  const theme = useTheme();
  const openCategory = (category: HomeCategory) => {
    onNavigate();
    openTarget(categoryTarget(category, {from: 'tabBar', signedIn}));
  };
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {categories.map(category => (
        <Pressable
          key={category.id}
          role="button"
          onPress={() => openCategory(category)}
          style={({pressed}) => [styles.category, pressed && styles.pressed]}
        >
          <Picture
            source={category.image}
            prefix="proxy_url"
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
            priority="high"
            style={styles.image}
          />
          <Text style={[styles.name, theme.type('medium', 13)]}>{category.name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const IMAGE_SIZE = moderateScale(50);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: Math.min(COLLAPSED_HEIGHT / 2, moderateScale(40)),
  },
  dragArea: {height: COLLAPSED_HEIGHT, paddingHorizontal: moderateScale(15), userSelect: 'none'},
  handleArea: {height: HANDLE_AREA_HEIGHT, alignItems: 'center', justifyContent: 'center'},
  handle: {width: moderateScale(40), height: moderateScaleVertical(5), borderRadius: radius.full},
  label: {fontSize: 11},
  list: {
    gap: moderateScaleVertical(20),
    paddingHorizontal: moderateScale(30),
    paddingTop: moderateScaleVertical(20),
    paddingBottom: moderateScaleVertical(30),
  },
  category: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(14)},
  pressed: {opacity: 0.5},
  image: {borderRadius: radius.full},
  name: {flex: 1},
});

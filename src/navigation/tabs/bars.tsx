import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {coloursOnSurface, coloursOnPrimary, floatingBarEdge} from './colours';
import {COLLAPSED_HEIGHT, ExpandingTabBar} from './ExpandingTabBar';
import {TAB_HEIGHT, TabRow, type TabBarProps} from './TabRow';

/** A docked bar in the tenant's primary colour. */
function GradientTabBar(props: TabBarProps) {
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  const backgroundColor = theme.dark ? theme.surface : theme.primary;
  return (
    <View style={[styles.docked, {backgroundColor, paddingBottom: Math.max(bottom, 8)}]}>
      <TabRow {...props} colours={coloursOnPrimary(theme)} />
    </View>
  );
}

const FLOATING_HEIGHT = TAB_HEIGHT + 2 * moderateScaleVertical(8);

const MIN_TAB_WIDTH = 61;

/** A pill widens on a narrow screen, so that its labels are not cut. */
const pillMargin = (preferred: number, {tabs}: TabBarProps) =>
  Math.max(8, Math.min(moderateScale(preferred), (width - tabs.length * MIN_TAB_WIDTH) / 2));

/** A floating pill in the tenant's primary colour. */
function FloatingPrimaryTabBar(props: TabBarProps) {
  const theme = useTheme();
  const bottom = useBottomGap();
  const backgroundColor = theme.dark ? theme.surface : theme.primary;
  return (
    <View
      style={[
        styles.pill,
        floatingBarEdge(theme),
        {marginHorizontal: pillMargin(25, props), bottom, backgroundColor},
      ]}
    >
      <TabRow {...props} colours={coloursOnPrimary(theme)} labelStyle={styles.smallLabel} />
    </View>
  );
}

/** A floating pill in the surface colour. */
function FloatingWhiteTabBar(props: TabBarProps) {
  const theme = useTheme();
  const bottom = useBottomGap();
  return (
    <View
      style={[
        styles.pill,
        floatingBarEdge(theme),
        {marginHorizontal: pillMargin(16, props), bottom, backgroundColor: theme.surface},
      ]}
    >
      <TabRow {...props} colours={coloursOnSurface(theme)} labelStyle={styles.smallLabel} />
    </View>
  );
}

/** A docked bar in the surface colour with rounded top corners. */
function RoundedTopTabBar(props: TabBarProps) {
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={{backgroundColor: theme.background}}>
      <View
        style={[styles.roundedTop, {backgroundColor: theme.surface, paddingBottom: Math.max(bottom, 12)}]}
      >
        <TabRow {...props} colours={coloursOnSurface(theme)} />
      </View>
    </View>
  );
}

/** Keeps floating bars clear of the system navigation area. */
const useBottomGap = () => Math.max(useSafeAreaInsets().bottom, moderateScaleVertical(10));

export type TabBarDesign = {
  Bar: ComponentType<TabBarProps>;
  /** The height of a bar that floats over the screens; 0 for a docked bar. */
  overlayHeight: number;
};

export const gradientBar: TabBarDesign = {Bar: GradientTabBar, overlayHeight: 0};

const designs: {[style: number]: TabBarDesign} = {
  2: {Bar: FloatingPrimaryTabBar, overlayHeight: FLOATING_HEIGHT},
  3: {Bar: ExpandingTabBar, overlayHeight: COLLAPSED_HEIGHT},
  4: {Bar: FloatingWhiteTabBar, overlayHeight: FLOATING_HEIGHT},
  5: {Bar: RoundedTopTabBar, overlayHeight: 0},
};

/** Falls back to the default bar for an unknown style, so that the cart and account stay reachable. */
export const getTabBarDesign = (style: unknown): TabBarDesign =>
  (typeof style === 'number' && designs[style]) || gradientBar;

const styles = StyleSheet.create({
  docked: {paddingTop: 8},
  pill: {
    position: 'absolute',
    start: 0,
    end: 0,
    paddingHorizontal: moderateScale(5),
    paddingVertical: moderateScaleVertical(8),
    borderRadius: radius.full,
  },
  roundedTop: {
    paddingTop: moderateScaleVertical(14),
    borderTopStartRadius: moderateScale(28),
    borderTopEndRadius: moderateScale(28),
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.08)',
  },
  smallLabel: {fontSize: 11},
});

import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {
  coloursOnPrimary,
  coloursOnSurface,
  floatingBarEdge,
  useFloatingBarGap,
  type TabColours,
} from './barStyles';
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

type PillProps = TabBarProps & {margin: number; backgroundColor: string; colours: TabColours};

/** A floating bar. It widens on a narrow screen, so that its labels are not cut. */
function FloatingPill({margin, backgroundColor, ...props}: PillProps) {
  const theme = useTheme();
  const bottom = useFloatingBarGap();
  const widestMargin = (width - props.tabs.length * MIN_TAB_WIDTH) / 2;
  const marginHorizontal = Math.max(8, Math.min(moderateScale(margin), widestMargin));
  return (
    <View style={[styles.pill, floatingBarEdge(theme), {marginHorizontal, bottom, backgroundColor}]}>
      <TabRow {...props} labelStyle={styles.smallLabel} />
    </View>
  );
}

function FloatingPrimaryTabBar(props: TabBarProps) {
  const theme = useTheme();
  const backgroundColor = theme.dark ? theme.surface : theme.primary;
  return (
    <FloatingPill
      {...props}
      margin={25}
      backgroundColor={backgroundColor}
      colours={coloursOnPrimary(theme)}
    />
  );
}

function FloatingWhiteTabBar(props: TabBarProps) {
  const theme = useTheme();
  return (
    <FloatingPill {...props} margin={16} backgroundColor={theme.surface} colours={coloursOnSurface(theme)} />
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

export type TabBarDesign = {
  Bar: ComponentType<TabBarProps>;
  /** The height of a bar that floats over the screens; 0 for a docked bar. */
  overlayHeight: number;
};

export const gradientBar: TabBarDesign = {Bar: GradientTabBar, overlayHeight: 0};

/** Functions, so that launch loads the expanding bar only for the tenants that use it. */
const designs: {[style: number]: () => TabBarDesign} = {
  2: () => ({Bar: FloatingPrimaryTabBar, overlayHeight: FLOATING_HEIGHT}),
  3: () => ({Bar: ExpandingTabBar, overlayHeight: COLLAPSED_HEIGHT}),
  4: () => ({Bar: FloatingWhiteTabBar, overlayHeight: FLOATING_HEIGHT}),
  5: () => ({Bar: RoundedTopTabBar, overlayHeight: 0}),
};

/** Falls back to the default bar for an unknown style, so that the cart and account stay reachable. */
export const getTabBarDesign = (style: unknown): TabBarDesign =>
  (typeof style === 'number' && designs[style]?.()) || gradientBar;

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

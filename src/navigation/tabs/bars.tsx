import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {onSurface, onTenantColour} from './colours';
import {COLLAPSED, ExpandingTabBar} from './ExpandingTabBar';
import {TAB_HEIGHT, TabRow, type TabBarProps} from './TabRow';

/** A flat strip in the tenant's colour. */
export function GradientTabBar(props: TabBarProps) {
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  const backgroundColor = theme.dark ? theme.surface : theme.primary;
  return (
    <View style={[styles.strip, {backgroundColor, paddingBottom: Math.max(bottom, 8)}]}>
      <TabRow {...props} colours={onTenantColour(theme)} />
    </View>
  );
}

const FLOATING = TAB_HEIGHT + 2 * moderateScaleVertical(8);

/** A pill in the tenant's colour over the screens. */
function FloatingPrimaryTabBar(props: TabBarProps) {
  const theme = useTheme();
  const bottom = useBottomGap();
  const backgroundColor = theme.dark ? theme.surface : theme.primary;
  return (
    <View style={[styles.pill, {marginHorizontal: moderateScale(25), bottom, backgroundColor}]}>
      <TabRow {...props} colours={onTenantColour(theme)} labelStyle={styles.small} />
    </View>
  );
}

/** The same in white. */
function FloatingWhiteTabBar(props: TabBarProps) {
  const theme = useTheme();
  const bottom = useBottomGap();
  return (
    <View
      style={[styles.pill, {marginHorizontal: moderateScale(16), bottom, backgroundColor: theme.surface}]}
    >
      <TabRow {...props} colours={onSurface(theme)} labelStyle={styles.small} />
    </View>
  );
}

/** A white strip with round shoulders. */
function RoundedTopTabBar(props: TabBarProps) {
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={{backgroundColor: theme.background}}>
      <View style={[styles.shoulders, {backgroundColor: theme.surface, paddingBottom: Math.max(bottom, 12)}]}>
        <TabRow {...props} colours={onSurface(theme)} />
      </View>
    </View>
  );
}

/** Floating bars keep clear of the phone's own buttons. */
const useBottomGap = () => Math.max(useSafeAreaInsets().bottom, moderateScaleVertical(10));

export type BarDesign = {
  Bar: ComponentType<TabBarProps>;
  /** Height of a bar that lies over the screens; 0 when it has a place of its own below them. */
  floats: number;
};

export const gradientBar: BarDesign = {Bar: GradientTabBar, floats: 0};

const designs: {[style: number]: BarDesign} = {
  2: {Bar: FloatingPrimaryTabBar, floats: FLOATING},
  3: {Bar: ExpandingTabBar, floats: COLLAPSED},
  4: {Bar: FloatingWhiteTabBar, floats: FLOATING},
  5: {Bar: RoundedTopTabBar, floats: 0},
};

/** A style without a bar of its own gets the first: cart and account must be reachable. */
export const barOf = (style: unknown): BarDesign =>
  (typeof style === 'number' && designs[style]) || gradientBar;

const shadow = '0 2px 12px rgba(0, 0, 0, 0.16)';

const styles = StyleSheet.create({
  strip: {paddingTop: 8},
  pill: {
    position: 'absolute',
    start: 0,
    end: 0,
    paddingHorizontal: moderateScale(5),
    paddingVertical: moderateScaleVertical(8),
    borderRadius: moderateScale(35.5),
    boxShadow: shadow,
  },
  shoulders: {
    paddingTop: moderateScaleVertical(14),
    borderTopStartRadius: moderateScale(28),
    borderTopEndRadius: moderateScale(28),
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.08)',
  },
  small: {fontSize: 11},
});

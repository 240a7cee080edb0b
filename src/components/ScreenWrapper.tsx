import type {AnimationObject} from 'lottie-react-native';
import type {ReactNode} from 'react';
import {StatusBar, StyleSheet, View, type StatusBarStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Strings} from '@/languages/strings';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {AnimatedLoaderModal} from './loaders/AnimatedLoaderModal';
import {BarLoaderOverlay} from './loaders/BarLoaderOverlay';

type Props = {
  children?: ReactNode;
  bgColor?: string;
  statusBarColor?: string;
  barStyle?: StatusBarStyle;
  /** Shows the `BarLoaderOverlay`. */
  isLoading?: boolean;
  withModal?: boolean;
  /** Shows the `AnimatedLoaderModal`, which blocks the whole app. */
  isLoadingB?: boolean;
  /** The modal's animation. */
  source?: AnimationObject;
  loadercolor?: string;
  loaderHeightWidth?: {height?: number; width?: number};
  /** Extends the content under a floating tab bar. The content must then add the bottom inset itself. */
  extendsUnderTabBar?: boolean;
  /** Extends the content under the status bar. The content must then add the top inset itself. */
  extendsUnderStatusBar?: boolean;
};

/** The root view of every screen. Applies the safe-area insets and renders either kind of loader on top. */
export function ScreenWrapper({
  children,
  bgColor,
  statusBarColor,
  barStyle = 'dark-content',
  isLoading,
  withModal,
  isLoadingB = false,
  source,
  loadercolor,
  loaderHeightWidth,
  extendsUnderTabBar,
  extendsUnderStatusBar,
}: Props) {
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const statusBarBackground = theme.dark ? theme.background : (statusBarColor ?? theme.background);
  // The bottom inset, where a floating tab bar sits, gets the page's background colour.
  const pageStyle = {
    paddingBottom: extendsUnderTabBar ? 0 : insets.bottom,
    backgroundColor: bgColor ?? theme.background,
  };
  return (
    <View style={[styles.flex, pageStyle]}>
      <StatusBar barStyle={theme.dark ? 'light-content' : barStyle} />
      <View style={{height: extendsUnderStatusBar ? 0 : insets.top, backgroundColor: statusBarBackground}} />
      <View style={styles.flex}>{children}</View>
      <BarLoaderOverlay isLoading={isLoading} withModal={withModal} />
      <AnimatedLoaderModal
        visible={isLoadingB}
        source={source}
        loaderTitle={Strings.LOADING}
        containerColor={theme.surface}
        loadercolor={loadercolor ?? theme.accent}
        animationStyle={{width: moderateScale(40), height: moderateScaleVertical(40), ...loaderHeightWidth}}
      />
    </View>
  );
}

const styles = StyleSheet.create({flex: {flex: 1}});

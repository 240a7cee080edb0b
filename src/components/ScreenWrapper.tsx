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
  isLoading?: boolean;
  withModal?: boolean;
  isLoadingB?: boolean;
  source?: AnimationObject;
  loadercolor?: string;
  loaderHeightWidth?: {height?: number; width?: number};
  /** Lets the content run on below a floating tab bar: its end must then leave the bottom inset free itself. */
  underBar?: boolean;
};

/** The outermost part of every screen: clear of notches and system bars, with either kind of loader on top. */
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
  underBar,
}: Props) {
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const ground = theme.dark ? theme.background : (statusBarColor ?? theme.background);
  // What lies below the content, a floating tab bar for one, stands on the colour of the page.
  const page = {paddingBottom: underBar ? 0 : insets.bottom, backgroundColor: bgColor ?? theme.background};
  return (
    <View style={[styles.fills, page]}>
      <StatusBar barStyle={theme.dark ? 'light-content' : barStyle} />
      <View style={{height: insets.top, backgroundColor: ground}} />
      <View style={styles.fills}>{children}</View>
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

const styles = StyleSheet.create({fills: {flex: 1}});

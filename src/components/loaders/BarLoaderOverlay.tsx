/*
 * Draws the bars over a half-transparent backdrop that follows the dark or light theme, either in
 * an `Overlay` above the whole app or as a plain view inside the parent.
 */
import {StyleSheet, View} from 'react-native';
import {Strings} from '@/languages/strings';
import {fill} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {Overlay} from '../overlays/Overlay';
import {BarsIndicator} from './BarsIndicator';

type Props = {
  isLoading?: boolean;
  /** Covers tab bars too, not only the screen. */
  withModal?: boolean;
};

/** A translucent loading overlay for a screen that is reloading. */
export function BarLoaderOverlay({isLoading = false, withModal}: Props) {
  const {dark, accent} = useTheme();
  const backdropColor = dark ? 'rgba(18, 18, 18, 0.5)' : 'rgba(255, 255, 255, 0.5)';
  // `Overlay` is rendered even when `isLoading` is false, because it has to see `visible` turn
  // false to remove its content.
  if (withModal) {
    return (
      <Overlay label={Strings.LOADING} visible={isLoading} animation="none" backdropColor={backdropColor}>
        <View style={styles.centered}>
          <BarsIndicator color={accent} />
        </View>
      </Overlay>
    );
  }
  // This view belongs to the parent's own tree, so it appears and goes at once, without an
  // overlay's focus handling.
  return isLoading ? (
    <View style={[fill, styles.centered, {backgroundColor: backdropColor}]}>
      <BarsIndicator color={accent} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({centered: {alignItems: 'center', justifyContent: 'center'}});

import {StyleSheet, View} from 'react-native';
import {fill} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {Overlay} from '../overlays/Overlay';
import {BarsIndicator} from './BarsIndicator';

type Props = {
  isLoading?: boolean;
  /** Covers tab bars too, not only the screen. */
  withModal?: boolean;
};

/** A thin veil over a screen that loads again. */
export function BarLoaderOverlay({isLoading = false, withModal}: Props) {
  const {dark, accent} = useTheme();
  const veil = dark ? 'rgba(18, 18, 18, 0.5)' : 'rgba(255, 255, 255, 0.5)';
  if (withModal) {
    return (
      <Overlay visible={isLoading} motion="none" backdrop={veil}>
        <View style={styles.middle}>
          <BarsIndicator color={accent} />
        </View>
      </Overlay>
    );
  }
  return isLoading ? (
    <View style={[fill, styles.middle, {backgroundColor: veil}]}>
      <BarsIndicator color={accent} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({middle: {alignItems: 'center', justifyContent: 'center'}});

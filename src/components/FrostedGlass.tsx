import {BlurView} from 'expo-blur';
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {fill} from '@/theme/common';

/**
 * A blurred backdrop for white text over an image. The blur takes on the image's colours and covers its own
 * `backgroundColor`, so a dark child view keeps the text readable on light images.
 */
export const FrostedGlass = ({style, children}: {style: StyleProp<ViewStyle>; children: ReactNode}) => (
  <BlurView intensity={20} tint="dark" style={[styles.glass, style]}>
    <View style={[fill, styles.shade]} />
    {children}
  </BlurView>
);

const styles = StyleSheet.create({
  glass: {overflow: 'hidden'},
  shade: {backgroundColor: 'rgba(20, 24, 28, 0.5)'},
});

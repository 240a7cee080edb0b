import {BlurView} from 'expo-blur';
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {fill} from '@/theme/common';

/**
 * Frosted glass for white words on a picture. Blur alone takes the picture's colour, and the glass paints over a ground
 * of its own: the shade in it keeps the words readable on pale pictures too.
 */
export const Frosted = ({style, children}: {style: StyleProp<ViewStyle>; children: ReactNode}) => (
  <BlurView intensity={20} tint="dark" style={[styles.glass, style]}>
    <View style={[fill, styles.shade]} />
    {children}
  </BlurView>
);

const styles = StyleSheet.create({
  glass: {overflow: 'hidden'},
  shade: {backgroundColor: 'rgba(20, 24, 28, 0.5)'},
});

import type {ReactNode} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {app} from '@/platform/app';

const dir = app.isRTL() ? 'rtl' : 'ltr';
document.documentElement.dir = dir;

/** A browser must be told the writing direction: styles and children follow the element that bears it. */
export function Direction({children}: {children: ReactNode}) {
  return (
    <View {...({dir} as ViewProps)} style={styles.fills}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({fills: {flex: 1}});

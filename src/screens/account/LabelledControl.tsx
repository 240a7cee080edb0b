/*
 * Stacks a small secondary label above whatever control it is given. The label is plain text and
 * is not tied to the control, so the control needs its own accessibility label.
 */
import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** A control with its label above it. */
export function LabelledControl({label, children}: {label: string; children: ReactNode}) {
  const styles = useStyles();
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      {children}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  label: {...t.type('regular', 13, t.textSecondary), marginBottom: moderateScaleVertical(8)},
}));

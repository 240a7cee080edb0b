/*
 * Stacks a faint caption and its children in a padded block.
 */
import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {makeStyles} from '@/theme/styles';

/** One widget in one state, with its name. */
export function Show({name, children}: {name: string; children: ReactNode}) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

/**
 * A child needs a horizontal margin of -16 to reach past this padding to the edges of the block.
 */
const useStyles = makeStyles(t => ({
  block: {paddingHorizontal: 16, paddingBottom: 20},
  name: {fontFamily: t.fonts.regular, fontSize: 10, color: t.textFaint, marginBottom: 6, textAlign: 'auto'},
}));

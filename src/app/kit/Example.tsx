/*
 * Puts a small muted caption above whatever children it is given, inside a padded block.
 */
import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {makeStyles} from '@/theme/styles';

/** A labelled example of a component. */
export function Example({name, children}: {name: string; children: ReactNode}) {
  const styles = useStyles();
  return (
    <View style={styles.container}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

/**
 * `Example` reads this constant on render, after the module has loaded, so it can be declared
 * below its user.
 */
const useStyles = makeStyles(t => ({
  container: {paddingHorizontal: 16, paddingBottom: 20},
  name: {fontFamily: t.fonts.regular, fontSize: 10, color: t.textMuted, marginBottom: 6, textAlign: 'auto'},
}));

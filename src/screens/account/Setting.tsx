import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Something that can be set, under its name. */
export function Setting({caption, children}: {caption: string; children: ReactNode}) {
  const styles = useStyles();
  return (
    <View>
      <Text style={styles.caption}>{caption}</Text>
      {children}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  caption: {...t.type('regular', 13, t.textSoft), marginBottom: moderateScaleVertical(8)},
}));

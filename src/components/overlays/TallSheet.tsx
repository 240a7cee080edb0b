import type {ReactNode} from 'react';
import {View, type ViewStyle} from 'react-native';
import {height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {SheetHeader} from './SheetHeader';

type Props = {title: string | undefined; onClose: () => void; headerStyle?: ViewStyle; children: ReactNode};

/** A titled sheet that covers most of the screen, whatever its content. It shrinks for the keyboard. */
export function TallSheet({title, onClose, headerStyle, children}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.sheet}>
      <SheetHeader title={title} onClose={onClose} style={headerStyle} />
      {children}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  sheet: {
    height: height * 0.9,
    flexShrink: 1,
    borderTopStartRadius: t.radius.xxl,
    borderTopEndRadius: t.radius.xxl,
    backgroundColor: t.surface,
  },
}));

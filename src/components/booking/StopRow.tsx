/*
 * Lays out one stop as three columns: a rail, a bordered field and a narrow action area. The
 * parent owns the list of stops and tells each row its place in it, which decides how the rail is
 * drawn. Stacked rows look joined because each draws its own piece of the line above and below its
 * marker.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  isFirst: boolean;
  /**
   * The last stop has a square marker, the others a round one. A row that is both first and last
   * shows a lone square without lines.
   */
  isLast: boolean;
  /** Marks the row that receives the next chosen place. */
  isCurrent: boolean;
  /**
   * Takes precedence over `onRemove`: if both are given, the button adds. With neither, there is
   * no button.
   */
  onAdd?: () => void;
  onRemove?: () => void;
  /** The row's input. */
  children: ReactNode;
};

/** One row of a stops form: its marker on the line that joins the stops, its input, and a button to add or remove. */
export function StopRow({isFirst, isLast, isCurrent, onAdd, onRemove, children}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        <View style={[styles.line, isFirst && styles.hidden]} />
        <View style={[styles.marker, !isLast && styles.round]} />
        <View style={[styles.line, isLast && styles.hidden]} />
      </View>
      <View style={[styles.field, isCurrent && styles.current]}>{children}</View>
      <View style={styles.action}>
        {onAdd || onRemove ? (
          <HeaderIcon
            icon={ImageMap.icAdd}
            onPress={onAdd ?? onRemove}
            accessibilityLabel={onAdd ? Strings.ADD_A_STOP : Strings.REMOVE}
            iconStyle={!onAdd && styles.cross}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * `hidden` uses opacity so that an unseen line still takes up its half of the rail and the marker
 * stays centred. `action` has a fixed width, which keeps the fields equally wide with or without a
 * button. `cross` turns the plus icon by 45 degrees into a removal sign.
 */
const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', alignItems: 'center', paddingStart: gutter, paddingEnd: 4},
  rail: {alignSelf: 'stretch', alignItems: 'center', gap: 4, marginEnd: moderateScale(12)},
  line: {flex: 1, width: 1, backgroundColor: t.textMuted},
  hidden: {opacity: 0},
  marker: {width: 8, height: 8, backgroundColor: t.accent},
  round: {borderRadius: t.radius.full},
  field: {
    flex: 1,
    flexDirection: 'row',
    minHeight: 44,
    marginVertical: 4,
    borderWidth: 1,
    borderRadius: t.radius.md,
    borderColor: t.surfaceVariant,
    backgroundColor: t.surfaceVariant,
  },
  current: {borderColor: t.accent},
  action: {width: 44},
  cross: {transform: [{rotate: '45deg'}]},
}));

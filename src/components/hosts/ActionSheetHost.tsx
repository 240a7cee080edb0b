/*
 * Shows the action sheets that other code sends through `actionSheets`. The host keeps the current
 * sheet in state, and `OptionList` draws its options. Picking an option, pressing back and tapping
 * the backdrop all end in `pick`, which hides the sheet and reports an index to its `onPick`.
 */
import {useEffect, useState} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Strings} from '@/languages/strings';
import {height, moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {actionSheets, type ActionSheet} from '@/utils/feedback/dialogs';
import {Overlay} from '../overlays/Overlay';
import {Tap} from '../Tap';

export function ActionSheetHost() {
  const [sheet, setSheet] = useState<ActionSheet>();
  // `listen` returns the function that stops listening, which the effect passes on as its cleanup.
  useEffect(() => actionSheets.listen(setSheet), []);

  // Clears the state before calling `onPick`. In the other order, a sheet that `onPick` opens at
  // once would be cleared again.
  const pick = (index: number) => {
    setSheet(undefined);
    sheet?.onPick(index);
  };
  // Without a cancel option, closing reports -1, which is no option's index.
  const close = () => pick(sheet?.cancelIndex ?? -1);

  return (
    <Overlay
      label={sheet?.title || Strings.SELECT}
      visible={sheet !== undefined}
      position="bottom"
      onBack={close}
      onBackdropPress={close}
    >
      {sheet ? <OptionList sheet={sheet} onPick={pick} /> : null}
    </Overlay>
  );
}

/**
 * Draws the cancel option in a card of its own below the others, wherever it stands in `options`.
 */
function OptionList({sheet, onPick}: {sheet: ActionSheet; onPick: (index: number) => void}) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // `index` is the position in the full list. With Camera, Cancel and Gallery and a `cancelIndex`
  // of 1, Gallery still reports 2.
  const renderOption = (text: string, index: number) => (
    <Tap key={index} onPress={() => onPick(index)} style={styles.option}>
      <Text style={[styles.text, index === sheet.destructiveIndex && styles.destructive]}>{text}</Text>
    </Tap>
  );
  // The default of -1 matches no option, so all stay in the list, and `cancelLabel` is undefined,
  // which leaves out the second card.
  const {cancelIndex = -1} = sheet;
  const cancelLabel = sheet.options[cancelIndex];
  return (
    <View style={[styles.sheet, {paddingBottom: bottom + 8}]}>
      <View style={styles.card}>
        {sheet.title ? <Text style={styles.title}>{sheet.title}</Text> : null}
        <ScrollView bounces={false} style={styles.scroll}>
          {sheet.options.map((text, index) => (index === cancelIndex ? null : renderOption(text, index)))}
        </ScrollView>
      </View>
      {cancelLabel === undefined ? null : (
        <View style={[styles.card, styles.cancel]}>{renderOption(cancelLabel, cancelIndex)}</View>
      )}
    </View>
  );
}

/**
 * On a screen 800 high the sheet takes at most 680; beyond that the first card shrinks and its
 * list scrolls.
 */
const useStyles = makeStyles(t => ({
  sheet: {paddingHorizontal: 10, gap: 8, maxHeight: height * 0.85},
  card: {borderRadius: t.radius.lg, overflow: 'hidden', backgroundColor: t.surface, flexShrink: 1},
  cancel: {flexShrink: 0}, // a long list would leave no height for it
  scroll: {flexGrow: 0},
  title: {...t.type('regular', 12, t.textMuted), textAlign: 'center', padding: moderateScale(14)},
  option: {
    minHeight: 54,
    justifyContent: 'center',
    paddingHorizontal: moderateScale(16),
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: t.border,
    marginBottom: -1,
  },
  text: {...t.type('medium', 14), textAlign: 'center'},
  destructive: {color: t.danger},
}));

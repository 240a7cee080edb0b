/*
 * Turns the cart into a list of tables, shows the one whose id equals model.table, and passes a
 * new choice to the model. The row holds no selection itself, so the label follows the model.
 */
import {Image, Text, type StyleProp, type ViewStyle} from 'react-native';
import {Tap} from '@/components/Tap';
import {tableChoices} from '@/domain/cart/tables';
import {Strings} from '@/languages/strings';
import {selectServiceMode, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {showActionSheet} from '@/utils/feedback/dialogs';
import type {CartContentProps} from './CartFrame';

/** The table picker, for dine-in only. */
export function TableRow({cart, model, style}: CartContentProps & {style?: StyleProp<ViewStyle>}) {
  const styles = useCardStyles();
  const isDineIn = useAppSelector(selectServiceMode) === 'dine_in';
  const isSignedIn = useAppSelector(selectSignedIn);
  const tables = tableChoices(cart);
  if (!isDineIn || !isSignedIn || !tables.length) return null;
  // Undefined when no id matches, and the label then falls back to the prompt.
  const selected = tables.find(table => table.id === model.table);

  async function openPicker() {
    // Cancel comes last, so its index equals the number of tables. With three tables it is 3,
    // tables[3] is undefined, and nothing is selected.
    const options = [...tables.map(table => table.label), Strings.CANCEL];
    const table = tables[await showActionSheet({title: Strings.TABLE, options, cancelIndex: tables.length})];
    if (table) await model.selectTable(table);
  }

  return (
    <Tap onPress={openPicker} disabled={model.busy} style={[styles.row, style]}>
      <Image source={ImageMap.dineIn} style={styles.icon} />
      <Text style={[styles.text, styles.flex]}>
        {selected?.label ?? `${Strings.PLEASE_SELECT}: ${Strings.TABLE}`}
      </Text>
      <Image source={ImageMap.dropDownSingle} style={styles.arrow} />
    </Tap>
  );
}

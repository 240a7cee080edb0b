import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import type {CartDetail} from '@/domain/cart/records';
import {tableChoices} from '@/domain/cart/tables';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {selectServiceMode, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';
import {showActionSheet} from '@/utils/feedback/dialogs';

type Props = {cart: CartDetail; model: CartModel};

/** The delivery address (or the vendor's, for takeaway and dine-in), the table and the clear button. */
export function CartHeader({cart, model}: Props) {
  const styles = useCardStyles();
  const {address, openPicker} = model.address;
  return (
    <View style={styles.card}>
      <Tap
        onPress={cart.address ? undefined : openPicker}
        disabled={Boolean(cart.address)}
        style={styles.row}
      >
        <Image source={ImageMap.locationSmall} style={styles.icon} />
        <View style={styles.flex}>
          <Text style={styles.caption}>{cart.address ? `${Strings.ADDRESS}:` : Strings.DELIVERYAT}</Text>
          <Text numberOfLines={2} style={styles.text}>
            {cart.address || address?.address || Strings.ADD_ADDRESS}
          </Text>
        </View>
        {cart.address ? null : <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} />}
      </Tap>
      <TableRow cart={cart} model={model} />
      <ClearCartButton onPress={() => void model.clear()} />
    </View>
  );
}

/** The table picker, for dine-in only. */
function TableRow({cart, model}: Props) {
  const styles = useCardStyles();
  const isDineIn = useAppSelector(selectServiceMode) === 'dine_in';
  const isSignedIn = useAppSelector(selectSignedIn);
  const tables = tableChoices(cart);
  if (!isDineIn || !isSignedIn || !tables.length) return null;
  const selected = tables.find(table => table.id === model.table);

  async function openPicker() {
    const options = [...tables.map(table => table.label), Strings.CANCEL];
    const table = tables[await showActionSheet({title: Strings.TABLE, options, cancelIndex: tables.length})];
    if (table) await model.selectTable(table);
  }

  return (
    <Tap onPress={openPicker} style={styles.row}>
      <Image source={ImageMap.dineIn} style={styles.icon} />
      <Text style={[styles.text, styles.flex]}>
        {selected?.label ?? `${Strings.PLEASE_SELECT}: ${Strings.TABLE}`}
      </Text>
      <Image source={ImageMap.dropDownSingle} style={styles.arrow} />
    </Tap>
  );
}

function ClearCartButton({onPress}: {onPress: () => void}) {
  const card = useCardStyles();
  const styles = useStyles();
  return (
    <Tap onPress={onPress} style={styles.clearButton}>
      <Text style={card.link}>{Strings.CLEARCART}</Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  clearButton: {
    minHeight: 40,
    marginTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
}));

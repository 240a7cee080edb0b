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
import {pickAction} from '@/utils/feedback/dialogs';

type Props = {cart: CartDetail; model: CartModel};

/** Where the order goes, or where the customer goes for it; and the way to an empty cart. */
export function CartHeader({cart, model}: Props) {
  const styles = useCardStyles();
  const {address, pick} = model.address;
  return (
    <View style={styles.card}>
      <Tap onPress={cart.address ? undefined : pick} disabled={Boolean(cart.address)} style={styles.row}>
        <Image source={ImageMap.locationSmall} style={styles.icon} />
        <View style={styles.grows}>
          <Text style={styles.soft}>{cart.address ? `${Strings.ADDRESS}:` : Strings.DELIVERYAT}</Text>
          <Text numberOfLines={2} style={styles.text}>
            {cart.address || address?.address || Strings.ADD_ADDRESS}
          </Text>
        </View>
        {cart.address ? null : <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} />}
      </Tap>
      <Tables cart={cart} model={model} />
      <ClearBand onPress={() => void model.clear()} />
    </View>
  );
}

/** In a restaurant: which table the waiter looks for. */
function Tables({cart, model}: Props) {
  const styles = useCardStyles();
  const isInside = useAppSelector(selectServiceMode) === 'dine_in';
  const isSignedIn = useAppSelector(selectSignedIn);
  const tables = tableChoices(cart);
  if (!isInside || !isSignedIn || !tables.length) return null;
  const chosen = tables.find(table => table.id === model.table);

  async function choose() {
    const options = [...tables.map(table => table.label), Strings.CANCEL];
    const table = tables[await pickAction({title: Strings.TABLE, options, cancelIndex: tables.length})];
    if (table) await model.chooseTable(table);
  }

  return (
    <Tap onPress={choose} style={styles.row}>
      <Image source={ImageMap.dineIn} style={styles.icon} />
      <Text style={[styles.text, styles.grows]}>
        {chosen?.label ?? `${Strings.PLEASE_SELECT}: ${Strings.TABLE}`}
      </Text>
      <Image source={ImageMap.dropDownSingle} style={styles.arrow} />
    </Tap>
  );
}

function ClearBand({onPress}: {onPress: () => void}) {
  const card = useCardStyles();
  const styles = useStyles();
  return (
    <Tap onPress={onPress} style={styles.band}>
      <Text style={card.link}>{Strings.CLEARCART}</Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  band: {
    minHeight: 40,
    marginTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
}));

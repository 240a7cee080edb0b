import {ScrollView, Text, View} from 'react-native';
import {Stepper} from '@/components/buttons/Stepper';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import type {CustomisedCartLine, Product} from '@/domain/catalogue/product';
import {productTitle} from '@/domain/catalogue/productView';
import {shownQuantity} from '@/domain/menu/inlineLines';
import {currencySign} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useObservable} from '@/utils/observable';
import type {InlineCartController} from './createInlineCart';

type Props = {cart: InlineCartController; product: Product};

/** Lists the cart lines of one product that differ in variant or add-ons, each with its own stepper. */
export function CustomisedLinesModal({cart, product, lines}: Props & {lines: readonly CustomisedCartLine[]}) {
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      <SheetHeader title={`${Strings.CUSTOMIZZATION_FOR} ${productTitle(product)}`} onClose={cart.dismiss} />
      <ScrollView bounces={false}>
        {lines.map(line => (
          <Line key={line.id} cart={cart} product={product} line={line} />
        ))}
      </ScrollView>
    </View>
  );
}

function Line({cart, product, line}: Props & {line: CustomisedCartLine}) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  const quantity = useObservable(cart.lines, lines => {
    const current = lines.find(({id}) => id === Number(line.id));
    return current && shownQuantity(current);
  });
  if (!quantity) return null;
  const price = line.pvariant?.price;
  return (
    <View role="group" style={styles.line}>
      <View style={styles.texts}>
        <Text style={styles.title}>{line.product?.title?.trim()}</Text>
        {price ? <Text style={styles.price}>{`${currencySign(currency)}${price}`}</Text> : null}
        {line.addon_set?.map((set, setIndex) => (
          <View key={setIndex} style={styles.set}>
            <Text style={styles.setTitle}>{set.addon_set_translation_title}</Text>
            {set.options?.map((option, index) => (
              <Text key={index} style={styles.option}>
                {option.option_translation_title}
              </Text>
            ))}
          </View>
        ))}
      </View>
      <Stepper
        quantity={quantity}
        onDecrement={() => cart.stepDifferingLine(product, line.id, -1)}
        onIncrement={() => cart.stepDifferingLine(product, line.id, 1)}
        style={styles.stepper}
      />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  panel: {maxHeight: height * 0.7},
  line: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderTopColor: t.border,
  },
  texts: {flex: 1, gap: 2},
  title: t.type('medium', 14),
  price: t.type('regular', 13),
  set: {marginTop: 4},
  setTitle: {...t.type('medium', 11, t.textSecondary), textTransform: 'capitalize'},
  option: t.type('regular', 11, t.textMuted),
  stepper: {width: 104},
}));

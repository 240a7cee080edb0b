import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {variantPrice} from '@/domain/catalogue/productView';
import type {Numeric} from '@/domain/flag';
import type {ImagePrefix, ImageRef} from '@/domain/image';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {rightToLeft} from '@/theme/direction';
import {tabularNums} from '@/theme/fonts';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type ChoicesProps = {
  /** The selected variant options, e.g. size and colour. */
  options?: readonly {title: string; option: string}[] | null;
  addons?:
    readonly {addon_title: string; option_title: string; price?: Numeric; multiplier?: Numeric}[] | null;
};

type Props = ChoicesProps & {
  image: ImageRef | null | undefined;
  imagePrefix?: ImagePrefix;
  title: string | undefined;
  amount: Numeric | null | undefined;
  /** A stepper or a plain number. */
  quantity: ReactNode;
};

const IMAGE_SIZE = moderateScale(76);

/** A product in a cart or an order, with its options, add-ons and line total. */
export function ProductLine({image, imagePrefix, title, options, addons, amount, quantity}: Props) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  return (
    <View style={styles.line}>
      <Picture
        source={image}
        prefix={imagePrefix}
        width={IMAGE_SIZE}
        height={IMAGE_SIZE}
        fallback={ImageMap.patternOne}
        style={styles.image}
      />
      <View style={styles.text}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <ProductChoices options={options} addons={addons} />
        <View style={[styles.row, styles.footer]}>
          {quantity}
          <Text style={styles.amount}>{money(currency, amount)}</Text>
        </View>
      </View>
    </View>
  );
}

/** The variant options and add-ons of a line, one per row. */
export function ProductChoices({options, addons}: ChoicesProps) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  return (
    <>
      {options?.map(({title: name, option}) => (
        <Text key={name} style={styles.detail}>
          {name} ({isolateBidi(option)})
        </Text>
      ))}
      {addons?.length ? <Text style={styles.detail}>{Strings.EXTRA}</Text> : null}
      {addons?.map(addon => (
        <View key={`${addon.addon_title} ${addon.option_title}`} style={styles.row}>
          <Text style={[styles.detail, styles.shrink]}>
            {addon.addon_title} ({isolateBidi(addon.option_title)})
          </Text>
          <Text style={styles.detail}>{money(currency, variantPrice(addon))}</Text>
        </View>
      ))}
    </>
  );
}

/** Wraps the string in Unicode bidi isolates. Otherwise "500 g" is reordered inside right-to-left text. */
const isolateBidi = (text: string) => (rightToLeft ? `\u2068${text}\u2069` : text);

const useStyles = makeStyles(t => ({
  line: {flexDirection: 'row', gap: moderateScale(12), paddingVertical: moderateScaleVertical(12)},
  image: {borderRadius: t.radius.md},
  text: {flex: 1, gap: 2},
  title: t.type('medium', 13),
  detail: t.type('regular', 11, t.textSecondary),
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: moderateScale(8)},
  shrink: {flexShrink: 1},
  footer: {flexWrap: 'wrap', marginTop: 'auto', paddingTop: moderateScaleVertical(6)},
  amount: {...t.type('bold', 13), ...tabularNums},
}));

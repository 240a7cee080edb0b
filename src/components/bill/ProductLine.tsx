import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import type {Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {rightToLeft} from '@/theme/direction';
import {alignedFigures} from '@/theme/fonts';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  picture: ImageRef | null | undefined;
  title: string | undefined;
  /** What was chosen of it: size, colour. */
  options?: readonly {title: string; option: string}[];
  addons?: readonly {addon_title: string; option_title: string; price?: Numeric; multiplier?: Numeric}[];
  amount: Numeric | null | undefined;
  /** How many: a stepper, or a number. */
  quantity: ReactNode;
};

const PICTURE = moderateScale(76);

/** One thing that is ordered, with what was chosen of it and what it costs in all. */
export function ProductLine({picture, title, options = [], addons = [], amount, quantity}: Props) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  return (
    <View style={styles.line}>
      <Picture
        of={picture}
        width={PICTURE}
        height={PICTURE}
        fallback={ImageMap.patternOne}
        style={styles.picture}
      />
      <View style={styles.text}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {options.map(({title: name, option}) => (
          <Text key={name} style={styles.detail}>
            {name} ({apart(option)})
          </Text>
        ))}
        {addons.length ? <Text style={styles.detail}>{Strings.EXTRA}</Text> : null}
        {addons.map(addon => (
          <View key={`${addon.addon_title} ${addon.option_title}`} style={styles.row}>
            <Text style={[styles.detail, styles.shrinks]}>
              {addon.addon_title} ({apart(addon.option_title)})
            </Text>
            {addon.price === undefined ? null : (
              <Text style={styles.detail}>
                {money(currency, Number(addon.price) * Number(addon.multiplier ?? 1))}
              </Text>
            )}
          </View>
        ))}
        <View style={[styles.row, styles.foot]}>
          {quantity}
          <Text style={styles.amount}>{money(currency, amount)}</Text>
        </View>
      </View>
    </View>
  );
}

/** A text with a direction of its own: "500 g" would turn around within an Arabic line. */
const apart = (text: string) => (rightToLeft ? `\u2068${text}\u2069` : text);

const useStyles = makeStyles(t => ({
  line: {flexDirection: 'row', gap: moderateScale(12), paddingVertical: moderateScaleVertical(12)},
  picture: {borderRadius: t.radius.md},
  text: {flex: 1, gap: 2},
  title: t.type('medium', 13),
  detail: t.type('regular', 11, t.textSoft),
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: moderateScale(8)},
  shrinks: {flexShrink: 1},
  foot: {marginTop: 'auto', paddingTop: moderateScaleVertical(6)},
  amount: {...t.type('bold', 13), ...alignedFigures},
}));

import {ScrollView, Text, View} from 'react-native';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Tap} from '@/components/Tap';
import {isChosen, type Tip, type TipOffer} from '@/domain/cart/tip';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  offers: readonly TipOffer[];
  tip: Tip;
  onTap: (offer: TipOffer | 'custom') => void;
  onType: (amount: string) => void;
};

/** Offered tips, and a field for an own amount. */
export function TipChooser({offers, tip, onTap, onType}: Props) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  const isOwn = tip?.offer === 'custom';
  const chip = (offer: TipOffer | 'custom', text: string, label?: string) => {
    const chosen = isChosen(tip, offer);
    return (
      <Tap
        key={text + label}
        onPress={() => onTap(offer)}
        accessibilityState={{selected: chosen}}
        style={[styles.chip, chosen && styles.chosen]}
      >
        <Text style={[styles.value, chosen && styles.onChosen]}>{text}</Text>
        {label ? <Text style={[styles.label, chosen && styles.onChosen]}>{label}</Text> : null}
      </Tap>
    );
  };
  return (
    <View style={styles.block}>
      <Text style={styles.question}>{Strings.DOYOUWANTTOGIVEATIP}</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {offers.map(offer => chip(offer, money(currency, offer.value), offer.label))}
        {chip('custom', Strings.CUSTOM)}
      </ScrollView>
      {isOwn ? (
        <BorderedTextInput
          autoFocus={tip.amount === ''}
          value={String(tip.amount)}
          onChangeText={onType}
          maxLength={5}
          inputMode="decimal"
          returnKeyType="done"
          placeholder={Strings.ENTER_CUSTOM_AMOUNT}
          accessibilityLabel={Strings.ENTER_CUSTOM_AMOUNT}
          marginBottom={8}
        />
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  block: {marginVertical: moderateScaleVertical(8)},
  question: t.type('medium', 12),
  chips: {flexGrow: 1, gap: moderateScale(6), paddingVertical: moderateScaleVertical(10)},
  chip: {
    flexGrow: 1,
    minWidth: 56,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(8),
    paddingVertical: 6,
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
  chosen: {backgroundColor: t.primary},
  value: {...t.type('medium', 12, t.accent), textAlign: 'center'},
  label: t.type('regular', 10, t.textSoft),
  onChosen: {color: t.onPrimary},
}));

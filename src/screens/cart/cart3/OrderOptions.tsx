import {Image, Text, View} from 'react-native';
import {TipChooser, TipInput} from '@/components/bill/TipChooser';
import {Tap} from '@/components/Tap';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import type {OrderDetailsModel} from '@/models/cart/useOrderDetails';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {CartContentProps} from '../CartFrame';

/** The suggested tips, or only the input if there is nothing else to pay. A tip that is charged is always shown. */
export function TipCard({cart, model: {tip}}: CartContentProps) {
  const card = useCardStyles();
  const styles = useStyles();
  const isEnabled = useAppSelector(state => isSet(selectPreferences(state).tip_before_order));
  const options = cart.tip ?? [];
  if (!(isEnabled && options.length) && !tip.selected) return null;
  if (Number(cart.total_payable_amount)) {
    return (
      <View style={[card.card, styles.slim]}>
        <TipChooser
          options={options}
          tip={tip.selected}
          onSelect={tip.select}
          onChangeAmount={tip.setCustomAmount}
        />
      </View>
    );
  }
  return (
    <View style={[card.card, styles.inputOnly]}>
      <Text style={card.text}>{Strings.DOYOUWANTTOGIVEATIP}</Text>
      <TipInput value={String(tip.selected?.amount ?? '')} onChangeText={tip.setCustomAmount} />
    </View>
  );
}

export function GiftRow({details: {isGift, toggleGift}}: {details: OrderDetailsModel}) {
  const card = useCardStyles();
  const isEnabled = useAppSelector(state => isSet(selectPreferences(state).gifting));
  if (!isEnabled) return null;
  return (
    <Tap
      onPress={toggleGift}
      accessibilityRole="checkbox"
      accessibilityState={{checked: isGift}}
      style={[card.card, card.row]}
    >
      <Image source={isGift ? ImageMap.checkBox2Active : ImageMap.checkBox2InActive} style={card.icon} />
      <Image source={ImageMap.icGiftIcon} style={card.icon} />
      <Text style={[card.text, card.flex]}>{Strings.DOES_THIS_INCLUDE_GIFT}</Text>
    </Tap>
  );
}

const useStyles = makeStyles(() => ({
  slim: {paddingTop: moderateScaleVertical(6), paddingBottom: 0},
  inputOnly: {gap: moderateScaleVertical(10), paddingBottom: moderateScaleVertical(6)},
}));

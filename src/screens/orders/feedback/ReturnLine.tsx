/*
 * Shows an ordered product in one compact row, with the picture sized by the caller. The title is
 * passed in separately from the line, which leaves the choice of name to the caller.
 */
import {Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import type {OrderVendorProduct} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {radius} from '@/theme/tokens';

type Props = {line: OrderVendorProduct; title: string | null | undefined; size: number};

/** An ordered product's picture, name and quantity, and the status of its return if there is one. */
export function ReturnLine({line, title, size}: Props) {
  const card = useCardStyles();
  // The conditions end in null because a quantity of 0 used with && would leave a bare number
  // outside a Text element, which React Native does not accept.
  return (
    <View style={card.row}>
      <Picture
        source={line.image}
        prefix="proxy_url"
        width={size}
        height={size}
        fallback={ImageMap.patternOne}
        style={{borderRadius: radius.sm}}
      />
      <View style={[card.flex, {gap: 2}]}>
        <Text numberOfLines={2} style={card.text}>
          {title}
        </Text>
        {Number(line.quantity) ? <Text style={card.caption}>{`${Strings.QTY}${line.quantity}`}</Text> : null}
        {line.product_return ? <Text style={card.link}>{line.product_return.status}</Text> : null}
      </View>
    </View>
  );
}

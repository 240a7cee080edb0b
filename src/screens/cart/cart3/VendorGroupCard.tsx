import {Suspense} from 'react';
import {Text, View} from 'react-native';
import {DividerLine} from '@/components/DividerLine';
import {SwipeToDelete} from '@/components/gestures/lazy';
import type {CartVendorGroup} from '@/domain/cart/records';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {useCardStyles} from '@/theme/cards';
import {moderateScale, moderateScaleVertical, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {PromoRow} from '../PromoRow';
import {VendorBill} from '../VendorBill';
import {CartLineRow} from './CartLineRow';

export function VendorGroupCard({group, model}: {group: CartVendorGroup; model: CartModel}) {
  const card = useCardStyles();
  const styles = useStyles();
  return (
    <View style={card.card}>
      <Text numberOfLines={TITLE_LINES} role="heading" style={card.title}>
        {group.vendor?.name}
      </Text>
      {isSet(group.is_vendor_closed) ? (
        <Text style={card.warning}>{Strings.VENDOR_NOT_ACCEPTING_ORDERS}</Text>
      ) : null}
      <View style={styles.lines}>
        {group.vendor_products?.map(line => {
          const row = <CartLineRow line={line} model={model} />;
          return (
            <View key={line.id}>
              <Suspense fallback={row}>
                <SwipeToDelete
                  onDelete={() => void model.remove(line)}
                  disabled={model.changingLineId !== undefined}
                >
                  {row}
                </SwipeToDelete>
              </Suspense>
              <DividerLine />
            </View>
          );
        })}
      </View>
      {isSet(group.isDeliverable) ? null : <Text style={card.warning}>{Strings.ITEM_NOT_DELIVERABLE}</Text>}
      {isSet(group.is_promo_code_available) ? <PromoRow group={group} model={model} /> : null}
      <VendorBill group={group} discountLabel={Strings.COUPON_DISCOUNT} />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  // Rows span the card's padding, so that a swipe can cover the whole card.
  lines: {marginHorizontal: -moderateScale(14), marginBottom: moderateScaleVertical(6)},
}));

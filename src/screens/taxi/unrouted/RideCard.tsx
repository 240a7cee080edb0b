/*
 * Shows a ride or courier job as a vehicle picture above a panel with the driver, three figures
 * and contact buttons. `agent_location` switches the panel: without it the texts say that a driver
 * is being searched for, and the photo and both buttons are left out. Apart from the currency in
 * the store, all data comes in as props, and calling or chatting is left to the parent's
 * callbacks.
 */
import {Text, View} from 'react-native';
import {DriverPhoto} from '@/components/booking/DriverPhoto';
import {Figures} from '@/components/booking/FareRows';
import {useBookingStyles} from '@/components/booking/styles';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Picture} from '@/components/pictures/Picture';
import type {VehicleOption} from '@/domain/booking/records';
import {money} from '@/domain/money';
import type {DispatchTracking, OrderSummary} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type JobOrder = NonNullable<DispatchTracking['order']>;

type Props = Pick<DispatchTracking, 'agent_location' | 'agent_image'> & {
  orderDetail?: JobOrder | null;
  /**
   * `Partial` lets a caller pass whatever it has; each missing field falls back in the body.
   */
  productDetail?: Partial<
    Pick<OrderSummary, 'product_details' | 'order_number' | 'payable_amount'> & Pick<VehicleOption, 'media'>
  >;
  onPressCall?: (order: JobOrder) => void;
  onPressChat?: (order: JobOrder) => void;
};

/**
 * Stands in for a figure without a value. The arrival time always shows it, and so do an order
 * number or amount that is missing or 0.
 */
const UNKNOWN = '--';

/** A summary of a ride or courier job with its driver. No tracking screen shows it. */
export function RideCard({
  orderDetail,
  productDetail,
  agent_location,
  agent_image,
  onPressCall,
  onPressChat,
}: Props) {
  const styles = useStyles();
  const shared = useBookingStyles();
  const currency = useAppSelector(selectCurrency);
  // The empty object lets the fields below be read without checks, and the same `order` is what
  // the callbacks receive.
  const order = orderDetail ?? {};
  const {product_details, media, order_number, payable_amount} = productDetail ?? {};
  // Product details win whenever the list isn't empty, even if the first entry has no image path;
  // `media` is not tried then, and the picture gets an undefined source. Only an empty or missing
  // list leads to the first media image.
  const image = product_details?.length ? product_details[0]?.image_path : media?.[0]?.image?.path;
  const buttonProps = {containerStyle: shared.flex, textStyle: shared.buttonText};
  return (
    <View>
      <Picture
        source={image}
        width={width / 3}
        height={width / 3.6}
        fallback={ImageMap.cabImage}
        style={styles.vehicle}
      />
      <View style={[shared.panel, shared.content, styles.panel]}>
        <View style={shared.row}>
          <View style={shared.flex}>
            <Text style={shared.title}>
              {agent_location ? order.name : Strings.SEARCHINGFORNEARBYDRIVERS}
            </Text>
            <Text style={shared.caption}>{agent_location ? order.phone_number : Strings.PROCESSING1}</Text>
          </View>
          {agent_location ? <DriverPhoto url={agent_image} /> : null}
        </View>
        <Figures
          items={[
            [Strings.ETA, UNKNOWN],
            [Strings.orderID, String(order_number || UNKNOWN)],
            [Strings.amountPaid, payable_amount ? money(currency, payable_amount) : UNKNOWN],
          ]}
        />
        {agent_location ? (
          <View style={shared.row}>
            <GradientButton {...buttonProps} btnText={Strings.CALL} onPress={() => onPressCall?.(order)} />
            <BorderedButton {...buttonProps} btnText={Strings.CHAT} onPress={() => onPressChat?.(order)} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The negative margin pulls the panel 30 up behind the picture, and `zIndex` keeps the picture in
 * front. The top padding of 40 makes up for that overlap and leaves 10 between the picture's lower
 * edge and the text.
 */
const useStyles = makeStyles(t => ({
  vehicle: {alignSelf: 'center', zIndex: 1, marginBottom: -30, borderRadius: t.radius.lg},
  panel: {paddingTop: 40},
}));

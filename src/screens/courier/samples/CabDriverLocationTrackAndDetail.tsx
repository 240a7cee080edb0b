/*
 * Draws a map at a fixed fallback position with a sheet over its lower part that shows the few
 * order details passed in the route. Everything in the sheet can be absent: the picture has a
 * fallback image and the figures have a dash. The back button goes to the home screen, not to the
 * screen before.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {ScrollView, Text, View} from 'react-native';
import {Figures} from '@/components/booking/FareRows';
import {MapBackButton} from '@/components/booking/MapBackButton';
import {useBookingStyles} from '@/components/booking/styles';
import {DividerLine} from '@/components/DividerLine';
import {Picture} from '@/components/pictures/Picture';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {DriverPlaceholderParams} from '@/domain/booking/routeParams';
import {COURIER_FALLBACK_POSITION} from '@/domain/booking/stops';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {openHome} from '@/models/home/openHome';
import {MapView} from '@/platform/map';
import {STREET_SPAN} from '@/platform/map/region';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {height, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const UNKNOWN = '--';

/** A placeholder for following a driver. It requests nothing and shows no position. */
export function CabDriverLocationTrackAndDetail({
  route,
}: StaticScreenProps<DriverPlaceholderParams | undefined>) {
  const styles = useStyles();
  return (
    <ScreenWrapper>
      <View style={styles.screen}>
        <MapView initialPoints={[COURIER_FALLBACK_POSITION]} initialSpan={STREET_SPAN} style={styles.map} />
        <MapBackButton onPress={() => openHome()} />
        <CabDriverSheet {...route.params} />
      </View>
    </ScreenWrapper>
  );
}

/**
 * The route params are spread into these props. Spreading undefined adds no props, so opening the
 * screen without params works and both values are simply undefined.
 */
function CabDriverSheet({orderDetail, selectedCarOption}: DriverPlaceholderParams) {
  const styles = useStyles();
  const {panel, content, title, caption} = useBookingStyles();
  const currency = useAppSelector(selectCurrency);
  // The empty object lets the destructuring succeed without an order; both fields are then
  // undefined.
  const {order_number, payable_amount} = orderDetail ?? {};
  // The arrival time is always the dash, as nothing here supplies one. The other two test for
  // truthiness, so an order number of 1042 reads "#1042", while a missing or zero value shows the
  // dash. The amount is formatted in the store's currency, not in one taken from the order.
  return (
    <View style={[panel, styles.sheet]}>
      <Picture
        source={selectedCarOption?.media?.[0]?.image?.path}
        width={width / 2.5}
        height={width / 4}
        contentFit="contain"
        fallback={ImageMap.cabLarge}
        style={styles.vehicle}
      />
      <ScrollView bounces={false} contentContainerStyle={content}>
        <View>
          <Text role="heading" style={title}>
            Driver en route to pickup
          </Text>
          <Text style={caption}>Processing.....</Text>
        </View>
        <DividerLine />
        <Figures
          items={[
            [Strings.ETA, UNKNOWN],
            [Strings.orderID, order_number ? `#${order_number}` : UNKNOWN],
            [Strings.amountPaid, payable_amount ? money(currency, payable_amount) : UNKNOWN],
          ]}
        />
      </ScrollView>
    </View>
  );
}

/**
 * Map and sheet overlap on purpose of the numbers: at a window height of 800 they take about 571
 * and 348, which is 119 more than the window, so no gap opens between them. The picture is width /
 * 4 high and pulled up by that less 30: at a width of 400 it is 100 high with a margin of -70,
 * leaving 30 below the sheet's top before any padding. Change the height in the component and this
 * margin together.
 */
const useStyles = makeStyles(() => ({
  screen: {flex: 1},
  map: {height: height / 1.4},
  sheet: {position: 'absolute', start: 0, end: 0, bottom: 0, height: height / 2.3},
  vehicle: {alignSelf: 'center', marginTop: 30 - width / 4, backgroundColor: 'transparent'},
}));

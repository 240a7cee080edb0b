/*
 * Puts a collapsing header, a ride card and a vendor sheet on one scrolling screen, filled with
 * fixed sample data. Each scroll event writes the vertical offset into a shared animated value,
 * from which the header takes its position. The vendor sheet is controlled from here: a pressed
 * vendor becomes the selected one, and confirming goes back.
 */
import {useState} from 'react';
import {Animated, ScrollView} from 'react-native';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {CabVendor} from '@/domain/booking/records';
import {goBack} from '@/routing/navigate';
import {CollapsingRideHeader} from './CollapsingRideHeader';
import {RideCard} from './RideCard';
import {VendorSheet} from './VendorSheet';

const VENDORS: CabVendor[] = [
  {id: 1, name: 'Rollo City'},
  {id: 2, name: 'Lastesel'},
];

/** Shows the ride components that no screen uses, with sample data. */
export function RideWidgets() {
  // Created once and kept for the life of the screen. setValue changes it in place, so scrolling
  // doesn't render the screen again.
  const [offset] = useState(() => new Animated.Value(0));
  const [vendor, setVendor] = useState(VENDORS[0]);
  return (
    <ScreenWrapper>
      <CollapsingRideHeader animatedValue={offset} />
      <ScrollView
        scrollEventThrottle={16}
        onScroll={event => offset.setValue(event.nativeEvent.contentOffset.y)}
        contentContainerStyle={{gap: 24, paddingTop: 210}}
      >
        <RideCard
          agent_location={{lat: 47.37, long: 8.54}}
          orderDetail={{name: 'Jonas Wyss', phone_number: '+41795550107'}}
          productDetail={{order_number: 1000042, payable_amount: '18.5'}}
        />
        <VendorSheet
          availableVendors={VENDORS}
          selectedVendorOption={vendor}
          onPressAvailableVendor={setVendor}
          _select={goBack}
        />
      </ScrollView>
    </ScreenWrapper>
  );
}

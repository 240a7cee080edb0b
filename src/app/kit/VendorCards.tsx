/*
 * Shows an open and a closed vendor in the grid card and the row card.
 */
import {View} from 'react-native';
import {VendorGridCard} from '@/components/cards/VendorGridCard';
import {VendorRowCard} from '@/components/cards/VendorRowCard';
import {Example} from './Example';
import {closedVendor, openVendor} from './samples';

/**
 * Gives the two closed cards equal shares of their row.
 */
const half = {flex: 1};

/**
 * The second closed card gets a copy with `show_slot` set, so the shared sample stays unchanged.
 */
export const VendorCards = () => (
  <>
    <Example name="VendorGridCard">
      <VendorGridCard data={openVendor} />
      <View style={{flexDirection: 'row'}}>
        <VendorGridCard data={closedVendor} extraStyles={half} fastImageStyle={{height: 110}} />
        <VendorGridCard
          data={{...closedVendor, show_slot: 1}}
          extraStyles={half}
          fastImageStyle={{height: 110}}
        />
      </View>
    </Example>
    <Example name="VendorRowCard">
      <View style={{gap: 16}}>
        <VendorRowCard data={openVendor} />
        <VendorRowCard data={closedVendor} />
      </View>
    </Example>
  </>
);
